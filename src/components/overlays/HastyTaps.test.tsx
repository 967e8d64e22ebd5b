import { act, useState } from 'react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { draw } from '@/testing/draw';
import { HastyTaps } from './HastyTaps';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

let show: (layer: string) => void;

function Page() {
  const [layer, setLayer] = useState('page');
  show = setLayer;
  return (
    <HastyTaps layer={layer}>
      <Text>{layer}</Text>
    </HastyTaps>
  );
}

const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test('a spot is covered for a moment, also when something else comes after the moment of the tap', async () => {
  const page = await draw(<Page />);
  const text = page.querySelector('[dir]')!;
  /** After the text there is nothing but the cover. */
  const isCovered = () => text.nextElementSibling !== null;
  act(() => void text.dispatchEvent(new MouseEvent('mousedown', { bubbles: true, buttons: 1 })));
  await wait(350);
  act(() => show('sheet'));
  await wait(100);
  expect(isCovered()).toBe(true);
  act(() => show('page'));
  await wait(100);
  expect(isCovered()).toBe(true);
  await wait(400);
  expect(isCovered()).toBe(false);
});
