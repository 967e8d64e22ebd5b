import { act, useState } from 'react';
import { Text } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { draw } from '@/testing/draw';
import { useKeyboardSpace } from './keyboardSpace.ts';

const keyboard = vi.hoisted(() => ({ watchers: new Set<(height: number) => void>() }));
vi.mock('./keyboard', () => ({
  watchKeyboard(watcher: (height: number) => void) {
    keyboard.watchers.add(watcher);
    return () => keyboard.watchers.delete(watcher);
  },
}));

const Space = ({ isCovered = false }) => <Text>{useKeyboardSpace(isCovered)} </Text>;
let cover: (isCovered: boolean) => void;
function Page() {
  const [isCovered, setCovered] = useState(true);
  cover = setCovered;
  return <Space isCovered={isCovered} />;
}

afterEach(() => {
  vi.useRealTimers();
});

const move = (height: number) =>
  act(() => {
    for (const watcher of keyboard.watchers) watcher(height);
  });

test('a sheet makes room for the keyboard, and the page below it stays as it is', async () => {
  const page = await draw(
    <>
      <Space isCovered />
      <Space />
    </>,
  );
  move(252);
  expect(page.textContent).toBe('0 252 ');
  move(0);
  expect(page.textContent).toBe('0 0 ');
});

test('a page gets room for a keyboard that stays when the sheet above goes, and none for one that goes too', async () => {
  vi.useFakeTimers();
  const page = await draw(<Page />);
  const wait = (time: number) => act(() => vi.advanceTimersByTime(time));
  move(252);
  act(() => cover(false));
  wait(350);
  expect(page.textContent).toBe('0 ');
  move(0);
  wait(1000);
  expect(page.textContent).toBe('0 ');

  act(() => cover(true));
  move(252);
  act(() => cover(false));
  wait(1000);
  expect(page.textContent).toBe('252 ');
});
