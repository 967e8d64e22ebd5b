import '@/testing/api';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { goBack } from '@/core/navigation';
import { session } from '@/core/state/session';
import { drawInApp, inStack, newStore } from '@/testing/app';
import { DeliveryLocationOptions } from './DeliveryLocationOptions';

vi.mock('@/platform/position', () => ({ readPosition: async () => 'refused' }));
vi.mock('@/core/navigation', async (original) => ({ ...(await original<object>()), goBack: vi.fn() }));

test('Back ends the intro, and leaves the page only then', async () => {
  session.isVideoFinished = true;
  await drawInApp(inStack('DeliveryLocationOptions', DeliveryLocationOptions), await newStore());
  const back = () => act(async () => void window.dispatchEvent(new Event('popstate')));
  await back();
  expect(goBack).not.toHaveBeenCalled();
  await back();
  expect(goBack).toHaveBeenCalledOnce();
});
