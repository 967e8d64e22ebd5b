/*
 * Plays visits to the membership's page and purchases from it against a fresh store, with the
 * service's answers given by mocks. `open` fills the wallet, creates the visit and waits for its
 * plans, so a test calls it before it touches `visit`. After that a test taps through
 * `productSelected` or `activateClicked`, decides what the service answers and when, and reads the
 * outcome from the visit's state, the store and the mocked navigation.
 */
import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { activateMembershipApiCall, fetchMembershipApiCall, fetchWalletDetails } from '@/core/api';
import {
  componentIDs,
  type MembershipActivation,
  type MembershipPlan,
  type MembershipSection,
  WALLET_TOO_LOW,
} from '@/core/records/membership';
import { openPayment } from '@/features/payment';
import { watchAppState } from '@/platform/appState';
import { ActionCreators, answerTo, type Store } from '@/store';
import { newStore } from '@/testing/app';
import {
  chosenPlan,
  createMembershipVisit,
  type MembershipVisit,
  openMembership,
  productSelected,
} from '../MembershipVisit';
import { activateClicked, membershipActivate } from './purchase';

// The payment does nothing by itself: a test takes the listener from the recorded call and plays
// the result.
vi.mock('@/features/payment', () => ({ openPayment: vi.fn() }));
// Returns nothing, so the function that `openMembership` gives back has no watcher to stop and
// can't be called here. Tests that leave the page set `isOver` by hand.
vi.mock('@/platform/appState', () => ({ watchAppState: vi.fn() }));
vi.stubGlobal('fetch', async () => new Response());

const plan = (plan_id: number, plan_price: number, more = {}): MembershipPlan => ({
  plan_id,
  name: `Plan ${plan_id}`,
  plan_price,
  ...more,
});
/**
 * The second plan is the preselected one, while the open card starts at 0, the place of the first.
 * So what is open and what is chosen differ from the start.
 */
const [month, quarter] = [plan(11, 249), plan(12, 599, { selected: true })];
const section = { section_id: componentIDs.MEMBERSHIP_COMPONENT, rank: 2, heading_img: '' } as const;
const sections: MembershipSection[] = [{ ...section, plan_details: [month, quarter] }];

const popToTop = vi.fn();
const activate = vi.mocked(activateMembershipApiCall);
let store: Store;
let visit: MembershipVisit;

/** The page is open, and the wallet holds this much, if anybody knows. */
async function open(balance?: number): Promise<void> {
  // A balance of 0 is a known, empty wallet; only a missing one makes the request fail without
  // data. Hence the comparison with `undefined`.
  const data = balance === undefined ? undefined : { balance, bonus_balance: 0, sodexo_balance: 0 };
  vi.mocked(fetchWalletDetails).mockResolvedValue({ success: data !== undefined, data });
  // The wallet is settled before the page opens. Opening asks for it once more and gets the same
  // mocked answer.
  await answerTo(store, ActionCreators.fetchWalletDetailRequest('t'));
  visit = createMembershipVisit(store, { popToTop });
  openMembership(visit);
  // The plans arrive after `openMembership` has returned; without this wait nothing would be
  // chosen yet.
  await vi.waitFor(() => expect(visit.state.now.details).toBeDefined());
}

const answer = (result: MembershipActivation) => activate.mockResolvedValue(result);
const asksHome = () => store.getState().localReducer.shouldRefreshFeed;

beforeEach(async () => {
  // Calls are counted per test, or `toHaveBeenCalledOnce` and `mock.calls[0]` would see those of
  // the test before.
  vi.clearAllMocks();
  store = await newStore({ access_token: 't' });
  // Set anew each time, since several tests replace this answer with their own.
  vi.mocked(fetchMembershipApiCall).mockResolvedValue({ success: true, data: { section_data: sections } });
});

test('what the bar shows is bought, whichever card is open', async () => {
  await open(1000);
  expect(chosenPlan(visit.state.now)).toBe(quarter);
  // The open card stands first, though another plan is chosen.
  productSelected(visit, month!, 0, section.section_id);
  expect(chosenPlan(visit.state.now)).toBe(quarter);
  // Opens card 1, so that the next tap on card 0 is no longer a tap on the open card and does
  // choose the month.
  productSelected(visit, quarter!, 1, section.section_id);
  productSelected(visit, month!, 0, section.section_id);
  // The page that follows proposes the other one again.
  await new Promise((done) => setTimeout(done));
  expect(chosenPlan(visit.state.now)).toBe(month);
  // The service counts cards from 1: 0 comes from opening the page, 1 + 1 from the quarter and 0 +
  // 1 from the month. The first tap, on the card that was open already, has asked for nothing.
  expect(vi.mocked(fetchMembershipApiCall).mock.calls.map(([{ plan_id }]) => plan_id)).toEqual([0, 2, 1]);
});

test('who renews buys the renewal, also when a plan is chosen above it', async () => {
  await open(1000);
  const renewal = plan(21, 199);
  // Position 1, because a tap on 0, the open card, would be ignored. The preselected quarter stays
  // in `chosenPlan`, but a chosen renewal goes before it.
  productSelected(visit, renewal, 1, componentIDs.RENEW_MEMBERSHIP);
  expect(chosenPlan(visit.state.now)).toBe(renewal);
});

test('the page is that of the card tapped last, whichever answer comes last', async () => {
  await open(0);
  // Keeps the way to answer each request, in the order of the taps, so that the later one can be
  // answered first.
  const answers: ((button_text: string) => void)[] = [];
  vi.mocked(fetchMembershipApiCall).mockImplementation(
    () =>
      new Promise((resolve) => {
        answers.push((button_text) => resolve({ success: true, data: { button_text } }));
      }),
  );
  productSelected(visit, quarter!, 1, section.section_id);
  productSelected(visit, month!, 0, section.section_id);
  answers[1]?.('A month');
  answers[0]?.('A quarter');
  await new Promise((done) => setTimeout(done));
  expect(visit.state.now.details?.button_text).toBe('A month');
});

// 599 is exactly the price, which is enough; an unknown balance counts as Infinity. Both lead to
// the question instead of an immediate purchase.
test.each([599, undefined])('who may have enough, ₹%s, is asked first, and pays once', async (balance) => {
  await open(balance);
  activateClicked(visit);
  expect(activate).not.toHaveBeenCalled();
  const { asks } = visit.state.now;
  answer({ success: true });
  // A value other than 0, so that the 0 at the end proves that it was worked out again from the
  // cart.
  store.dispatch(ActionCreators.setDailyMembershipQuantityAvailed(750));
  // Both calls start before an answer is there. The first sets `isBuying` before it waits, so the
  // second returns at once.
  await Promise.all([membershipActivate(visit, asks!), membershipActivate(visit, asks!)]);
  expect(activate.mock.calls.map(([{ body }]) => body)).toEqual([{ plan_id: 12 }]);
  expect(popToTop).toHaveBeenCalledOnce();
  expect(asksHome()).toBe(true);
  // As much as the cart holds.
  expect(store.getState().appReducer.dailyMembershipQuantityAvailed).toBe(0);
});

test('a short wallet leads to the payment, and Home asks once that is done', async () => {
  // 50 is less than 599, so the purchase starts without a question. The 549 to pay is the
  // difference.
  await open(50);
  const data = { amount: 549, membership_plan_amount: 599, plan_name: 'Plan 12', payment_details: [] };
  answer({ success: false, error: { developer_code: WALLET_TOO_LOW, data } });
  activateClicked(visit);
  await vi.waitFor(() => expect(openPayment).toHaveBeenCalled());
  const [, params, listener] = vi.mocked(openPayment).mock.calls[0]!;
  expect(params).toMatchObject({ amt: 549, isFromMembership: true, membership_plan_id: 12 });
  // Until the service has told what the recharge has bought, nothing can be bought here.
  expect(visit.state.now.details).toBeUndefined();
  // Only a successful payment asks Home to refresh; the listener is played twice to tell the two
  // apart.
  listener?.({ success: false });
  expect(asksHome()).toBe(false);
  listener?.({ success: true });
  expect(asksHome()).toBe(true);
});

test('a plan may have been bought on another phone while the app was in the background', async () => {
  await open(1000);
  activateClicked(visit);
  // Plays the return to the foreground on the watcher that was registered last, since each opening
  // registers a new one.
  const comeBack = () => vi.mocked(watchAppState).mock.lastCall?.[0]('active');
  let tell = (_: object) => {};
  // The promise hands over its `resolve` at once, so `tell` is ready before the request is made
  // and the answer stays open until it is called.
  vi.mocked(fetchMembershipApiCall).mockReturnValue(new Promise((resolve) => (tell = resolve)));
  comeBack();
  expect(visit.state.now).toMatchObject({ asks: undefined, isOld: true });
  // An answer that comes while another screen is open is asked for again.
  visit.isOver = true;
  tell({ success: true, data: {} });
  await new Promise((done) => setTimeout(done));
  const data = { button_text: 'Renew now' };
  vi.mocked(fetchMembershipApiCall).mockResolvedValue({ success: true, data });
  // The answer above was dropped because the visit was over, and `isOld` stayed true. That is what
  // makes this opening load again although there are details.
  openMembership(visit);
  await vi.waitFor(() => expect(visit.state.now).toMatchObject({ isOld: false, details: data }));

  // A failed answer keeps the old page and only clears `isOld`. With two returns in a row just the
  // newest answer may count: the first would clear `isOld`, and the second would then leave the
  // page with an error.
  vi.mocked(fetchMembershipApiCall).mockResolvedValue({});
  comeBack();
  comeBack();
  await vi.waitFor(() => expect(visit.state.now).toMatchObject({ isOld: false, details: data }));
});

test('a membership that has ended or begun meanwhile is offered anew', async () => {
  const renewal = plan(21, 199, { selected: true });
  const renew = { ...section, section_id: componentIDs.RENEW_MEMBERSHIP, plan_details: [renewal] };
  // Coming back sets `isOld` before it returns, so the wait can't end before the new answer has
  // been taken in.
  const answerNext = (section_data: MembershipSection[]) => {
    vi.mocked(fetchMembershipApiCall).mockResolvedValue({ success: true, data: { section_data } });
    vi.mocked(watchAppState).mock.lastCall?.[0]('active');
    return vi.waitFor(() => expect(visit.state.now.isOld).toBe(false));
  };
  await open(1000);
  productSelected(visit, month!, 1, section.section_id);
  await answerNext(sections);
  // Neither list offers a renewal, so the open card and the choice are kept.
  expect([visit.state.now.openPosition, chosenPlan(visit.state.now)]).toEqual([1, month]);
  await answerNext([...sections, renew]);
  // A renewal has appeared: the old choice is dropped, the first card opens, and the preselected
  // renewal goes before the preselected quarter.
  expect([visit.state.now.openPosition, chosenPlan(visit.state.now)]).toEqual([0, renewal]);
  productSelected(visit, renewal, 2, renew.section_id);
  await answerNext(sections);
  // The renewal is gone, and with it the choice of it and position 2; the quarter is preselected
  // again.
  expect([visit.state.now.openPosition, chosenPlan(visit.state.now)]).toEqual([0, quarter]);
});

test('who has left the page before the answer is led nowhere', async () => {
  await open(0);
  answer({ success: true });
  activateClicked(visit);
  // Set while the purchase is still under way. Its answer refreshes Home all the same, but no
  // longer moves the navigation.
  visit.isOver = true;
  await vi.waitFor(() => expect(asksHome()).toBe(true));
  expect(popToTop).not.toHaveBeenCalled();
});

// The first refusal brings its own words, the empty answer gets the general ones. Home is
// refreshed after both, since an answer without a result doesn't tell whether the plan was paid.
test.each([
  [{ success: false, error: { developer_message: 'Sold out.' } }, 'Sold out.'],
  [{}, 'Ohh! Something went wrong.'],
])('after %o Home tells what the service knows', async (refusal, message) => {
  await open(0);
  answer(refusal);
  activateClicked(visit);
  await vi.waitFor(() => expect(popToTop).toHaveBeenCalled());
  expect(store.getState().appReducer.snackBar).toMatchObject({ message, error: true });
  expect(asksHome()).toBe(true);
});
