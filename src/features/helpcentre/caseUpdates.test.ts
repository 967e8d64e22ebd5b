import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { leaveWithOops } from '@/components/overlays/leaveWithOops';
import { showOops } from '@/components/overlays/showOops';
import { fetchHelpCenterUpdateCase } from '@/core/api/helpCentre';
import { openWhatsappByNo } from '@/core/handOffs';
import { newStore } from '@/testing/app';
import { type CaseUpdates, createCaseUpdates } from './caseUpdates';

vi.mock('@/core/handOffs');
vi.mock('@/components/overlays/leaveWithOops');
vi.mock('@/components/overlays/showOops');

const reload = vi.fn();
const isFocused = vi.fn();
let updates: CaseUpdates;

beforeEach(async () => {
  vi.resetAllMocks();
  isFocused.mockReturnValue(true);
  updates = createCaseUpdates(await newStore(), { isFocused }, reload);
});

const ask = () => updates.update({ id: 9, ticket_type: 'ticket' }, 1);
const chat = { is_eligible: true, whatsapp_number: '98', whatsapp_text: 'Hi' };

test('two taps are one request, which ends in a chat', async () => {
  vi.mocked(fetchHelpCenterUpdateCase).mockResolvedValue({ success: true, data: { chat } });
  await Promise.all([ask(), ask()]);
  expect(vi.mocked(fetchHelpCenterUpdateCase).mock.calls.map(([{ body }]) => body)).toEqual([
    { ticket_type: 'ticket', ticket_id: 9, data: { action: 1, status: 2 } },
  ]);
  expect(openWhatsappByNo).toHaveBeenCalledExactlyOnceWith('98', 'Hi');
  expect([reload.mock.calls.length, updates.state.now]).toEqual([1, { updating: null, callback: null }]);
});

test('without a chat it ends in a call back, and without an answer in a word', async () => {
  const callback = { title: 'We will call you' };
  vi.mocked(fetchHelpCenterUpdateCase).mockResolvedValueOnce({ success: true, data: { callback } });
  await ask();
  expect(updates.state.now.callback).toEqual(callback);
  vi.mocked(fetchHelpCenterUpdateCase).mockResolvedValueOnce({});
  await ask();
  expect([reload.mock.calls.length, vi.mocked(leaveWithOops).mock.calls.length]).toEqual([1, 1]);
});

test('a refusal is told on the next screen too, and doesn’t lead away from it', async () => {
  const error = { message: 'No chat now' };
  vi.mocked(fetchHelpCenterUpdateCase).mockResolvedValue({ success: false, error });
  isFocused.mockReturnValue(false);
  await ask();
  expect(showOops).toHaveBeenCalledExactlyOnceWith(expect.anything(), error);
  expect(leaveWithOops).not.toHaveBeenCalled();
});

test('nothing opens once the screen has closed', async () => {
  vi.mocked(fetchHelpCenterUpdateCase).mockResolvedValue({ success: true, data: { chat } });
  const asked = ask();
  updates.end();
  await asked;
  expect(openWhatsappByNo).not.toHaveBeenCalled();
});
