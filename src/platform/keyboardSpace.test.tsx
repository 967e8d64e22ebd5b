import { act } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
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
