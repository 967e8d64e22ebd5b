/*
 * Plays the handlers behind the subscribe screen with the API, navigation and payment mocked, and
 * looks at the requests sent, the visit's state and the store. A test first calls open, which
 * makes a new visit and waits for its first load, then calls handlers as taps would. Store, visit
 * and mocks are shared by all tests: beforeEach renews the store and the mocks, but the visit is
 * renewed only by open. What the service answers is set on the mocks, so answers can be lost, late
 * or out of order.
 */
import '@/testing/api';
// Choosing and paying for a subscription, played without a screen.
import { beforeEach, expect, test, vi } from 'vitest';
import {
  activateSubscriptionApi,
  deleteSubscriptionApi,
  subscribeProdNewGet,
  subscribeProdNewPost,
} from '@/core/api';
import { goBack } from '@/core/navigation';
import { ValidationActionId as action, type SubscriptionTypeInfo } from '@/core/records/subscription';
import { openPayment } from '@/features/payment';
import type { Store } from '@/store';
import { newStore } from '@/testing/app';
import { activateClicked, sheetActions } from './activate';
import {
  calenderClicked,
  itemQtyAdded,
  itemQtyRemoved,
  rateBoxClicked,
  selectedPreference,
  setStartDate,
} from './choices';
import { load } from './preview';
import { createSubscribeVisit, type SubscribeVisit } from './SubscribeVisit';

vi.mock('@/core/analytics/services');
vi.mock('@/core/navigation', () => ({ goBack: vi.fn(), navigate: vi.fn() }));
vi.mock('@/features/payment', () => ({ openPayment: vi.fn() }));

const ask = vi.mocked(subscribeProdNewPost);
const activate = vi.mocked(activateSubscriptionApi);

const CUSTOM = 2;
/**
 * The start day equals db_date, so planOf asks for it as 0, and nothing is to pay, so a tap
 * activates without a recharge.
 */
const daily: SubscriptionTypeInfo & { success: true } = {
  success: true,
  subscription_type: 1,
  quantity: 2,
  days: [],
  start_date: 270102,
  db_date: 270102,
  subs_item_id: 0,
  estimated_price_info: { to_pay: 0 },
};

let store: Store;
let visit: SubscribeVisit;
const navigation = { isFocused: vi.fn(), replace: vi.fn() };

/**
 * A timer fires only after the waiting promise callbacks have run, so chains of mocked answers are
 * through by then.
 */
const settle = () => new Promise((done) => setTimeout(done));
const lastAsked = () => ask.mock.lastCall?.[0].params;
const message = () => store.getState().appReducer.snackBar?.message;

/** The screen with this preview. */
async function open(preview: Partial<SubscriptionTypeInfo> = {}): Promise<void> {
  ask.mockResolvedValue({ ...daily, ...preview });
  visit = createSubscribeVisit(store, navigation, '12');
  load(visit);
  await settle();
  // Forgets the request of the load but keeps its answer: counts start at zero, and later choices
  // are priced with the same preview.
  ask.mockClear();
}

/** The end of the recharge that was asked for last. */
async function recharged(success = true): Promise<void> {
  // Calls the callback given to openPayment, so a test decides when the payment ends, and may let
  // it end more than once.
  vi.mocked(openPayment).mock.lastCall?.[2]?.({ success });
  await settle();
}

beforeEach(async () => {
  // Has to come first, as it also removes the answers that the lines below set.
  vi.resetAllMocks();
  navigation.isFocused.mockReturnValue(true);
  store = await newStore({ access_token: 'token' });
  vi.mocked(subscribeProdNewGet).mockResolvedValue({
    success: true,
    product_info: { prod_id: 12, max_quant_limit: 3 },
  });
  activate.mockResolvedValue({ success: true, title: 'Subscribed' });
});

test('a product that a link names by text is asked for by its number', async () => {
  await open();
  expect(ask).not.toHaveBeenCalled();
  itemQtyAdded(visit);
  expect(lastAsked()?.prod_id).toBe(12);
});

const friday = { day: 5, quantity: 1 };
/**
 * Shared by several rows, which works because the plan functions copy a day before changing it.
 */
const week = [{ day: 1, quantity: 2 }, friday];

// Each row has the preview's fields, the choice, and what the request must contain. The choices
// are functions because the visit exists only after open. Fields left out of the last column
// aren't checked, but a list of days must match in full.
test.each<[string, Partial<SubscriptionTypeInfo>, () => void, object]>([
  [
    'another plan',
    {},
    () => selectedPreference(visit, 3),
    { subscription_type: 3, quantity: 0, start_date: 0 },
  ],
  [
    'another plan keeps the chosen day',
    { start_date: 270105 },
    () => selectedPreference(visit, 3),
    { start_date: 270105 },
  ],
  [
    'a week of its own begins when it can',
    { start_date: 270105 },
    () => selectedPreference(visit, CUSTOM),
    { subscription_type: CUSTOM, start_date: 0, days: [] },
  ],
  [
    'one more day',
    { subscription_type: CUSTOM, days: week },
    () => rateBoxClicked(visit, 4),
    { start_date: 0, days: [...week, { day: 4, quantity: 1 }] },
  ],
  [
    'one day less',
    { subscription_type: CUSTOM, days: week },
    () => rateBoxClicked(visit, 1),
    { days: [friday] },
  ],
  [
    'one day less, when the service writes days as text',
    { subscription_type: CUSTOM, days: JSON.parse('[{"day":"1","quantity":2}]') },
    () => rateBoxClicked(visit, 1),
    { days: [] },
  ],
  [
    'more on one day',
    { subscription_type: CUSTOM, days: week },
    () => itemQtyAdded(visit, week[0]),
    { days: [{ day: 1, quantity: 3 }, friday] },
  ],
  ['one more pack', {}, () => itemQtyAdded(visit), { quantity: 3, start_date: 270102 }],
  ['another first day', {}, () => setStartDate(visit, 270109), { quantity: 2, start_date: 270109 }],
])('%s is priced once', async (_, preview, choose, expected) => {
  await open(preview);
  choose();
  expect(ask).toHaveBeenCalledOnce();
  expect(lastAsked()).toMatchObject(expected);
});

test('quick choices build on each other, and only the last answer counts', async () => {
  await open({ quantity: 1 });
  // Keeps the resolver of each request, so the answers can be given by index and in any order.
  const answers: ((preview: Partial<SubscriptionTypeInfo>) => void)[] = [];
  ask.mockImplementation(
    () => new Promise((resolve) => answers.push((preview) => resolve({ ...daily, ...preview }))),
  );
  itemQtyAdded(visit);
  selectedPreference(visit, 3);
  itemQtyAdded(visit);
  // The change of plan set the packs to 0, so the third choice counts from the 1 that was priced:
  // 1 + 1 = 2.
  expect(lastAsked()).toMatchObject({ subscription_type: 3, quantity: 2 });
  // A choice still waits for its price, so this tap must send nothing.
  activateClicked(visit);
  // The newest request is answered first and the oldest after it. The late one, with the daily
  // plan, must not replace the preview.
  answers[2]?.({ subscription_type: 3, quantity: 2 });
  answers[0]?.({ quantity: 2 });
  await settle();
  expect(visit.state.now).toMatchObject({ wish: null, preview: { subscription_type: 3, quantity: 2 } });
  expect(activate).not.toHaveBeenCalled();
});

test('a choice whose price is lost is taken back, and the plan before it can be had', async () => {
  await open();
  // Neither success nor error: this is how a lost answer looks. The wish for 3 packs is dropped,
  // and the tap below sends the 2 that have a price.
  ask.mockResolvedValue({});
  itemQtyAdded(visit);
  await settle();
  activateClicked(visit);
  expect(activate.mock.calls).toMatchObject([[{ params: { quantity: 2 } }]]);
});

test('a first price that is refused with a question shows the question', async () => {
  const question = { message: 'Still <b>daily</b>?', buttons: [{ text: 'Yes' }] };
  await open({ success: false, error: question } as object);
  expect(visit.state.now).toMatchObject({ sheet: question, failure: {} });
  // An empty object in toMatchObject matches any failure, so the missing message needs a check of
  // its own.
  expect(visit.state.now.failure?.message).toBeUndefined();
});

test('limits are told without a request', async () => {
  // Equal to the max_quant_limit set in beforeEach.
  await open({ quantity: 3 });
  itemQtyAdded(visit);
  expect(message()).toBe('Cannot subscribe more than 3 pack');
  await open({ subscription_type: CUSTOM, days: [{ day: 1, quantity: 1 }] });
  itemQtyRemoved(visit, { day: 1, quantity: 1 });
  expect(message()).toBe("Quantity can't be zero");
  // Something is to pay, yet the missing day is found first, so no payment opens.
  await open({ subscription_type: CUSTOM, estimated_price_info: { to_pay: 90 } });
  activateClicked(visit);
  expect(message()).toBe('Must select atleast one day');
  expect(ask).not.toHaveBeenCalled();
  expect(openPayment).not.toHaveBeenCalled();
});

test('a first day can be chosen, but not for a week of own days', async () => {
  // Together with the start_date of daily, these are the dates that calenderClicked needs before
  // it opens anything.
  const days = { current_date: 270101, min_sel_date: 270102 };
  await open(days);
  calenderClicked(visit);
  expect(visit.state.now.isCalendarOpen).toBe(true);
  await open({ ...days, subscription_type: CUSTOM, days: week });
  // The service asks for another day when tomorrow is packed.
  sheetActions(visit)[action.KEEP_CALENDER_OPEN]?.({ text: 'Another day' });
  expect(visit.state.now.isCalendarOpen).toBe(false);
});

test('two taps are one subscription', async () => {
  await open();
  // The first tap sets isSending before it waits for anything, so the second one already finds it
  // set.
  activateClicked(visit);
  activateClicked(visit);
  await settle();
  const plan = { prod_id: 12, subscription_type: 1, quantity: 2, next_order_date: 270102 };
  expect(activate.mock.calls).toMatchObject([[{ params: plan }]]);
  expect(navigation.replace).toHaveBeenCalledOnce();
});

test('two taps end a subscription once, and it can be ended again when the answer was lost', async () => {
  // The first answer is lost and the second succeeds. In both rounds the second tap comes while
  // isSending is set. The lost answer clears it again but doesn't leave the screen, so goBack is
  // called once over both rounds.
  const remove = vi
    .mocked(deleteSubscriptionApi)
    .mockResolvedValueOnce({})
    .mockResolvedValue({ success: true });
  await open({ subs_item_id: 7 });
  const end = sheetActions(visit)[action.DELETE_SUBSCRIPTION_API];
  for (let attempt = 1; attempt <= 2; attempt++) {
    end?.({ text: 'End it' });
    end?.({ text: 'End it' });
    await settle();
    expect(remove).toHaveBeenCalledTimes(attempt);
  }
  expect(remove.mock.lastCall).toMatchObject([{ body: { subs_item_id: 7 } }]);
  expect(goBack).toHaveBeenCalledOnce();
});

test('a recharge starts what it was made for, once, and leaves no result behind', async () => {
  await open({ estimated_price_info: { to_pay: 120 } });
  activateClicked(visit);
  activateClicked(visit);
  expect(vi.mocked(openPayment).mock.calls).toMatchObject([[store, { amt: 120 }, expect.anything()]]);
  // Puts a payment result into the store, which must be gone once the recharge has been used.
  store.dispatch({ type: 'FETCH_PAYMENT_STATUS_SUCCESS', result: { success: true } });
  // A failed payment starts nothing, but doesn't stop a later success of the same recharge. A
  // second success must not activate again.
  await recharged(false);
  expect(activate).not.toHaveBeenCalled();
  await recharged();
  await recharged();
  expect(activate).toHaveBeenCalledOnce();
  expect(store.getState().checkoutReducer.walletRes).toBeNull();
});

// Each change makes isStillShown say no in its own way: the priced plan differs (1 pack instead of
// 2), a wish is waiting, or the screen has lost focus.
test.each<[string, () => void]>([
  ['something else was chosen', () => void visit.state.set({ preview: { ...daily, quantity: 1 } })],
  ['a price is on the way', () => selectedPreference(visit, 3)],
  ['another screen is in front', () => void navigation.isFocused.mockReturnValue(false)],
])('a late recharge starts nothing when %s', async (_, change) => {
  await open({ estimated_price_info: { to_pay: 120 } });
  activateClicked(visit);
  change();
  // Drops the request that choosing another plan has sent. The one counted below is the fresh
  // preview that takes the place of the activation. Nothing may be awaited before the recharge
  // ends, or the waiting price would arrive first.
  ask.mockClear();
  await recharged();
  expect(activate).not.toHaveBeenCalled();
  expect(ask).toHaveBeenCalledOnce();
});

test('a closed screen sends nothing', async () => {
  await open({ estimated_price_info: { to_pay: 120 } });
  activateClicked(visit);
  // Stricter than a late recharge on an open screen, which still asks for a new price: here not
  // even that is sent.
  visit.isOver = true;
  await recharged();
  expect(activate).not.toHaveBeenCalled();
  expect(ask).not.toHaveBeenCalled();
});

test('who has paid and then agrees to a question is not sent to pay again', async () => {
  await open({ estimated_price_info: { to_pay: 120 } });
  activateClicked(visit);
  const button = { text: 'Go on', subs_action_id: 9, response_hash_key: 'key' };
  activate.mockResolvedValueOnce({ success: false, error: { buttons: [button] } });
  // The next price is slow.
  ask.mockReturnValue(new Promise(() => {}));
  await recharged();
  expect(visit.state.now.sheet?.buttons).toEqual([button]);
  // The list below counts with the wallet, whatever the answer will be.
  expect(store.getState().localReducer.shouldRefreshSubscription).toBe(true);
  // The refusal has asked for a new preview, and its arrival would set isPaid back to false. As it
  // never comes, the answer to the question goes out on the recharge already made.
  sheetActions(visit)[action.PARTIAL_CANCELLATION_AND_ACTIVATE]?.(button);
  await settle();
  // The button's key travels with the same plan, so the service can tell which question was
  // answered.
  expect(activate.mock.lastCall?.[0].params).toMatchObject({ response_hash_key: 'key', quantity: 2 });
  expect(openPayment).toHaveBeenCalledOnce();
});

test('after a lost answer nothing is sent before the service has said what it knows', async () => {
  await open();
  activate.mockResolvedValue({});
  // The look for the lost subscription gets no answer either, so isUnsure stays set and the second
  // tap only looks again.
  ask.mockResolvedValue({});
  activateClicked(visit);
  await settle();
  activateClicked(visit);
  await settle();
  expect(activate).toHaveBeenCalledOnce();
  // Now the preview knows a subscription. The third tap finds that the lost activation has
  // arrived, and tells the customer instead of sending another.
  ask.mockResolvedValue({ ...daily, subs_item_id: 7 });
  activateClicked(visit);
  await settle();
  expect(activate).toHaveBeenCalledOnce();
  expect(store.getState().appReducer.subscriptionSnackBar?.head).toBe('Subscribed');
});
