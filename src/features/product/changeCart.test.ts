import '@/testing/api';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { calculateDailyMembershipQtyAvailed, calculateRewardOnAddSub, withRewardSums } from '@/core/cart';
import type { ProductItem } from '@/core/records/product';
import { ActionCreators as make, type Store } from '@/store';
import { newStore } from '@/testing/app';
import { type AddTap, addToCart, removeFromCart } from './changeCart';
import { expiredBannerRemove } from './homeFeed';

const sent = vi.fn(async () => new Response());
vi.stubGlobal('fetch', sent);

const product = (id: number, fields: Partial<ProductItem> = {}): ProductItem => ({
  id,
  prod_id: id + 1000,
  name: `Product ${id}`,
  price: 10,
  ...fields,
});
const papaya = product(30, { price: 25, reward_price_diff: 15 });
const melon = product(41, { price: 60, reward_price_diff: 12 });
const berries = product(9, { price: 40, reward_price_diff: 20, is_t2_eligible: true });

let store: Store;
const state = () => store.getState().appReducer;
const hasRewards = (bonus_balance: number) =>
  store.dispatch({
    type: 'FETCH_WALLET_DETAIL_SUCCESS',
    result: { balance: 0, bonus_balance, sodexo_balance: 0 },
  });

beforeEach(async () => {
  store = await newStore();
  vi.useFakeTimers();
});

afterEach(() => {
  vi.useRealTimers();
});

test('a product whose price is missing costs nothing, and leaves the sums whole', () => {
  hasRewards(50);
  const { price: _, ...unpriced } = product(7, { reward_price_diff: 4 });
  addToCart(store, melon, { screen: 'Home' });
  addToCart(store, unpriced as ProductItem, { screen: 'Home' });
  expect(state().cart).toMatchObject({ cartValue: 60, cartValueWithReward: 48 });
  hasRewards('1,250' as never);
  addToCart(store, melon, { screen: 'Home' });
  expect(state().cart).toMatchObject({ cartValue: 120, cartValueWithReward: 120 });
});

test('every tap reckons the whole cart anew', () => {
  hasRewards(50);
  const short = () => store.getState().localReducer.canShowInsufficientRewardModal;
  const add = (item: ProductItem) => addToCart(store, item, { screen: 'Home' });
  const remove = (item: ProductItem) => removeFromCart(store, item, { screen: 'Home' });
  const all = (
    items: Record<string, number>,
    value: number,
    withReward: number,
    today: number,
    used: number,
  ) => ({
    items,
    value,
    withReward,
    today,
    used,
  });

  // The next day's berries get what today's products leave, although their number is the smallest.
  const taps = [
    [add, melon, all({ 41: 1 }, 60, 48, 48, 12), false],
    [add, papaya, all({ 30: 1, 41: 1 }, 85, 58, 58, 27), false],
    [add, papaya, all({ 30: 2, 41: 1 }, 110, 68, 68, 42), false],
    [add, berries, all({ 9: 1, 30: 2, 41: 1 }, 150, 100, 68, 50), true],
    [remove, papaya, all({ 9: 1, 30: 1, 41: 1 }, 125, 78, 58, 47), false],
    [remove, berries, all({ 30: 1, 41: 1 }, 85, 58, 58, 27), false],
    [remove, berries, all({ 30: 1, 41: 1 }, 85, 58, 58, 27), false],
  ] as const;

  for (const [tap, item, after, runsShort] of taps) {
    store.dispatch(make.setShowInsufficientRewardModal(false));
    tap(item);
    const { cart, rewardBalanceUsed } = state();
    const items = Object.fromEntries(
      Object.entries(cart.cartItems ?? {}).map(([key, { qty }]) => [key, qty]),
    );
    expect(
      all(
        items,
        cart.cartValue ?? -1,
        cart.cartValueWithReward ?? -1,
        cart.cartValueWithRewardT1 ?? -1,
        rewardBalanceUsed,
      ),
    ).toEqual(after);
    expect(short()).toBe(runsShort);
  }
  expect(state().cart.cartItems?.[30].item).toEqual({
    ...papaya,
    reward_amount: 15,
    total_price: 25,
    reward_price: 10,
  });
});

const deal = product(70, { is_flash_deal: true, flashIcon: 'deal.svg', price: 1 });
const otherDeal = product(71, { is_flash_deal: true, flashIcon: 'deal.svg', price: 1 });
const rules = (flash_deal_limit?: number) => ({ deal_limit_apply: true, flash_deal_limit });
const milk = product(50, { is_membership_item: true, in_gram_value: 500, max_avail_quant: 1000 });

test.each<[string, ProductItem[], ProductItem, Partial<AddTap>, string | undefined]>([
  [
    'packs',
    [product(1, { max_quant_limit: 2 }), product(1)],
    product(1, { max_quant_limit: 2 }),
    {},
    'Cannot add more than 2 pack',
  ],
  [
    'a second pack of none',
    [product(1, { max_quant_limit: 0 })],
    product(1, { max_quant_limit: 0 }),
    {},
    'Cannot add more than 0 pack',
  ],
  ['deals', [deal], otherDeal, { deals: rules(1) }, 'Cannot avail more than 1 deal'],
  ['a second pack of the only deal', [deal], deal, { deals: rules(1) }, 'Cannot avail more than 1 deal'],
  [
    'several deals',
    [deal, otherDeal, product(72, { flashIcon: 'deal.svg' })],
    deal,
    { deals: rules(3) },
    'Cannot avail more than 3 deals',
  ],
  [
    'grams of a deal that is refused',
    [deal],
    { ...milk, is_flash_deal: true },
    { deals: rules(1) },
    'Cannot avail more than 1 deal',
  ],
  ['the quota of a membership', [milk, milk], milk, { onQuotaUsed: vi.fn() }, undefined],
])('a refused add changes nothing: %s', (_, already, item, tap, message) => {
  for (const one of already) addToCart(store, one, { screen: 'Home' });
  vi.runAllTimers();
  sent.mockClear();
  const { snackBar: _none, ...before } = state();

  expect(addToCart(store, item, { screen: 'Home', ...tap })).toBe(false);

  const { snackBar, ...after } = state();
  expect(after).toEqual(before);
  expect(snackBar?.message).toBe(message);
  if (tap.onQuotaUsed) expect(tap.onQuotaUsed).toHaveBeenCalledWith(item);
  vi.runAllTimers();
  expect(sent).not.toHaveBeenCalled();
});

test('no limit holds that the service has not set', () => {
  const tap = { screen: 'Home', deals: { ...rules(1), deal_limit_apply: false }, onQuotaUsed: vi.fn() };
  for (const item of [deal, deal, milk, milk]) expect(addToCart(store, item, tap)).toBe(true);
  expect(addToCart(store, otherDeal, { ...tap, deals: rules() })).toBe(true);
});

test('grams of the membership follow the taps', () => {
  addToCart(store, milk, { screen: 'Home' });
  addToCart(store, milk, { screen: 'Home' });
  expect(state().dailyMembershipQuantityAvailed).toBe(1000);
  expect(calculateDailyMembershipQtyAvailed(state().cart.cartItems)).toBe(1000);
  for (let packs = 0; packs < 3; packs++) removeFromCart(store, milk, { screen: 'Home' });
  expect(state().dailyMembershipQuantityAvailed).toBe(0);
});

test('deals that are over leave the cart, with all their packs', () => {
  for (const item of [deal, deal, otherDeal, papaya]) addToCart(store, item, { screen: 'Home' });
  expect(state().cart.flashDealItems?.map(({ item, qty }) => [item.id, qty])).toEqual([
    [70, 1],
    [70, 2],
    [71, 1],
  ]);

  expiredBannerRemove(store, { widget_type: 'deal_wd', data: { items: [otherDeal] } });
  vi.runAllTimers();
  expect(Object.keys(state().cart.cartItems ?? {})).toEqual(['30', '71']);
  expect(state().cart.flashDealItems).toHaveLength(1);
});

test('the cart has an id from its first change on', () => {
  addToCart(store, papaya, { screen: 'Home' });
  const { cartId } = state();
  expect(cartId).toMatch(/^\d{19}$/);
  addToCart(store, papaya, { screen: 'Home' });
  expect(state().cartId).toBe(cartId);
});

test('a tap in a full cart writes one line', () => {
  hasRewards(10_000);
  for (let id = 1; id <= 200; id++)
    addToCart(store, product(id, { reward_price_diff: 2 }), { screen: 'Home' });
  const before = state().cart.cartItems ?? {};
  addToCart(store, product(200, { reward_price_diff: 2 }), { screen: 'Home' });
  const after = state().cart.cartItems ?? {};
  expect(Object.keys(after).filter((key) => after[key] !== before[key])).toEqual(['200']);
});

test('a cart that was stored without its reward sums gets them back', () => {
  const {
    newCartItems: cartItems,
    cartValue,
    rewardBalanceUsed,
  } = calculateRewardOnAddSub(60, {
    41: { item: { ...melon, reward_price_diff: 60 }, qty: 1 },
    9: { item: berries, qty: 1 },
  });
  // The reward wallet has paid all of today's: 0 is a sum, not a missing one.
  expect(withRewardSums({ cartItems, cartValue }, rewardBalanceUsed)).toMatchObject({
    cartValue: 100,
    cartValueWithReward: 40,
    cartValueWithRewardT1: 0,
  });
  expect(withRewardSums({ cartValue: 120 }, 0).cartValueWithReward).toBe(120);
});
