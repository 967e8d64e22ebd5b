/*
 * Checks, with a mocked service, that a double tap sends one request and that its callback becomes
 * the popup.
 */
import '@/testing/api';
import { expect, test, vi } from 'vitest';
import { fetchHelpCenterCreateCase } from '@/core/api/helpCentre';
import { newStore } from '@/testing/app';
import { createRaiseIssueVisit } from './RaiseIssueVisit';

test("two taps raise one case, in the customer's words", async () => {
  const callback = { title: 'We will call you' };
  const create = vi.mocked(fetchHelpCenterCreateCase);
  create.mockReset().mockResolvedValue({ success: true, data: { callback } });
  const visit = createRaiseIssueVisit(await newStore(), { orderId: 5, caseTypeId: 3 });
  visit.state.set({ description: 'He shouted' });
  // The first call sets isSending before it waits, so the second returns at once; a second request
  // would make the list of calls too long.
  await Promise.all([visit.raise(), visit.raise()]);
  expect(create.mock.calls).toMatchObject([
    [{ body: { order_id: 5, case_config_id: 3, description: 'He shouted' } }],
  ]);
  expect(visit.state.now).toMatchObject({ popup: callback, isSending: false });
});
