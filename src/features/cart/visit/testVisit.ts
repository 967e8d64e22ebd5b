// Plays visits to the Cart without a screen, for tests: the service's answers come when, and in the order in which, a
// test says so. The test mocks '@/core/api' and '@/features/payment'.
import { afterEach, beforeEach, vi } from 'vitest';
import {
  cartValidationApi,
  fetchConfirmCheckout,
  fetchPromoCodeDeals,
  getCartCoupon,
  getRecommendedSuggestions,
} from '@/core/api';
import type { CartSummary, CartValidationRequest, CartValidationResponse } from '@/core/records/cart';
import type { ConfirmCheckout, PlacedOrder } from '@/core/records/order';
import type { ProductItem } from '@/core/records/product';
import { ActionCreators, type Store, selectCartLines } from '@/store';
import { newStore } from '@/testing/app';
import type { CartVisit } from './CartVisit';
import { createCartVisit, openVisit } from './createCartVisit';

interface Call<Answer> {
  body: CartValidationRequest;
  screen: number;
  answer: (answer: Answer) => Promise<void>;
}

/** What has been sent, each waiting for its answer. */
export let checks: Call<Partial<CartValidationResponse>>[];
export let orders: Call<Partial<ConfirmCheckout> | Error>[];

export let store: Store;
export let visit: CartVisit;
export let close: () => void;
export const navigation = {
  canGoBack: () => true,
  getState: () => ({ key: 'stack' }),
  isFocused: () => true,
  dispatch: vi.fn(),
  navigate: vi.fn(),
  push: vi.fn(),
  replace: vi.fn(),
};

export const product = (id: number, more: Partial<ProductItem> = {}): ProductItem => ({
  id,
  prod_id: id,
  name: `P${id}`,
  price: 10,
  ...more,
});

/** A priced cart; its lines are quantities by product. */
export const priced = (lines: Record<number, number>, more: Partial<CartSummary> = {}): CartSummary => {
  const items = Object.entries(lines).map(([id, quantity]) => ({ ...product(Number(id)), quantity }));
  const value = items.reduce((sum, { price, quantity }) => sum + price * quantity, 0);
  const part = { items_total_with_reward: 0, items_actual_amount: 0, active_items_count_text: '' };
  return {
    t1_cart: { ...part, active_items: items, items_total_with_reward: value, items_actual_amount: value },
    t2_cart: { ...part, active_items: [] },
    stock_out_items: [],
    slots: [{ id: 7 }],
    coupon_response: null,
    packaging_handling: { data: [{ value: 6, selected: true }] },
    billing_details: { text: '', data: [] },
    to_pay_amount: 0,
    to_pay_text: '',
    active_t1_item_prod_ids: items.map(({ id }) => id),
    current_membership_quantity: 0,
    show_referral_earnings_pop_up: false,
    ...more,
  };
};
export const accepted = (lines: Record<number, number>, more?: Partial<CartSummary>) => ({
  success: true,
  data: priced(lines, more),
});
export const placed = { success: true, data: { t1_order: { order_id: 1 }, t2_order: {} } as PlacedOrder };

export const settle = () => vi.advanceTimersByTimeAsync(0);
export const quantities = () =>
  Object.fromEntries(Object.entries(selectCartLines(store.getState())).map(([id, { qty }]) => [id, qty]));
export const message = () =>
  store.getState().appReducer.snackBar?.message ?? store.getState().checkoutReducer.snackBar?.message;

/** The Cart is open, and its first check is out. */
export async function enter(lines: Record<number, number> = { 1: 3 }) {
  const cartItems = Object.fromEntries(
    Object.entries(lines).map(([id, qty]) => [id, { item: product(Number(id)), qty }]),
  );
  store.dispatch(ActionCreators.updateCartItems({ cartItems }));
  checks = [];
  visit = createCartVisit(store, navigation as unknown as CartVisit['navigation']);
  close = openVisit(visit);
  await vi.advanceTimersByTimeAsync(100);
}

/** The Cart is open, and priced. */
export async function enterPriced(lines: Record<number, number> = { 1: 3 }, more?: Partial<CartSummary>) {
  await enter(lines);
  await checks[0].answer(accepted(lines, more));
}

beforeEach(async () => {
  store = await newStore({ access_token: 'token' });
  vi.useFakeTimers();
  vi.clearAllMocks();
  checks = [];
  orders = [];
  vi.mocked(fetchPromoCodeDeals).mockResolvedValue({});
  vi.mocked(getRecommendedSuggestions).mockResolvedValue({});
  vi.mocked(getCartCoupon).mockResolvedValue({});
  vi.mocked(cartValidationApi).mockImplementation(
    ({ body, screen }) =>
      new Promise((resolve) => {
        const answer = (answer: Partial<CartValidationResponse>) => {
          resolve(answer);
          return settle() as unknown as Promise<void>;
        };
        checks.push({ body, screen, answer });
      }),
  );
  vi.mocked(fetchConfirmCheckout).mockImplementation(
    ({ body, screen }) =>
      new Promise((resolve, reject) => {
        const answer = (answer: Partial<ConfirmCheckout> | Error) => {
          if (answer instanceof Error) reject(answer);
          else resolve(answer);
          return settle() as unknown as Promise<void>;
        };
        orders.push({ body, screen, answer });
      }),
  );
});

afterEach(() => {
  close();
  vi.useRealTimers();
});
