import '@/testing/api';
// The customer's subscriptions, played without a screen.
import { beforeEach, expect, test, vi } from 'vitest';
import {
  mySubscriptiondListApi,
  mySubscriptiondRechargeStripApi,
  resumeSubscriptionApi,
  subscriptionPauseApi,
  subscriptionRecommendList,
  updateSubscriptionQuantityApi,
} from '@/core/api';
import { ValidationActionId as action, type SubscriptionEntry } from '@/core/records/subscription';
import { openPayment } from '@/features/payment';
import { ActionCreators, type Store } from '@/store';
import { newStore } from '@/testing/app';
import { pauseClicked, resumeHandler, sheetActions } from './cardActions';
import { createMyVisit, type MyVisit } from './MyVisit';
import { itemQtyAdded, itemQtyRemoved, missingFor, packsOf, quantityUpdateClicked } from './packs';
import { openMyVisit } from './refresh';

vi.mock('@/core/analytics/services');
vi.mock('@/core/navigation', () => ({ goBack: vi.fn(), navigate: vi.fn() }));
vi.mock('@/features/payment', () => ({ openPayment: vi.fn() }));

const update = vi.mocked(updateSubscriptionQuantityApi);
const pause = vi.mocked(subscriptionPauseApi);
const resume = vi.mocked(resumeSubscriptionApi);
const askList = vi.mocked(mySubscriptiondListApi);

const entry = (id: number, more: Partial<SubscriptionEntry['product_info']> = {}): SubscriptionEntry => ({
  id,
  subscription_info: { subs_item_id: id, next_order_quantity: 2, current_order_date: 270102 },
  product_info: { prod_id: id, subscribed_price: 30, selling_price: 33.335, max_quant_limit: 4, ...more },
});

let store: Store;
let visit: MyVisit;
let close: () => void;
const navigation = { addListener: vi.fn(), isFocused: vi.fn() };
const settle = () => new Promise((done) => setTimeout(done));
const [milk, bread] = [entry(1), entry(2)];

beforeEach(async () => {
  close?.();
  vi.resetAllMocks();
  navigation.addListener.mockReturnValue(() => {});
  navigation.isFocused.mockReturnValue(true);
  store = await newStore({ access_token: 'token' });
  askList.mockResolvedValue({ success: true, wallet_balance: 50, card_info: [milk, bread] });
  vi.mocked(mySubscriptiondRechargeStripApi).mockResolvedValue({ success: true });
  vi.mocked(subscriptionRecommendList).mockResolvedValue({ success: true, data: {} });
  update.mockResolvedValue({ success: true });
  visit = createMyVisit(store, navigation);
  close = openMyVisit(visit);
  await settle();
  askList.mockClear();
});

test.each<[string, object, number, number, number]>([
  ['the wallet has it', {}, 3, 50, -20],
  ['to the last rupee', {}, 4, 60, 0],
  ['something is missing', {}, 4, 50, 10],
  ['a pack for a month', { monthly_pack: true }, 3, 0, 33.34],
])('what more packs cost: %s', (_, product, packs, wallet, missing) => {
  expect(missingFor(entry(1, product), packs, wallet)).toBe(missing);
});

test('packs are chosen for one card, within its limit', () => {
  itemQtyAdded(visit, milk);
  itemQtyAdded(visit, milk);
  itemQtyAdded(visit, milk);
  expect([packsOf(visit.state.now, milk), packsOf(visit.state.now, bread)]).toEqual([4, 2]);
  expect(store.getState().appReducer.snackBar?.message).toBe("Quantity Can't be more than 4");
  for (let tap = 0; tap < 4; tap++) itemQtyRemoved(visit, milk);
  // The question about the last pack brings the service's number back.
  expect(packsOf(visit.state.now, milk)).toBe(2);
});

test('a top-up sends the packs that it was made for, once', async () => {
  itemQtyAdded(visit, milk);
  itemQtyAdded(visit, milk);
  quantityUpdateClicked(visit, milk);
  quantityUpdateClicked(visit, milk);
  expect(vi.mocked(openPayment).mock.calls).toMatchObject([[store, { amt: 10 }, expect.anything()]]);
  const ended = vi.mocked(openPayment).mock.lastCall?.[2];
  ended?.({ success: false });
  expect(update).not.toHaveBeenCalled();
  ended?.({ success: true });
  ended?.({ success: true });
  await settle();
  expect(update.mock.calls).toMatchObject([[{ body: { quantity: 4, item_id: 1, n_slot_id: 270102 } }]]);
  expect(askList).toHaveBeenCalledOnce();
});

test('what was just changed is not changed again before the cards show it', async () => {
  let answer = (_: object) => {};
  askList.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  itemQtyAdded(visit, milk);
  quantityUpdateClicked(visit, milk);
  await settle();
  quantityUpdateClicked(visit, milk);
  await settle();
  expect(update).toHaveBeenCalledOnce();
  answer({});
  await settle();
  quantityUpdateClicked(visit, milk);
  expect(update).toHaveBeenCalledTimes(2);
});

test('who comes back without a recharge can tap again', () => {
  itemQtyAdded(visit, milk);
  itemQtyAdded(visit, milk);
  quantityUpdateClicked(visit, milk);
  navigation.addListener.mock.calls.find(([event]) => event === 'focus')?.[1]();
  quantityUpdateClicked(visit, milk);
  expect(openPayment).toHaveBeenCalledTimes(2);
});

test('a top-up that comes after another choice sends nothing', async () => {
  itemQtyAdded(visit, milk);
  itemQtyAdded(visit, milk);
  quantityUpdateClicked(visit, milk);
  itemQtyRemoved(visit, milk);
  vi.mocked(openPayment).mock.lastCall?.[2]?.({ success: true });
  await settle();
  expect(update).not.toHaveBeenCalled();
  expect(askList).toHaveBeenCalledOnce();
});

test('two taps skip one delivery, and a lost answer is looked up', async () => {
  pause.mockResolvedValue({});
  pauseClicked(visit, milk);
  pauseClicked(visit, bread);
  await settle();
  expect(pause.mock.calls).toMatchObject([[{ body: { subs_item_id: 1, holiday_start_slot: 270102 } }]]);
  expect(askList).toHaveBeenCalledOnce();
});

test('cards that can not be had anew stay, and nobody is led away from them', async () => {
  askList.mockResolvedValue({ success: false, error: { message: 'Not now.' } });
  store.dispatch(ActionCreators.refreshSubscription(true));
  await settle();
  expect(visit.state.now).toMatchObject({ list: { card_info: [milk, bread] }, hasFailed: false });
  expect(store.getState().appReducer.snackBar?.message).toBe('Not now.');
});

test('a resume is sent as the row or the question says', async () => {
  resume.mockResolvedValue({ success: true });
  const button = { text: 'Resume', response_hash_key: 'key' };
  resumeHandler(visit, milk, false);
  await settle();
  sheetActions(visit, milk)[action.QUICK_RESUME_API]?.(button);
  await settle();
  sheetActions(visit, milk)[action.NORAML_RESUME_API]?.(button);
  await settle();
  const bodies = resume.mock.calls.map(([{ body }]) => [
    body.screen_type,
    body.is_quick_selection,
    body.response_hash_key,
  ]);
  expect(bodies).toEqual([
    [9, false, undefined],
    [3, true, 'key'],
    [9, false, 'key'],
  ]);
});

test('a change elsewhere brings everything anew, once, also while the screen is covered', async () => {
  navigation.isFocused.mockReturnValue(false);
  store.dispatch(ActionCreators.refreshSubscription(true));
  await settle();
  expect(askList).toHaveBeenCalledOnce();
  expect(mySubscriptiondRechargeStripApi).toHaveBeenCalledTimes(2);
  expect(store.getState().localReducer.shouldRefreshSubscription).toBe(false);
});

test('a resume that is refused for the address asks for it', async () => {
  resume.mockResolvedValue({ success: false, error: { show_address_popup: true } });
  resumeHandler(visit, milk, true);
  await settle();
  expect(visit.state.now).toMatchObject({ isAddressAsked: true, sheet: null });
});
