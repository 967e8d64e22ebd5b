import { expect, test, vi } from 'vitest';
import { draw, tap } from '@/testing/draw';
import { Button } from './Button';

test.each([
  ['at rest', {}, 1],
  ['while its step is under way', { isBusy: true }, 0],
  ['before it may be taken', { disabled: true }, 0],
])('%s a button keeps its name, and a tap counts %o: %i', async (_, state, taps) => {
  const save = vi.fn();
  await draw(<Button text="Save" onPress={save} {...state} />);
  await tap('Save');
  expect(save).toHaveBeenCalledTimes(taps);
});
