/*
 * Runs a visit against a mocked service, without drawing a screen. The first test follows a rating
 * from the chosen face to the request and the state after it; the second checks how reasons and
 * words become one text.
 */
import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { fetchHelpCenterTicketDetails, submitFeedbackHelpCenter } from '@/core/api/helpCentre';
import { newStore } from '@/testing/app';
import { createTicketDetailsVisit, type Face, feedbackText } from './TicketDetailsVisit';

vi.mock('@/core/navigation');

/**
 * The reason with an empty title is there for the last test, which expects it to be dropped.
 */
const bad: Face = {
  value: 1,
  choices: [
    { id: 1, title: 'Slow' },
    { id: 2, title: 'Rude' },
    { id: 3, title: '' },
  ],
};

beforeEach(() => {
  // Clears answers as well as calls, so it must run before the default answer is set below.
  vi.resetAllMocks();
  const data = { id: 9, ticket_type: 'ticket', feedback: 0 };
  vi.mocked(fetchHelpCenterTicketDetails).mockResolvedValue({ success: true, data });
});

test('a rating is sent as it was chosen, whatever has come meanwhile, and once', async () => {
  const visit = createTicketDetailsVisit(await newStore(), { ticketId: 9, ticketType: 'ticket' });
  await visit.load();
  visit.chooseFace(bad);
  await visit.load();
  vi.mocked(submitFeedbackHelpCenter).mockResolvedValue({ success: true });
  // What was said shows before the ticket has come again.
  vi.mocked(fetchHelpCenterTicketDetails).mockReturnValue(new Promise(() => {}));
  // The first call sets `isSending` before it awaits anything, so the second finds it set and
  // returns without a request.
  await Promise.all([visit.submit(), visit.submit()]);
  // No reasons and no words leave the bare "()".
  expect(vi.mocked(submitFeedbackHelpCenter).mock.calls.map(([{ body }]) => body)).toEqual([
    { ticket_type: 'ticket', ticket_id: 9, data: { feedback_text: '()', feedback: 1 } },
  ]);
  // The last fetch never settles, so this rating can only come from what `submit` itself put on
  // the ticket.
  expect(visit.state.now).toMatchObject({ face: null, ticket: { feedback: 1 } });
});

// The order is that of choosing, not of the list: 2 before 1 gives "Rude, Slow". In the second row
// 3 has an empty title and 7 matches no choice, so only "Slow" is left.
test.each([
  [[2, 1], 'late', 'Rude, Slow(late)'],
  [[3, 7, 1], '', 'Slow()'],
])('the reasons %j are told in their order', (reasons, words, text) => {
  expect(feedbackText({ face: bad, reasons, words })).toBe(text);
});
