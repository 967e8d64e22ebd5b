// Subscriptions: looking at a plan, starting, changing, pausing and ending it.
import type { ProductItem } from '../../src/core/records/product.ts';
import {
  type ActivatedSubscription,
  type ActivateSubscriptionBody,
  ValidationActionId as action,
  type PauseInfo,
  type PauseSubscriptionBody,
  type ProductSubscriptionInfo,
  type RechargeStrip,
  type SubscriptionAnswer,
  type SubscriptionConstants,
  type SubscriptionList,
  type SubscriptionModalData,
  type SubscriptionTypeRequest,
  Subscription as special,
} from '../../src/core/records/subscription.ts';
import { type Answer, type Call, type Handlers, Refusal, signedIn } from '../api.ts';
import { dayAfter, daysBetween, dayText, isoDay, slotOf, timeOfSlot } from '../world/days.ts';
import {
  changeHoliday,
  coming,
  earliest,
  extraPrice,
  isLate,
  isPacked,
  nextDelivery,
  type Plan,
  planned,
  type Subscribed,
  subscribe,
  subscriptionsOf,
  subscriptionTo,
  unsubscribe,
  usualStart,
  weekCost,
  withPlan,
} from '../world/members/subscriptions.ts';
import {
  BAGS_ARE_PACKED,
  consentKey,
  constants,
  entryOf,
  estimateOf,
  joinSheet,
  LATEST_START,
  packedSheet,
  packingCharge,
  packingOf,
  planFrom,
  previewOf,
  productView,
  startLater,
  subscribeBanners,
  typeText,
} from '../world/members/subscriptionsView.ts';
import { balance, move } from '../world/money/ledger.ts';
import { sumOf } from '../world/money/rupees.ts';
import { addressIsComplete, type Customer } from '../world/people/customers.ts';
import { productOf } from '../world/shop/catalogueOffers.ts';
import { deliveriesAt } from '../world/shop/slots.ts';
import { counted, money } from '../world/texts.ts';

const LONGEST_PAUSE = 30;

/** A refusal that the app shows as a sheet with buttons. */
function sheet(data: SubscriptionModalData): Refusal {
  return new Refusal({
    is_cancelable: true,
    buttons: [{ text: 'OK', subs_action_id: 0 }],
    message: '',
    ...data,
  });
}

function productAsked(id: unknown): ProductItem {
  const product = productOf(id);
  if (!product?.is_subscriptable)
    throw new Refusal({ message: 'You cannot subscribe to this product.', status_code: 404 });
  return product;
}

function subscriptionAsked(call: Call, id: unknown): Subscribed {
  const found = subscriptionsOf(signedIn(call)).find((one) => one.id === Number(id));
  if (!found) throw new Refusal({ message: 'This subscription has ended.', status_code: 404 });
  return found;
}

/** Asks first when tomorrow's delivery is packed already; whoever agrees pays for the packing. */
function consent(subscription: Subscribed, call: Call, button: number): void {
  if (!isPacked(subscription)) return;
  const cause = consentKey(subscription);
  if (call.body.response_hash_key !== cause) throw sheet(packedSheet(subscription, button));
  payPacking(signedIn(call), subscription.product, packingCharge(subscription), cause);
}

/** The same for a delivery that would have to join the packed ones. */
function consentToJoin(
  product: ProductItem,
  plan: Plan,
  call: Call,
  button: number = action.PARTIAL_CANCELLATION_AND_ACTIVATE,
  other = startLater(plan),
): void {
  const tomorrow = deliveriesAt()[0];
  const packs = planned(plan, tomorrow.day);
  if (!isLate() || packs === 0) return;
  const cause = `joins:${product.id}:${tomorrow.id}`;
  const charge = packingOf(packs, product);
  if (call.body.response_hash_key !== cause) throw sheet(joinSheet(charge, cause, button, other));
  payPacking(signedIn(call), product, charge, cause);
}

/**
 * The same for a plan that changes what is packed for tomorrow. Whoever agrees gives that delivery up, and the plan goes
 * on after it.
 */
function consentToChange(there: Subscribed, plan: Plan, call: Call): Plan {
  const { product, changed } = there;
  const tomorrow = deliveriesAt()[0];
  const packs = coming(withPlan(there, plan), tomorrow.day);
  if (!isLate() || packs === coming(there, tomorrow.day)) return plan;
  // It may have been given up before, and the answer was lost.
  const hasAgreed = call.body.response_hash_key === consentKey(there);
  if (!isPacked(there) && !hasAgreed) {
    consentToJoin(product, plan, call);
    return plan;
  }
  consent(there, call, action.PARTIAL_CANCELLATION_AND_ACTIVATE);
  changed.set(tomorrow.id, 0);
  return plan.from > tomorrow.day ? plan : { ...plan, from: usualStart(product, plan, there) };
}

function payPacking(customer: Customer, { name }: ProductItem, charge: number, cause: string): void {
  const amount = -Math.min(charge, balance(customer, 'cash'));
  if (amount < 0) move(customer, { wallet: 'cash', amount, remark: `Packing of ${name}`, cause });
}

function activate(call: Call): Answer {
  const customer = signedIn(call);
  const body = call.body as Partial<ActivateSubscriptionBody>;
  const product = productAsked(body.prod_id);
  if (!customer.partner)
    throw sheet({ title: 'Not available yet', message: "We don't deliver to your address yet." });
  if (!addressIsComplete(customer)) {
    throw sheet({ message: 'Please add your flat or house number.', show_address_popup: true });
  }
  const there = subscriptionTo(customer, product.id);
  const plan = planFrom(customer, product, { ...body, start_date: body.next_order_date });
  const first = earliest(product, there);
  const isChosen = plan.from !== usualStart(product, plan, there);
  if (isChosen && (plan.from < first || daysBetween(Date.now(), plan.from) > LATEST_START)) {
    throw sheet({
      title: 'Choose another day',
      message: `Your first delivery can be between ${dayText(first)} and ${dayText(dayAfter(Date.now(), LATEST_START))}.`,
      buttons: [{ text: 'Choose a day', subs_action_id: action.KEEP_CALENDER_OPEN }],
    });
  }
  if (plan.type === special.CUSTOMID && plan.days.length === 0) {
    throw sheet({ title: 'Choose your days', message: 'Choose at least one day of the week.' });
  }
  const { to_pay = 0 } = estimateOf(customer, product, plan, there);
  if (to_pay > 0) {
    throw sheet({ title: 'Low wallet balance', message: `Add ${money(to_pay)} to cover the first week.` });
  }
  if (!there) consentToJoin(product, plan, call);
  const agreed = there ? consentToChange(there, plan, call) : plan;
  subscribe(customer, product, agreed);
  return {
    title: there ? 'Subscription updated' : 'Subscribed',
    body: `Next delivery on <strong>${dayText(agreed.from)}</strong>`,
    product_info: {
      small_image_id: product.small_image_id,
      name: product.name,
      starting_from: dayText(agreed.from),
      quantity_text: 'Quantity',
      quantity: plan.type === special.CUSTOMID ? 'Different for each day' : counted(plan.quantity, 'pack'),
      plan_type: typeText(plan.type),
    },
    show_pref: true,
  } satisfies ActivatedSubscription;
}

function pause(call: Call): Answer {
  const body = call.body as Partial<PauseSubscriptionBody>;
  const subscription = subscriptionAsked(call, body.subs_item_id);
  const from = timeOfSlot(body.holiday_start_slot);
  const to = timeOfSlot(body.holiday_end_slot);
  const tomorrow = deliveriesAt()[0].day;
  // One that has begun can still be made longer or shorter.
  const mayStart = from >= tomorrow || from === subscription.holiday?.from;
  if (!(mayStart && to >= from && to >= tomorrow) || daysBetween(from, to) >= LONGEST_PAUSE) {
    throw sheet({
      title: 'Choose other days',
      message: `You can pause from tomorrow on, for up to ${LONGEST_PAUSE} days.`,
    });
  }
  if (from <= tomorrow) {
    const again = body.is_quick_selection
      ? action.PARTIAL_CANCELLATION_AND_PAUSE
      : action.PARTIAL_CANCELLATION_OR_PAUSE;
    consent(subscription, call, again);
  }
  if (body.is_quick_selection) {
    subscription.changed.set(slotOf(from), 0);
    return {
      title: 'Skipped',
      body: `No delivery on <strong>${dayText(from)}</strong>`,
    } satisfies SubscriptionAnswer;
  }
  changeHoliday(subscription, { from, to });
  return {
    title: 'Paused',
    body: `No deliveries from <strong>${dayText(from)}</strong> to <strong>${dayText(to)}</strong>`,
  } satisfies SubscriptionAnswer;
}

export const handlers: Handlers = {
  'GET kelvosubscription/constant/info/v1/': () =>
    ({ constant_info: constants }) satisfies SubscriptionConstants,

  'GET kelvosubscription/product/info/v1/': (call) => {
    const customer = signedIn(call);
    const product = productAsked(call.query.prod_id);
    return {
      product_info: productView(product),
      tnc_details: {
        tnc_text: 'Good to know',
        tnc_list: [
          'You pay for each delivery from your wallet when it is packed.',
          'Skip a day, pause or end it anytime.',
          'The price stays the same for a month.',
        ],
      },
      show_address_popup: Boolean(customer.partner) && !addressIsComplete(customer),
      unservicable: !customer.partner,
      ...(!customer.partner && {
        message: {
          headerText: 'Not available yet',
          text: "We don't deliver to your address yet.",
          btnText: 'Go back',
        },
      }),
      ...subscribeBanners(product),
    } satisfies ProductSubscriptionInfo;
  },

  'POST kelvosubscription/type/info/new/v1/': (call) => {
    const customer = signedIn(call);
    const product = productAsked(call.body.prod_id);
    return { ...previewOf(customer, product, call.body as Partial<SubscriptionTypeRequest>) };
  },

  'POST kelvosubscription/activate/new/v1/': activate,

  'GET kelvosubscription/mysubscriptions/list/v1/': (call) => {
    const customer = signedIn(call);
    return {
      wallet_balance: balance(customer, 'cash'),
      card_info: subscriptionsOf(customer).map(entryOf),
      top_subs_img: 'subscriptions_top.webp',
    } satisfies SubscriptionList;
  },

  'GET kelvosubscription/insufficient_balance/strip/v1/': (call) => {
    const customer = signedIn(call);
    const cost = sumOf(subscriptionsOf(customer), weekCost);
    const missing = Math.ceil(cost - balance(customer, 'cash'));
    return {
      recharge_info: {
        show_recharge_banner: missing > 0,
        recharge_txt: `Add ${money(missing)} to cover the coming week`,
        recharge_btn_txt: 'Recharge',
        to_pay: Math.max(0, missing),
      },
    } satisfies RechargeStrip;
  },

  'POST kelvosubscription/update/quant/v1/': (call) => {
    const customer = signedIn(call);
    const subscription = subscriptionAsked(call, call.body.item_id);
    const { product, changed } = subscription;
    const wallet = balance(customer, 'cash');
    const day = timeOfSlot(call.body.n_slot_id);
    const packs = Math.floor(Number(call.body.quantity));
    if (!(packs >= 1 && packs <= (product.max_quant_limit ?? 10)) || day !== nextDelivery(subscription)) {
      throw sheet({ title: 'Please try again', message: 'Choose the packs for your next delivery again.' });
    }
    const before = coming(subscription, day);
    if (packs !== before && isLate() && day === deliveriesAt()[0].day) {
      throw sheet({
        title: BAGS_ARE_PACKED,
        message: 'After midnight you can choose the packs for the next delivery.',
      });
    }
    const more = (packs - before) * extraPrice(subscription);
    if (more > wallet) {
      throw sheet({ title: 'Low wallet balance', message: `Add ${money(more - wallet)} first.` });
    }
    changed.set(slotOf(day), packs);
    return {
      title: 'Updated',
      body: `<strong>${counted(packs, 'pack')}</strong> on ${dayText(day)}`,
    } satisfies SubscriptionAnswer;
  },

  'GET kelvosubscription/pause/v1/': (call) => {
    const { holiday } = subscriptionAsked(call, call.query.subs_item_id);
    const tomorrow = deliveriesAt()[0].day;
    return {
      buttons: [{ text: 'Back' }, { text: 'Pause' }],
      ...(holiday && {
        start_slot: slotOf(holiday.from),
        end_slot: slotOf(holiday.to),
        holiday_paused_str: `Paused from ${dayText(holiday.from)} to ${dayText(holiday.to)}`,
      }),
      range_message: `You can pause for up to ${LONGEST_PAUSE} days`,
      curr_date: isoDay(tomorrow),
      min_date: slotOf(tomorrow),
      max_date: slotOf(dayAfter(tomorrow, 90)),
      max_range: LONGEST_PAUSE,
    } satisfies PauseInfo;
  },

  'POST kelvosubscription/pause/v1/': pause,

  'POST kelvosubscription/resume/v1/': (call) => {
    const subscription = subscriptionAsked(call, call.body.subs_item_id);
    const { product, changed } = subscription;
    if (!addressIsComplete(signedIn(call))) {
      throw sheet({ message: 'Please add your flat or house number.', show_address_popup: true });
    }
    if (call.body.is_quick_selection) {
      const next = nextDelivery(subscription);
      if (next === deliveriesAt()[0].day && coming(subscription, next) === 0) {
        const other = { text: 'Not tomorrow', subs_action_id: 0 };
        consentToJoin(product, subscription, call, action.QUICK_RESUME_API, other);
      }
      if (next) changed.delete(slotOf(next));
    } else changeHoliday(subscription);
    return {
      title: 'Resumed',
      body: `Next delivery on <strong>${dayText(usualStart(product, subscription, subscription))}</strong>`,
    } satisfies SubscriptionAnswer;
  },

  'POST kelvosubscription/delete/v1/': (call) => {
    const subscription = subscriptionAsked(call, call.body.subs_item_id);
    // The button that both pages with "End it" act on.
    consent(subscription, call, action.DELETE_SUBSCRIPTION_API);
    unsubscribe(signedIn(call), subscription);
    return {
      title: 'Subscription ended',
      body: `We will no longer deliver ${subscription.product.name} automatically.`,
    } satisfies SubscriptionAnswer;
  },
};
