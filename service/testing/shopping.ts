// For tests: carts, orders and payments as the app sends them.
import type {
  CartValidationRequest,
  CartValidationResponse,
  CheckoutItem,
} from '../../src/core/records/cart.ts';
import type { ConfirmCheckout } from '../../src/core/records/order.ts';
import type { WalletDetail } from '../../src/core/records/wallet.ts';
import { payPlace } from '../vendors/pay.ts';
import { productOf } from '../world/shop/catalogueOffers.ts';
import { deliverySlots } from '../world/shop/slots.ts';
import { ask } from './ask.ts';

/** Packs by product. */
export type Basket = Record<number, number>;

/**
 * Counts on for as long as the module is loaded, so each request gets a cart_id of its own: cart1,
 * then cart2.
 */
let carts = 0;

/**
 * Builds a whole request from a basket: { 12: 2, 40: 1 } with only 40 eligible for t2 puts two
 * packs of 12 in items and one of 40 in t2_items. The fields in more are spread last, so a test
 * can replace any of them, even cart_id.
 */
export function requestFor(basket: Basket, more: Partial<CartValidationRequest> = {}): CartValidationRequest {
  const lines = Object.entries(basket).map(([id, quantity]): CheckoutItem & { later: boolean } => {
    const product = productOf(id)!;
    // Where a product has a normal_product, that one's is_t2_eligible decides the delivery; the
    // product's own counts only when there is none.
    const { name, price, max_price = 0, is_membership_item = false, normal_product } = product;
    return {
      name,
      price,
      prod_id: product.id,
      max_price,
      quantity,
      moq: 1,
      have_deal: false,
      is_membership_item: Boolean(is_membership_item),
      later: Boolean((normal_product ?? product).is_t2_eligible),
    };
  });
  // Takes later off each line again, since it serves the split alone and is no part of what the
  // app sends.
  const part = (wanted: boolean) =>
    lines.filter(({ later }) => later === wanted).map(({ later: _, ...line }) => line);
  return {
    items: part(false),
    t2_items: part(true),
    accessToken: null,
    slot_id: deliverySlots()[0]!.id,
    cart_id: `cart${++carts}`,
    packaging_charge: null,
    show_referral_earnings_pop_up: true,
    referral_removed_items: [],
    referral_coupon_removed: false,
    referral_items_stock_out_prod_ids: [],
    ...more,
  };
}

/**
 * The token may be undefined, which lets a test check a cart without signing in; order below
 * demands one.
 */
export const check = (token: string | undefined, body: Partial<CartValidationRequest>) =>
  ask<CartValidationResponse>('POST spa/consumer/cart/validation/v6/', {
    token,
    query: { screen: '2' },
    body,
  });

export const order = (token: string, body: Partial<CartValidationRequest>) =>
  ask<ConfirmCheckout>('POST spa/consumer/order/place/v6/', { token, query: { screen: '3' }, body });

/** Says on the payment page how a recharge ends. */
export const endPayment = (id: string, outcome = 'paid') =>
  payPlace({
    method: 'POST',
    path: `/pay/${id}`,
    query: {},
    headers: {},
    body: Buffer.from(`outcome=${outcome}`),
  });

export async function balances(token: string): Promise<WalletDetail> {
  const answer = await ask<{ data: WalletDetail }>('GET payment/ext/consumer/balance/v1/', { token });
  return answer.data;
}
