// The cart, priced, and the order.
import type { CartSummary, CartValidationResponse, ReferralEarnings } from '../../src/core/records/cart.ts';
import type { ConfirmCheckout, PlacedOrderPart } from '../../src/core/records/order.ts';
import type { WeightRefundLine } from '../../src/core/records/wallet.ts';
import { type Answer, type Call, type Handlers, Refusal, signedIn } from '../api.ts';
import { dayText } from '../world/days.ts';
import { rechargeVerdict } from '../world/money/offers.ts';
import { type CartRequest, priceCart } from '../world/orders/carts.ts';
import { EARNINGS, type Problem, problemOf, quote } from '../world/orders/cartsProblems.ts';
import { savingTexts, summaryOf } from '../world/orders/cartsSummary.ts';
import { refused } from '../world/orders/coupons.ts';
import { type Order, orderTotal } from '../world/orders/order.ts';
import {
  comingValue,
  deliveryDay,
  orderOf,
  ordersOf,
  placeOrder,
  spendable,
} from '../world/orders/orders.ts';
import type { Customer } from '../world/people/customers.ts';
import { celebrate, earnedItems } from '../world/people/earnings.ts';
import { counted } from '../world/texts.ts';

/** The answer to a cart with a problem: most bring the cart as it would be now. */
function refusal({ bare, ...error }: Problem, cart: CartSummary): Refusal {
  // use_cart_resp and cart_response go together or not at all. A bare problem sends neither, so
  // the cart passed in is dropped, and the destructuring above keeps bare itself out of the error.
  const response: CartValidationResponse = bare ? {} : { use_cart_resp: true, cart_response: cart };
  return new Refusal(error, { ...response });
}

/**
 * Prices the cart once and hands that one result to the problem search, the quote and the summary,
 * so they all speak of the same figures. The customer may be missing here, unlike in order, which
 * goes through signedIn.
 */
function checkCart(call: Call): Answer {
  const { customer } = call;
  const request = call.body as CartRequest;
  const existing = comingValue(customer);
  const cart = priceCart(customer, request, { existing });
  const problem = problemOf(customer, request, cart, { existing });
  // Stands before every throw below, so a refused cart is quoted as well as an accepted one.
  quote(request, cart);
  // Earnings travel as a refusal too: the cart comes back with the pop-up's data added. Without a
  // customer there is nobody to list them for, and the plain refusal below answers instead.
  if (customer && problem?.code === EARNINGS) {
    celebrate(customer);
    throw refusal(problem, {
      ...summaryOf(customer, cart),
      referral_earnings_pop_up_data: earningsOf(customer),
    });
  }
  if (problem) throw refusal(problem, summaryOf(customer, cart));
  return { data: summaryOf(customer, cart) } satisfies CartValidationResponse;
}

function earningsOf(customer: Customer): ReferralEarnings {
  return {
    heading: 'Your neighbours have joined!',
    sub_heading: 'They signed up with your code',
    savings_text: 'Free with your order',
    clock_icon: 'clock.svg',
    savings_list: earnedItems(customer).map(
      ({ name, pack_qt, small_image_id, strike_through_price, referral_expiry_date }) => ({
        is_item: true,
        name,
        pack_qt,
        small_image_id,
        strike_through_price,
        referral_expiry_date,
        banner_image: 'earned_banner.webp',
      }),
    ),
  };
}

/**
 * Prices and checks the cart afresh with ordering set, so a problem that came up after the last
 * validation still stops the order. placeOrder is reached only when problemOf finds nothing.
 */
function order(call: Call): Answer {
  const customer = signedIn(call);
  const request = call.body as CartRequest;
  // A missing or null cart_id becomes an empty string and is refused before anything is priced.
  const cartId = String(request.cart_id ?? '');
  if (!cartId) throw new Refusal({ message: 'Please open your cart again to place your order.', code: 5016 });
  const existing = comingValue(customer);
  const cart = priceCart(customer, request, { ordering: true, existing });
  const problem = problemOf(customer, request, cart, { ordering: true, existing });
  if (problem) {
    quote(request, cart);
    // When the problem names a coupon, a refusal with the problem's own message replaces the
    // verdict from pricing. The throw below puts it after the spread, so it wins over a
    // coupon_response in the summary.
    const coupon_response = problem.coupon_code
      ? refused(problem.coupon_code, problem.message).response
      : cart.verdict.response;
    throw refusal(problem, { ...summaryOf(customer, cart), coupon_response });
  }
  // Counted before placeOrder: afterwards the new order would be among the customer's own, and no
  // order would be a first one.
  const isFirst = ordersOf(customer).length === 0;
  const placed = placeOrder(customer, cartId, cart);
  // With 50 from mealCard and 120 from cash, use_wallet_money is 170. The wallet_balance below is
  // read after placeOrder has run.
  const used = cart.mealCard + cart.cash;
  return {
    data: {
      t1_order: partOf(placed.find(({ nextDay }) => !nextDay)),
      t2_order: partOf(placed.find(({ nextDay }) => nextDay)),
      total_payable_amount: cart.total,
      to_pay_amount: cart.toPay,
      use_wallet_money: used,
      wallet_balance: spendable(customer),
      is_first_order: isFirst,
      is_merged_order: existing > 0,
      agent_id: customer.partner?.id ?? 0,
      zone_polygon_id: customer.partner?.zonePolygonId ?? 0,
      confirmation_header: 'Order confirmed',
      // The day stands below. "Tomorrow" would be wrong on a page that is left open overnight.
      delivery_header: placed.length > 1 ? 'Arriving in two deliveries' : 'Arriving on',
      total_saving_order_texts: savingTexts(cart.lines, cart.verdict.applied),
      playstore_redirect: false,
    },
  } satisfies ConfirmCheckout;
}

function partOf(placed: Order | undefined): Partial<PlacedOrderPart> {
  if (!placed) return {};
  const { id, lines, packaging, slotText, nextDay } = placed;
  // Packaging and delivery are set to 0 for items_total_amount so that it covers the lines alone;
  // packaging has its own field.
  return {
    order_id: id,
    order_id_text: 'Order ID: ',
    items_total_amount: orderTotal({ lines, packaging: 0, delivery: 0 }),
    packaging_charge: packaging,
    sku_count: counted(lines.length, 'item'),
    delivery_day_time: dayText(deliveryDay(placed)),
    slot_delivery_time: slotText,
    delivery_icon: nextDay ? 'rider_later.webp' : 'rider.webp',
  };
}

export const handlers: Handlers = {
  'POST spa/consumer/cart/validation/v6/': checkCart,
  'POST spa/consumer/order/place/v6/': order,

  /** The older summary; the app still knows it, and no screen asks for it. */
  'POST spa/consumer/carts/v2/': ({ customer, body }) => ({
    data: summaryOf(
      customer,
      priceCart(customer, { ...(body as CartRequest), packaging_charge: Number(body.pkg_charge) }),
    ),
  }),

  'POST spa/consumer/wallet/coupon/v2/': (call) => {
    signedIn(call);
    return { ...rechargeVerdict(call.body.coupon_code, call.body.amount) };
  },

  'POST spa/consumer/searched/products/v1/': ({ body }) => {
    if (!String(body.message ?? '').trim())
      throw new Refusal({ message: 'Please tell us what you are looking for.' });
    return { message: 'Thank you! We will try to stock it.' };
  },

  'GET spa/consumer/weight_refund/ledger/v1/': (call) => {
    const order = orderOf(signedIn(call), call.query.order_id);
    // A line without a shortfall gives an empty list, which flatMap drops: three lines with one
    // short make one entry. An order that is not found gives no entries rather than an error.
    const data = (order?.lines ?? []).flatMap(({ product, short }): WeightRefundLine[] =>
      short ? [{ desc: `${product.name}: ${short.text}`, amount: short.refund }] : [],
    );
    return { data };
  },
};
