// What the Cart sends: the lines, and all that decides about their price.
import { type CartLines, lineKey } from '@/core/cart';
import type { AppliedCoupon, CartSnapshot, CartValidationRequest, CheckoutItem } from '@/core/records/cart';
import type { ProductItem } from '@/core/records/product';
import { type RootState, selectAccessToken, selectCart, selectCartId, selectCartLines } from '@/store';
import type { CartVisit, Wish } from './CartVisit';

type Knowledge = Pick<CartVisit, 'store' | 'state'>;

/** The lines as the customer wants them by now. */
export const wantedLines = ({ store, state }: Knowledge): CartLines =>
  state.now.wish.cartItems ?? selectCartLines(store.getState());

/** The coupon on the bill, which is the one that the order carries. Before there is a bill: that of the last visit. */
export function appliedCoupon({ store, state }: Knowledge): AppliedCoupon | undefined {
  const { apiData } = state.now;
  const verdict = apiData ? apiData.coupon_response : store.getState().checkoutReducer.coupon;
  return verdict?.success ? verdict.data : undefined;
}

/** All lines, by product id, and the same ones by the day on which they come. */
export function getCheckoutItemsNew(cartItems: CartLines) {
  const checkoutItems: CheckoutItem[] = [];
  const firstDayCartItems: CheckoutItem[] = [];
  const secondDayCartItems: CheckoutItem[] = [];
  for (const { item, qty } of Object.values(cartItems)) {
    const prod_id = Number.parseInt(lineKey(item), 10);
    if (Number.isNaN(prod_id)) continue;
    const product = item.normal_product ?? item;
    const line = checkoutItem(prod_id, item, product, qty);
    checkoutItems.push(line);
    (product.is_t2_eligible ? secondDayCartItems : firstDayCartItems).push(line);
  }
  return { checkoutItems, firstDayCartItems, secondDayCartItems };
}

/** A deal has a price of its own, and is the regular product in all else. */
function checkoutItem(
  prod_id: number,
  item: ProductItem,
  product: ProductItem,
  quantity: number,
): CheckoutItem {
  return {
    pack_qt: product.pack_qt,
    subcat: product.subcat,
    name: product.name,
    price: item.price,
    prod_id,
    max_price: product.max_price || 0,
    quantity,
    moq: 1,
    have_deal: false,
    is_referral_item: item.is_referral_item,
    is_membership_item: Boolean(product.is_membership_item),
    in_gram_value: product.in_gram_value,
    max_avail_quant: product.max_avail_quant,
  };
}

export function validationRequest(visit: Knowledge, wish: Wish): CartValidationRequest {
  const { packagingCharge = 0, referralRemovedItem } = wish;
  const body = bodyOf(visit, wantedLines(visit));
  const removed = referralRemovedItem?.length ? referralRemovedItem : body.referral_removed_items;
  return {
    ...body,
    coupon_code: wish.couponCode ?? ownCode(appliedCoupon(visit)),
    packaging_charge: packagingCharge === 0 ? body.packaging_charge : packagingCharge,
    referral_removed_items: wish.canClearReferralRemovedItem ? [] : removed,
    ...(wish.clearT2Cart && { remove_all: true }),
  };
}

/** A coupon that the service has put in by itself is never sent back to it. */
const ownCode = (coupon?: AppliedCoupon) => (coupon?.referral_coupon_auto_applied ? '' : coupon?.coupon);

export const orderRequest = (visit: Knowledge): CartValidationRequest =>
  bodyOf(visit, selectCartLines(visit.store.getState()));

function bodyOf(visit: Knowledge, cartItems: CartLines): CartValidationRequest {
  const now = visit.store.getState();
  const { packagingCharge, stockOutReferralItems } = visit.state.now;
  const { firstDayCartItems, secondDayCartItems } = getCheckoutItemsNew(cartItems);
  return {
    items: firstDayCartItems,
    t2_items: secondDayCartItems,
    accessToken: selectAccessToken(now) ?? null,
    slot_id: slotId(now),
    coupon_code: appliedCoupon(visit)?.coupon ?? '',
    cart_id: selectCartId(now),
    packaging_charge: packagingCharge ?? 0,
    show_referral_earnings_pop_up: now.localReducer.canShowCartReferralPopup,
    referral_removed_items: selectCart(now).referralRemovedItem ?? [],
    referral_coupon_removed: now.localReducer.referralCouponRemoved,
    referral_items_stock_out_prod_ids: stockOutReferralItems,
  };
}

function slotId({ appReducer: { slots } }: RootState): number | null | undefined {
  return slots === null ? null : slots[0]?.id;
}

export function snapshot(visit: Knowledge, cart_id: string): CartSnapshot {
  const now = visit.store.getState();
  return {
    items: getCheckoutItemsNew(selectCartLines(now)).checkoutItems,
    slot_id: slotId(now),
    cart_id,
    coupon_code: appliedCoupon(visit)?.coupon,
  };
}
