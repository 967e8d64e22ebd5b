import '@/testing/api';
import { expect, test, vi } from 'vitest';
import { fetchHelpCenterCreateCase } from '@/core/api/helpCentre';
import { newStore } from '@/testing/app';
import { createRaising } from './raising';

test("two taps raise one case, in the customer's words", async () => {
  const callback = { title: 'We will call you' };
  const create = vi.mocked(fetchHelpCenterCreateCase);
  create.mockReset().mockResolvedValue({ success: true, data: { callback } });
  const raising = createRaising(await newStore(), { orderId: 5, caseTypeId: 3 });
  raising.state.set({ description: 'He shouted' });
  await Promise.all([raising.raise(), raising.raise()]);
  expect(create.mock.calls).toMatchObject([
    [{ body: { order_id: 5, case_config_id: 3, description: 'He shouted' } }],
  ]);
  expect(raising.state.now).toMatchObject({ popup: callback, isSending: false });
});
