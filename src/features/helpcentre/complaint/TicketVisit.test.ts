/*
 * Plays createTicketVisit against a new store, with the service, the navigation and the hand-off
 * to WhatsApp replaced by mocks. The helper submit sets what the service answers, sends one
 * complaint and returns the outcome from the visit's state; what happens after that is read from
 * the calls that the mocks recorded. Fake timers stand in for the wait before a chat opens.
 */
import '@/testing/api';
// A complaint from its form to its end, played without a screen.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { leaveWithOops } from '@/components/overlays/leaveWithOops';
import {
  createOrderTicketRequest,
  fetchOrderNotDeliveredEligibility,
  fetchOrderTicketDetails,
  fetchRefundItemInfo,
} from '@/core/api/helpCentre';
import { openWhatsappByNo } from '@/core/handOffs';
import { goBack, navigate, replaceScreen } from '@/core/navigation';
import type { IssueData, TicketRaised } from '@/core/records/help';
import type { Store } from '@/store';
import { newStore } from '@/testing/app';
import { createTicketVisit, type TicketVisit } from './TicketVisit';

// Without a factory each function of these modules becomes a mock that returns undefined, so no
// screen changes and no app opens.
vi.mock('@/components/overlays/leaveWithOops');
vi.mock('@/core/analytics/services');
vi.mock('@/core/handOffs');
vi.mock('@/core/navigation');

/**
 * Not about the whole order, so submit asks first whether the order was delivered at all.
 */
const complaint: IssueData = { order_id: 5, type: 'item', help_centre: 1, issue_details: [] };
/**
 * The status makes the outcome a chat and loading_msg is its text. Number and chat_msg aren't part
 * of the outcome; they are used on leaving.
 */
const chat = { working_hour: { status: true }, cc_phone_no: '98', chat_msg: 'Hi', loading_msg: 'Soon' };
/**
 * What leave hands to TicketDetails: the type is 'ticket' whatever type the visit has, and 9 is
 * the ticket_id that submit answers with.
 */
const details = { ticketType: 'ticket', ticketId: 9 };

let store: Store;

const visitTo = (ticketType = 'item', isFromTicketDetails = false) =>
  createTicketVisit(store, { orderId: 5, ticketType, isFromTicketDetails });

/**
 * `raised` is spread last, so a case can overrule anything, even `success`. The result is null
 * when the complaint was refused.
 */
async function submit(visit: TicketVisit, raised: Partial<TicketRaised> = {}) {
  vi.mocked(createOrderTicketRequest).mockResolvedValue({
    success: true,
    ticket_id: 9,
    title: 'Got it',
    ...raised,
  });
  await visit.submit(complaint);
  return visit.state.now.outcome;
}

beforeEach(async () => {
  vi.resetAllMocks();
  store = await newStore({ access_token: 'token' });
  vi.useFakeTimers();
  // By default the order was delivered: the check succeeds without is_ond, and the complaint goes
  // on unchanged.
  vi.mocked(fetchOrderNotDeliveredEligibility).mockResolvedValue({ success: true });
});
afterEach(() => {
  vi.useRealTimers();
});

test('two taps are one ticket', async () => {
  const visit = visitTo();
  // Not awaited, so it still waits for the check when the second tap comes. The second finds
  // isSending set and returns at once. The answer that the helper sets in between is there before
  // the first gets as far as creating the ticket.
  void visit.submit(complaint);
  await submit(visit);
  await vi.runAllTimersAsync();
  expect(createOrderTicketRequest).toHaveBeenCalledOnce();
});

test('a refund is named, or at least the ticket when the sum is lost', async () => {
  const refund = { refund_msg: '₹5', issues: [] };
  vi.mocked(fetchRefundItemInfo).mockResolvedValueOnce({ success: true, data: refund });
  expect(await submit(visitTo(), { is_eligible: true })).toEqual({ kind: 'refund', refund });
  // An answer without success or data: the refund can't be shown, so the ticket's title and
  // "Close" take its place.
  vi.mocked(fetchRefundItemInfo).mockResolvedValueOnce({});
  const visit = visitTo();
  expect(await submit(visit, { is_eligible: true })).toEqual({
    kind: 'plain',
    title: 'Got it',
    button: 'Close',
  });
  // leave goes by is_eligible on the ticket, not by the kind of outcome, so a plain one still
  // leads to the ticket. The first visit never left, hence one goBack.
  visit.leave();
  expect([vi.mocked(goBack).mock.calls.length, vi.mocked(navigate).mock.lastCall]).toEqual([
    1,
    ['TicketDetails', details],
  ]);
});

test('by day a chat opens two seconds later, but not over another screen', async () => {
  expect(await submit(visitTo(), chat)).toEqual({ kind: 'chat', text: 'Soon' });
  // 1900 and then 100 make up the 2000 ms of the redirect, so the chat opens at the end of the
  // wait and no earlier.
  await vi.advanceTimersByTimeAsync(1900);
  expect(openWhatsappByNo).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(100);
  expect(openWhatsappByNo).toHaveBeenCalledExactlyOnceWith('98', 'Hi');

  const left = visitTo();
  await submit(left, chat);
  // Ending the visit clears its timer. The count stays at the one call from the first visit,
  // however long the clock runs on.
  left.end();
  await vi.runAllTimersAsync();
  expect(openWhatsappByNo).toHaveBeenCalledOnce();
});

test.each([
  [true, [['TicketDetails', details]]],
  [false, []],
])(
  'an order that never came is told as such; from its ticket (%s) the new one follows',
  async (isFrom, next) => {
    // The service says that the whole order is missing and names the issue under which to file it.
    const popup = { title: 'Sorry' };
    const order_issue_config = { issue_type: 'order', issue_id: 2, description: 'None came' };
    vi.mocked(fetchOrderNotDeliveredEligibility).mockResolvedValue({
      success: true,
      is_ond: true,
      popup,
      order_issue_config,
    });
    const visit = visitTo('item', isFrom);
    expect(await submit(visit)).toEqual({ kind: 'notDelivered', popup });
    // Type, issue and description come from the service's config, while order_id and help_centre
    // stay those of the complaint. The list of products is gone.
    expect(vi.mocked(createOrderTicketRequest).mock.lastCall?.[0].issueData).toEqual({
      type: 'order',
      issue_details: { issue_id: 2, images: [] },
      help_centre: 1,
      description: 'None came',
      order_id: 5,
    });
    visit.leave();
    // Both rows go back once. Only a visit that came from a ticket then puts the new ticket in the
    // place of the old one.
    expect([vi.mocked(goBack).mock.calls.length, vi.mocked(replaceScreen).mock.calls]).toEqual([1, next]);
  },
);

test('a screen takes the form of its own order only, and a refused complaint can be sent again', async () => {
  // Both visits ask for order 5; the different ids are there to tell which answer ended up in
  // which visit.
  const answers = [5, 6].map((id) => ({ success: true, data: { order_details: { id } } }));
  let late = (_: unknown) => {};
  // Keeps the first answer open: `late` becomes the function that resolves it. The second visit is
  // thus answered before the first, and neither may take the other's form.
  vi.mocked(fetchOrderTicketDetails).mockReturnValueOnce(new Promise((done) => (late = done as never)));
  const [first, second] = [visitTo(), visitTo()];
  void first.load();
  vi.mocked(fetchOrderTicketDetails).mockResolvedValueOnce(answers[1] as never);
  await second.load();
  late(answers[0]);
  await vi.runAllTimersAsync();
  expect([first, second].map(({ state }) => state.now.form?.order_details?.id)).toEqual([5, 6]);

  // A refusal leaves no outcome and clears isSending; without that the next submit would return at
  // once.
  expect(await submit(first, { success: false })).toBeNull();
  expect(await submit(first)).toMatchObject({ kind: 'plain', button: 'Go to Tickets' });
});

test('a complaint that is turned down leads away from its form, one that was lost does not', async () => {
  // First an answer with neither success nor error, as when the connection fails, then a refusal
  // with a reason.
  vi.mocked(fetchOrderNotDeliveredEligibility)
    .mockResolvedValueOnce({})
    .mockResolvedValueOnce({ success: false, error: { heading: 'Sorry', message: 'Too late' } });
  const visit = visitTo();
  await submit(visit);
  // With no error given the form stays open, ready to be sent again.
  expect([visit.state.now.isSending, vi.mocked(leaveWithOops).mock.calls.length]).toEqual([false, 0]);
  await submit(visit);
  // The first argument is the store, which is cut off here; error and heading remain.
  expect(vi.mocked(leaveWithOops).mock.lastCall?.slice(1)).toEqual([
    { heading: 'Sorry', message: 'Too late' },
    'Sorry',
  ]);
  // A link may have opened another page over it.
  expect(visit.state.now.isSending).toBe(false);
  // Both attempts ended at the check, before a ticket was asked for.
  expect(createOrderTicketRequest).not.toHaveBeenCalled();
});
