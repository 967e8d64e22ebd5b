// What stands in the way of a cart or an order, and how the customer hears of it.
import { EXCEPTION } from '../../../src/core/records/cart.ts';
import { isMember } from '../members/membership.ts';
import { remembered } from '../memory.ts';
import { rupees } from '../money/rupees.ts';
import { addressIsComplete, type Customer } from '../people/customers.ts';
import { hasToCelebrate } from '../people/earnings.ts';
import { scenario } from '../scenario.ts';
import { deliverySlots, hoursFor } from '../shop/slots.ts';
import { money } from '../texts.ts';
import { type CartRequest, type PricedCart, pricesHaveChanged } from './carts.ts';
import { MINIMUM_ORDER } from './charges.ts';
import { itemsTotal } from './order.ts';
import { ordersOfCart } from './orders.ts';
import { preferencesMissing } from './preferences.ts';

/**
 * Finds the first obstacle between a priced cart and its order and words it for the customer.
 * Control runs through problemOf: closed shop, empty request, then the customer's place, the goods
 * and last the money, where the first stage that reports something ends the search. With
 * `ordering` set, checks are added that stay silent while the customer is still shopping. Two
 * remembered maps carry state between requests: which cart counts as ordered on another phone, and
 * the total last quoted for each cart. A rise of the total is noticed only if quote was called for
 * that cart before.
 */
export interface Problem {
  code: number;
  heading: string;
  message: string;
  coupon_code?: string;
  /** The answer brings no cart: there is none, or it is not worth showing. */
  bare?: boolean;
}

/** The code that brings the popup of referral earnings. */
export const EARNINGS = 5018;

/**
 * `more` is spread last, so it can add `bare` or a coupon code, and would also win over the three
 * fixed fields.
 */
const problem = (code: number, heading: string, message: string, more: Partial<Problem> = {}): Problem => ({
  code,
  heading,
  message,
  ...more,
});

/** The first thing that is wrong, most important first. `existing`: the value of an order that this one joins. */
export function problemOf(
  customer: Customer | undefined,
  request: CartRequest,
  cart: PricedCart,
  { ordering = false, existing = 0 } = {},
): Problem | undefined {
  if (scenario.now.ordersClosed) {
    return problem(
      EXCEPTION.DefaultException,
      'We are taking a short break',
      'We cannot take orders right now. Please try again in a few minutes.',
      { bare: true },
    );
  }
  // This looks at what was sent, not at the priced lines. A cart whose products have all sold out
  // gets past it and is left to the goods and money checks.
  if (!request.items?.length && !request.t2_items?.length) {
    return problem(
      EXCEPTION.EmptyCartException,
      'Your cart is empty',
      'Add something fresh to place an order.',
      {
        bare: true,
      },
    );
  }
  // Without a customer there is no place to check, so this stays undefined and the search goes on
  // with the goods.
  const placeProblem = customer && problemOfPlace(customer, request, ordering);
  // `??` runs a later stage only when the earlier one found nothing. That matters because the
  // goods stage can use up the one-time slot change: a problem with the address leaves it waiting
  // for a later request.
  return (
    placeProblem ??
    problemOfGoods(customer, request, cart, ordering) ??
    problemOfMoney(customer, cart, ordering, existing)
  );
}

/** Carts that were ordered on another phone: the first that such a customer brings. */
const elsewhere = remembered(() => new Map<number, string>());

/** Whether the cart with this id was ordered. */
export function wasOrdered(customer: Customer, cartId: unknown): boolean {
  return ordersOfCart(customer, cartId).length > 0 || elsewhere.now.get(customer.id) === cartId;
}

/** What each cart was last said to cost, by its id. */
const quoted = remembered(() => new Map<unknown, number>());

/** From now on the customer reckons with this total. */
export function quote({ cart_id }: CartRequest, { total }: PricedCart): void {
  // Overwrites any earlier quote. With 240 quoted, a later total of 265 counts as dearer, while
  // 240 or less does not. A cart without a quote is compared with its own total and so is never
  // dearer.
  quoted.now.set(cart_id, total);
}

/** Its reward money may be spent elsewhere meanwhile, or the order cancelled that it would have joined. */
const isDearer = ({ cart_id }: CartRequest, { total }: PricedCart): boolean =>
  total > (quoted.now.get(cart_id) ?? total);

function problemOfPlace(
  customer: Customer,
  { cart_id }: CartRequest,
  ordering: boolean,
): Problem | undefined {
  // Has to run before wasOrdered below, so that the very request that brings the first cart is
  // already refused. Once the customer has an entry it stays, and later carts with other ids can
  // be ordered.
  if (customer.orderedElsewhere && cart_id && !elsewhere.now.has(customer.id)) {
    elsewhere.now.set(customer.id, cart_id);
  }
  // The id is tested first because wasOrdered compares it with a map lookup. For a customer
  // without an entry that lookup gives undefined, which would equal a missing id.
  if (cart_id && wasOrdered(customer, cart_id)) {
    const message = 'You have already placed this order. You can see it in My orders.';
    return problem(EXCEPTION.OrderAlreadyPlacedExp, 'Already ordered', message, { bare: true });
  }
  // A missing address is reported at any time, a refused one only when the customer orders. The
  // message tells the two apart by whether there is an address at all.
  if (!customer.address || (ordering && customer.addressRefused)) {
    const message = customer.address
      ? 'We could not find this address. Please choose it again on the map.'
      : 'Please add your delivery address.';
    return problem(EXCEPTION.AddressExp, 'Check your address', message);
  }
  if (!customer.partner || customer.partnerLeft) {
    const message = 'We are looking for a delivery partner near you.';
    return problem(EXCEPTION.AgentUnavailableExp, 'No delivery partner', message);
  }
  // Not before the customer orders: saving the address goes on with the order by itself.
  if (ordering && !addressIsComplete(customer)) {
    const message = 'Please add your flat or house number.';
    return problem(EXCEPTION.IncompleteAddressExp, 'Complete your address', message);
  }
  // preferencesMissing decides whether to ask; preferencesDue only picks the code. The wording is
  // the same for both codes.
  if (preferencesMissing(customer, ordering)) {
    const code =
      customer.preferencesDue === 'beforeOrder'
        ? EXCEPTION.MultipleSlotException
        : EXCEPTION.DeliveryPreference;
    return problem(code, 'How should we deliver?', 'Please choose your delivery preferences.');
  }
  return undefined;
}

/**
 * Reads what priceCart noted in `changes` while it adjusted the lines, so the cart is already
 * corrected when the customer hears of it. Membership comes first, then coupon, quantities, stock,
 * and last the delivery day and prices.
 */
function problemOfGoods(
  customer: Customer | undefined,
  request: CartRequest,
  cart: PricedCart,
  ordering: boolean,
): Problem | undefined {
  const { changes, verdict } = cart;
  if (changes.notMember) {
    const message = 'We removed the free items from your cart. Renew your membership to get them again.';
    return problem(EXCEPTION.MembershipExpiredException, 'Your membership has ended', message);
  }
  // Part of the request may still be in the cart. With 300 grams left and two packs of 200 grams
  // wanted, one pack stays and the flag is set for the other.
  if (changes.overShare) {
    const message = 'You have used all your free items for today. You get more tomorrow.';
    return problem(EXCEPTION.MembershipItemLimitExceededException, "Today's free items are used up", message);
  }
  // A refused coupon marked needsMore is held back while the customer is still shopping, and
  // reported only with the order.
  if (verdict.response?.success === false && (ordering || !verdict.needsMore)) {
    const { title = '', message = '', coupon_code } = verdict.response.error ?? {};
    return problem(EXCEPTION.CouponExp, title, message, { coupon_code });
  }
  if (ordering && changes.tooMany.length > 0) {
    const message = `You can order up to ${listed(changes.tooMany)} at a time.`;
    return problem(EXCEPTION.MaxQuantExeededExp, 'Quantity limit reached', message);
  }
  // Unlike the limit on quantities above, this is also told before ordering, since few packs in
  // stock cut a line in either case.
  if (changes.limited.length > 0) {
    const message = `Only ${listed(changes.limited)} left. We have updated your cart.`;
    return problem(EXCEPTION.LimitedStockExp, 'Almost sold out', message);
  }
  // Before the order, summaryOf lists these products in the cart itself, so nothing is reported
  // here. If some are sold out and others moved, the message names only the sold-out ones.
  if (ordering && changes.soldOut.length + changes.moved.length > 0) {
    const gone = changes.soldOut.map(({ product }) => product.name).join(', ');
    const message = gone ? `${gone} just sold out.` : 'Some items will arrive a day later.';
    return problem(EXCEPTION.OutOfStockExp, 'Your cart has changed', message);
  }
  // Asked once and kept, because slotHasChanged clears its test flag: a second call could give
  // another answer.
  const newSlot = slotHasChanged(request);
  // Two different comparisons: the price sent with each product against the present one, and the
  // whole total against the last quote. The second also catches a rise that no single price shows,
  // such as less reward money.
  const newPrices = ordering && (pricesHaveChanged(request, cart) || isDearer(request, cart));
  const date = `tomorrow, ${hoursFor(customer)}`;
  // The combined case must come before the single ones, or the new day would hide the new prices.
  if (newSlot && newPrices) {
    const message = `Your order will now arrive ${date}. Please check the new total.`;
    return problem(EXCEPTION.SlotPriceChangeExp, 'New delivery day and prices', message);
  }
  if (newSlot) {
    return problem(EXCEPTION.SlotChangeExp, 'New delivery day', `Your order will now arrive ${date}.`);
  }
  if (newPrices) {
    const message = 'Some prices have changed since you filled your cart. Please check the new total.';
    return problem(EXCEPTION.PriceChangeExp, 'Prices have changed', message);
  }
  return undefined;
}

/**
 * Shows the packs as they stand after pricing, since stocked cuts the same line objects that it
 * has noted in `changes`. Five packs wanted of a product that is running out read as "2 × …" here.
 */
const listed = (lines: PricedCart['lines']) =>
  lines.map(({ packs, product }) => `${packs} × ${product.name}`).join(', ');

/** After midnight a cart from before belongs to a delivery that has left. A test can have it so once. */
function slotHasChanged({ slot_id }: CartRequest): boolean {
  // Read before it is deleted, so that just the first request to get this far sees it.
  const forced = scenario.now.slotChanged ?? false;
  delete scenario.now.slotChanged;
  // A cart sent without a slot never counts as changed. One with a slot must match the first slot
  // on offer; if none is offered, it counts as changed.
  return forced || (Boolean(slot_id) && slot_id !== deliverySlots()[0]?.id);
}

/**
 * While the customer is shopping, an order that is too small or not covered by the wallets is no
 * problem yet. Only the earned gift may be announced then, and being in the last stage it gives
 * way to every other problem.
 */
function problemOfMoney(
  customer: Customer | undefined,
  { lines, packaging, verdict, toPay }: PricedCart,
  ordering: boolean,
  existing: number,
): Problem | undefined {
  if (!ordering) {
    const heading = 'You have earned a gift';
    return hasToCelebrate(customer) ? problem(EARNINGS, heading, 'Your neighbours have joined.') : undefined;
  }
  // Packaging and the order being joined count towards the minimum, delivery does not. If the
  // minimum were 100, items of 60, packaging of 5 and an existing order of 20 would leave 15
  // missing.
  const missing = rupees(MINIMUM_ORDER - itemsTotal({ lines }) - packaging - existing);
  // Members may order below the minimum. The amount is rounded up, so 14.30 missing is shown as 15
  // and adding that much is enough.
  if (missing > 0 && !isMember(customer)) {
    const message = `Add items worth ${money(Math.ceil(missing))} more to place your order.`;
    return problem(EXCEPTION.MinOrderValueExp, `Minimum order ${money(MINIMUM_ORDER)}`, message, {
      bare: true,
    });
  }
  // The coupon was accepted and its discount is in the total; that it has run out shows only now.
  if (verdict.applied?.goneAtOrder) {
    const message = `${verdict.applied.code} has been fully claimed. Please try another coupon.`;
    return problem(EXCEPTION.CouponNotAvailableException, 'Coupon no longer available', message, {
      coupon_code: verdict.applied.code,
    });
  }
  // What meal card and cash wallet leave open: a total of 500 with 200 and 250 in them leaves 50.
  // Being the last check, it asks for money only when nothing else stops the order.
  if (toPay > 0) {
    const message = `Add ${money(toPay)} to your wallet to place your order.`;
    return problem(EXCEPTION.InsufficientBalanceExp, 'Low wallet balance', message);
  }
  return undefined;
}
