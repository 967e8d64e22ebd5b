/*
 * Checks how a refusal's heading is chosen, how a reward price is worked out, and how much reward
 * money a cart leaves. The first two are plain functions fed from tables, whose rows spread the
 * shared fixtures and override only the fields that matter. The last needs a real store, since
 * `selectRewardLeft` takes both the wallet and the cart lines from its state.
 */
import '@/testing/api';
import { expect, test } from 'vitest';
import type { FlashDealInfo } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { ActionCreators } from '@/store';
import { newStore } from '@/testing/app';
import { replaceCart } from '../changeCart';
import { type RefusedItem, reasonOf } from './regularItem';
import { rewardPriceOf, selectRewardLeft } from './rewardPrice';

const corn: ProductItem = { id: 1, prod_id: 1, name: 'Sweet Corn', price: 38 };
/**
 * Its two headings differ, so the heading alone shows which branch of `reasonOf` was taken.
 */
const deal: ProductItem = {
  ...corn,
  id: 2,
  price: 25,
  is_flash_deal: true,
  normal_product: corn,
  deal_over_heading_new: 'It is over',
  qty_exceed_heading_new: 'One is the most',
};
/**
 * Same field name as on the deal but another text, which tells whether the words came from the
 * rules or from the item.
 */
const rules: FlashDealInfo = { deal_over_heading_new: 'No more today' };
const exhausted = { ...rules, deal_limit_exhaust: true };
const offer: RefusedItem = { is_membership_product: true, title: 'Free share used up', normal_product: corn };

// The rows follow the order of checks in `reasonOf`: membership offer, customer's limit, gone, and
// one pack too many as what is left. The fourth row is both sold out and exhausted, and the limit
// wins because it is asked first.
test.each<[string, RefusedItem, FlashDealInfo | null, string]>([
  ['a pack too many', deal, rules, 'One is the most'],
  ['a sold-out deal', { ...deal, sold_out: true }, rules, 'It is over'],
  ['a deal out of stock', { ...deal, out_of_stock: 1 }, null, 'It is over'],
  ['a deal too many, sold out or not', { ...deal, sold_out: true }, exhausted, 'No more today'],
  ["a member's free product", offer, null, 'Free share used up'],
])('the popup tells why: %s', (_, item, deals, heading) => {
  expect(reasonOf(item, deals).heading).toBe(heading);
});

// For corn 38 - 34 saves 4, and 4 left covers a share of 4 while 3 doesn't. The deal saves 25 - 22
// = 3, counted from its own price and not from corn's 38.
test.each<[string, ProductItem, number, object]>([
  ['just enough', { ...corn, reward_price_diff: 4, net_reward_price: 34 }, 4, { isCovered: true, saving: 4 }],
  ['a rupee short', { ...corn, reward_price_diff: 4, net_reward_price: 34 }, 3, { isCovered: false }],
  [
    'a deal looks like its product, and keeps its own price',
    { ...deal, reward_price_diff: 3, net_reward_price: 22 },
    0,
    { product: corn, price: 25, netPrice: 22, saving: 3 },
  ],
])('the price with reward money: %s', (_, item, left, shown) => {
  expect(rewardPriceOf(item, left)).toMatchObject(shown);
});

test('what leaves the cart, also on the Cart itself, gives its reward money back', async () => {
  const store = await newStore();
  store.dispatch({
    type: 'FETCH_WALLET_DETAIL_SUCCESS',
    result: { balance: 0, bonus_balance: 8, sodexo_balance: 0 },
  });
  // The selector subtracts each line's `reward_amount`, which this item lacks. Two packs at 4 use
  // up the balance of 8, so a 0 proves that `replaceCart` wrote the amount on the line.
  replaceCart(store, { 1: { item: { ...corn, reward_price_diff: 4 }, qty: 2 } });
  expect(selectRewardLeft(store.getState())).toBe(0);
  const priced = { ...corn, reward_amount: 4 };
  // Goes past `replaceCart`, as a change on the Cart does: the line now says 4, and 8 - 4 leaves
  // 4.
  store.dispatch(ActionCreators.updateCartItems({ cartItems: { 1: { item: priced, qty: 1 } } }));
  expect(selectRewardLeft(store.getState())).toBe(4);
  store.dispatch(ActionCreators.clearCart());
  // Without lines the sum stays at its starting value, the whole balance.
  expect(selectRewardLeft(store.getState())).toBe(8);
});
