import { expect, test, vi } from 'vitest';
import { draw } from '@/testing/draw';
import { WebPage } from './WebPage';

test('an unfinished address is a page that can not be had', async () => {
  vi.stubGlobal('fetch', async (address: string) => new URL(address));
  const onError = vi.fn();
  await draw(<WebPage address="https://" label="A page" onError={onError} />);
  expect(onError).toHaveBeenCalledOnce();
});
