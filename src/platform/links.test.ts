import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { onAddress, startWindow } from './links.ts';

test('the address that opened a window is told once, and again when it opens the next one', async () => {
  const told: string[] = [];
  for (const address of ['https://links.test/1', 'https://links.test/1', null]) {
    vi.spyOn(Linking, 'getInitialURL').mockResolvedValue(address as string);
    startWindow();
    // Home comes back when a guest has signed in.
    for (const home of ['first', 'second']) {
      onAddress((found) => told.push(`${home} ${found}`));
      await Promise.resolve();
    }
  }
  expect(told).toEqual(['first https://links.test/1', 'first https://links.test/1']);
});
