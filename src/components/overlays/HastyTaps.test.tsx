import { act, useState } from 'react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { draw } from '@/testing/draw';
import { HastyTaps, useNoHastyTap } from './HastyTaps';

const { route } = vi.hoisted(() => ({ route: { key: 'home', tell: () => {} } }));
vi.mock('@/core/navigation', () => ({
  navigationRef: {
    getCurrentRoute: () => route,
    addListener: (_: string, tell: () => void) => {
      route.tell = tell;
    },
  },
}));

/** Another screen comes to the front. */
function go(key: string): void {
  route.key = key;
  route.tell();
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

let show: (layer: string) => void;
let answer: (hasContent: boolean) => void;

function Page() {
  const [layer, setLayer] = useState('page');
  show = setLayer;
  return (
    <HastyTaps layer={layer}>
      <Content />
    </HastyTaps>
  );
}

function Content() {
  const [hasContent, setContent] = useState(false);
  answer = setContent;
  useNoHastyTap(hasContent);
  return <Text>Tap here</Text>;
}

const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test('where the last tap was, whatever comes takes none for a moment, however late it comes', async () => {
  const page = await draw(<Page />);
  const text = page.querySelector('[dir]')!;
  /** After the text there is nothing but the cover. */
  const isCovered = () => text.nextElementSibling !== null;
  const coveredFor = async (change: () => void) => {
    await wait(3000);
    expect(isCovered()).toBe(false);
    act(change);
    for (let time = 0; ; time += 100) {
      if (!isCovered()) return time;
      await wait(100);
    }
  };
  expect(isCovered()).toBe(false);
  act(() => void text.dispatchEvent(new MouseEvent('mousedown', { bubbles: true, buttons: 1 })));
  expect(await coveredFor(() => show('sheet'))).toBe(700);
  expect(await coveredFor(() => show('page'))).toBe(700);
  expect(await coveredFor(() => go('cart'))).toBe(700);
  expect(await coveredFor(() => go('orders'))).toBe(700);
  // Back is quick.
  expect(await coveredFor(() => go('cart'))).toBe(400);
  act(() => show('sheet'));
  const closeAndGoBack = () => {
    act(() => show('page'));
    go('orders');
  };
  expect(await coveredFor(closeAndGoBack)).toBe(700);
  expect(await coveredFor(() => answer(true))).toBe(700);
  // It was seen before.
  await act(async () => answer(false));
  expect(await coveredFor(() => answer(true))).toBe(0);
});
