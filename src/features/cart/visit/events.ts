// What is reported of a visit: to CleverTap through `reportEvent`, to Firebase and Branch directly.
import { type EventData, LATER_MS, reportEvent } from '@/core/analytics/AnalyticsEvent';
import { branchEvent, fireBaseEvent } from '@/core/analytics/services';
import type { AnswerError } from '@/core/records/answer';
import type { AppliedCoupon } from '@/core/records/cart';
import type { PlacedOrder } from '@/core/records/order';
import { getDateWithHoursAndMin } from '@/core/time';
import { createCartId } from '@/features/product';
import {
  type RootState,
  selectCart,
  selectCartId,
  selectCartLines,
  selectConsumerId,
  selectSlot,
} from '@/store';
import type { CartVisit } from './CartVisit';
import { getCheckoutItemsNew } from './requests';

/** They also leave when the Cart has closed meanwhile. */
const later = (send: () => void) => setTimeout(send, LATER_MS);

/** Each time the Cart comes to the front. */
export function reportReview({ store }: CartVisit): void {
  const now = store.getState();
  const { walletDetail } = now.appReducer;
  const { checkoutItems, secondDayCartItems } = getCheckoutItemsNew(selectCartLines(now));
  reportEvent('order-review-page', {
    orderValue: text(selectCart(now).cartValue),
    itemCount: text(checkoutItems.length),
    walletBalance: text(walletDetail?.balance),
    sodexoBalance: text(walletDetail?.sodexo_balance),
    ...(secondDayCartItems.length > 0 && { D2_item: true }),
  });
}

export function firebaseCheckoutEvent({ store }: CartVisit, event: string): void {
  const cart_id = createCartId(store);
  const now = store.getState();
  const { cartItems, cartValue = 0 } = selectCart(now);
  const data = {
    cart_id,
    slot_index: selectSlot(now)?.id,
    cart_size: Object.keys(cartItems ?? {}).length,
    cart_amount: cartValue,
    consumer_id: selectConsumerId(now) ?? '',
    shop_name: now.appReducer.agentDetail?.agent_info?.shop_name ?? '',
    cart_product_ids: cartItems ? JSON.stringify(Object.keys(cartItems)) : '',
  };
  later(() => fireBaseEvent({ event, data }));
}

/** `now`: with the cart that was ordered. */
export function checkoutEvent(now: RootState, order: PlacedOrder): void {
  const { t1_order, t2_order, total_payable_amount, is_first_order, is_merged_order } = order;
  const lines = Object.values(selectCartLines(now));
  const data: EventData = {
    paymentStatus: 'Success',
    t1OrderId: t1_order?.order_id ? text(t1_order.order_id) : 0,
    t2OrderId: t2_order?.order_id ? text(t2_order.order_id) : 0,
    itemsTotal: text((t1_order?.items_total_amount ?? 0) + (t2_order?.items_total_amount ?? 0)),
    netPayable: text(total_payable_amount),
    toPay: order.to_pay_amount ? text(order.to_pay_amount) : 0,
    pkgPrice: text(t1_order?.packaging_charge || t2_order?.packaging_charge),
    isFirstOrder: is_first_order,
    consumerId: text(now.appReducer.userTokenResult?.user_context?.consumer_id),
    timeStamp: getDateWithHoursAndMin(),
    partnerCode: text(order.agent_id),
    usedWalletMoney: text(order.use_wallet_money),
    walletBalance: text(order.wallet_balance),
    skuName: lines.map(({ item, qty }) => `${item.name}(${qty}), `).join(''),
    polygonId: text(order.zone_polygon_id),
    af_revenue: text(total_payable_amount),
    af_currency: 'INR',
  };
  reportEvent('order_successful', data);

  const purchase = is_first_order ? 'af_first_purchase' : 'PURCHASE';
  later(() => branchEvent(purchase, { ...data, isFirstOrder: String(is_first_order ?? false) }));
  const sale = {
    transaction_id: selectCartId(now) ?? 'cartIdNotFound',
    value: Number(total_payable_amount),
    currency: 'INR',
  };
  later(() => fireBaseEvent({ event: 'purchase', data: sale }));
  if (is_merged_order) later(() => fireBaseEvent({ event: 'order_merged', data: {} }));
}

const text = (value: number | undefined) => String(value || 0);

export function reportCouponSuccess({ discount, coupon }: AppliedCoupon): void {
  reportCoupon({ status: 'Success', couponAmount: discount ?? 0, couponCode: coupon });
}

export function reportCouponFailure({ coupon_code, message }: AnswerError): void {
  reportCoupon({ status: 'Failure', couponAmount: '', couponCode: coupon_code, couponMsg: message });
}

function reportCoupon(data: EventData): void {
  reportEvent('apply-coupon', { pageSource: 'Order review', type: 'Order', ...data });
}
