import { act } from 'react';
import { expect, test } from 'vitest';
import { draw } from '@/testing/draw';
import { Picture } from './Picture';

test('a picture that was lost is asked for again when the connection is back', async () => {
  await draw(<Picture source="/onion.webp" />);
  const picture = () => document.querySelector('img');
  act(() => void picture()!.dispatchEvent(new Event('error')));
  expect(picture()).toBeNull();
  act(() => void window.dispatchEvent(new Event('online')));
  expect(picture()!.getAttribute('src')).toBe('/onion.webp');
});
