import { act, useState } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { draw } from '@/testing/draw';
import { Button } from '../buttons/Button';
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
let say: (words: string) => void;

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
  const [words, setWords] = useState('Pay ₹151');
  say = setWords;
  useNoHastyTap(hasContent);
  return <Button text={words} />;
}

const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test('where the last tap was, whatever comes takes none for a moment, however late it comes', async () => {
  const page = await draw(<Page />);
  const tapAt = (pageX: number) => {
    const touch = new MouseEvent('mousedown', { bubbles: true, buttons: 1 });
    Object.defineProperty(touch, 'pageX', { value: pageX });
    act(() => void page.querySelector('button')!.dispatchEvent(touch));
  };
  const isCovered = () => page.querySelector('[style*="fixed"]') !== null;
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
  tapAt(0);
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
  // A button that says something new takes none either, unless the tap was elsewhere, as on a stepper.
  expect(await coveredFor(() => say('Pay ₹180'))).toBe(700);
  tapAt(500);
  expect(await coveredFor(() => say('Pay ₹209'))).toBe(0);
});
