// Subscriptions in the words of their screens.
import type { ProductItem } from '../../../src/core/records/product.ts';
import {
  ValidationActionId as action,
  type DayQuantities,
  type EstimatedPriceInfo,
  type ProductSubscriptionInfo,
  type SubscriptionConstantInfo,
  type SubscriptionDay,
  type SubscriptionEntry,
  type SubscriptionModalButton,
  type SubscriptionModalData,
  type SubscriptionProduct,
  type SubscriptionTypeInfo,
  type SubscriptionTypeRequest,
  Subscription as special,
} from '../../../src/core/records/subscription.ts';
import { daysBetween, dayText, slotOf, timeOfSlot, weekFrom } from '../days.ts';
import { balance } from '../money/ledger.ts';
import { sumOf } from '../money/rupees.ts';
import type { Customer } from '../people/customers.ts';
import { deliveriesAt } from '../shop/slots.ts';
import { counted, money } from '../texts.ts';
import {
  coming,
  earliest,
  extraPrice,
  isPacked,
  nextDelivery,
  type Plan,
  packPrice,
  planned,
  planTypes,
  type Subscribed,
  subscriptionTo,
  usualStart,
  WEEKLY,
  weekDays,
} from './subscriptions.ts';

/** A subscription may start so many days from now. */
export const LATEST_START = 30;

/**
 * An id that planTypes doesn't have gives an empty text, so the screens get a string in either
 * case.
 */
export const typeText = (id: number): string => planTypes.find((type) => type.id === id)?.name ?? '';

/**
 * Turns day numbers into names, 1 into 'Monday'. Plans without days of their own give an empty
 * list, but the two headings come along all the same.
 */
const dayQuantities = (days: SubscriptionDay[]): DayQuantities => ({
  days_list: days.map(({ day, quantity }) => ({
    week_text: weekDays.find(({ id }) => id === day)?.day_name ?? '',
    quantity,
  })),
  constant_info: { delivery_text: 'Delivery on', quantity_text: 'Packs' },
});

/**
 * A custom plan's own `quantity` is ignored, since the packs lie in its days: 1 on Monday, 2 on
 * Thursday and 1 on Saturday make 4 a week. The other types name the packs of one delivery.
 */
function quantityText({ type, quantity, days }: Plan): string {
  if (type !== special.CUSTOMID) return counted(quantity, 'pack');
  const packs = sumOf(days, (day) => day.quantity);
  return `${counted(packs, 'pack')} a week`;
}

/**
 * The price for subscribers is written over the product's own field, so that it is there even when
 * the product has none: packPrice then falls back to the usual price.
 */
export const productView = (product: ProductItem, monthly = false): SubscriptionProduct => ({
  ...product,
  prod_name: product.name,
  subscribed_price: packPrice(product),
  monthly_pack: monthly,
});

/** What stands above a product that is subscribed to: a large picture, two smaller ones, or nothing. */
export function subscribeBanners({ subcat }: ProductItem): Partial<ProductSubscriptionInfo> {
  // Dairy needs just its one picture, and Breakfast goes on to the large one with its strip. Any
  // other category gives an empty object, not undefined.
  if (subcat === 'Dairy') return { new_subs_banner_image: 'subscribe_banner.webp' };
  if (subcat !== 'Breakfast') return {};
  return {
    big_banner_image: 'subscriptions_top.webp',
    subs_type_banner_details: {
      banner_image: 'subscribe_strip.webp',
      normal_banner_text: 'Breakfast is ready',
      bold_banner_text: 'Every morning',
    },
  };
}

/**
 * The texts for a date depend on each other: `next` is found first, then whether it lies behind a
 * holiday, then whether it is skipped. Only a delivery that is none of these, and of a plan that
 * has started, offers the quick change of packs.
 */
export function entryOf(subscription: Subscribed): SubscriptionEntry {
  const { id, product, type, days, holiday, from, monthly } = subscription;
  // nextDelivery passes over holidays but not over skipped days, so `next` may be a day on which
  // nothing comes. It finds nothing for a custom plan without days, for example; then the plan's
  // start has to serve as the date.
  const next = nextDelivery(subscription) ?? from;
  // Unlike nextDelivery, coming() respects the changes made for single days. A plan of 2 packs
  // gives 0 here when that day was skipped, and 3 when it was raised to 3.
  const packs = coming(subscription, next);
  const tomorrow = deliveriesAt()[0].day;
  // A holiday that lies ahead leaves the deliveries before it.
  const away = holiday !== undefined && next >= holiday.from;
  // Since `next` is never found within the holiday, `away` means that it comes after it. With a
  // pause from the 10th to the 16th, a delivery on the 9th still counts as the next one, but one
  // on the 17th leaves the word to the pause, and no skipped day is named.
  const skipped = !away && packs === 0;
  // A plan that begins tomorrow counts as running already; only a later start is announced with
  // 'Starts on'.
  const starts = from > tomorrow;
  return {
    id,
    subscription_info: {
      subs_item_id: id,
      subscription_type_data: { subscription_type_text: typeText(type) },
      quantity_text: quantityText(subscription),
      i_btn_text: dayQuantities(type === special.CUSTOMID ? days : []),
      next_order_date_str: starts ? `Starts on <strong>${dayText(next)}</strong>` : '',
      holiday_paused_str: holiday
        ? `Paused from <strong>${dayText(holiday.from)}</strong> to <strong>${dayText(holiday.to)}</strong>`
        : '',
      quick_paused_str: skipped ? `No delivery on <strong>${dayText(next)}</strong>` : '',
      show_quick_selection: !away && !skipped && !starts,
      quick_selection_text: `${isPacked(subscription) ? 'Packed for' : 'Next delivery on'} <strong>${dayText(next)}</strong>`,
      next_order_quantity: packs,
      current_order_date: slotOf(next),
    },
    product_info: productView(product, monthly),
  };
}

/** What the customer wants, completed: missing parts come from the running subscription, else from good sense. */
export function planFrom(
  customer: Customer,
  product: ProductItem,
  request: Partial<SubscriptionTypeRequest>,
): Plan {
  const there = subscriptionTo(customer, product.id);
  // The type must be one of planTypes, and as a number, for the ids are compared strictly.
  // Otherwise the running subscription's type stays, and without one it is daily.
  const type = planTypes.find(({ id }) => id === request.subscription_type)?.id ?? there?.type ?? 1;
  // Days are only taken over from a running plan of the same type; one of another type has none
  // that would fit.
  const same = there?.type === type ? there : undefined;
  const asked = Array.isArray(request.days) ? request.days : [];
  // Days outside 1 to 7 are dropped, and each that stays has at least one pack: day '3' with
  // quantity 0 becomes day 3 with 1. A day that is named twice stays twice, and planned() adds
  // both up.
  const days = asked
    .map(({ day, quantity }) => ({
      day: Number(day),
      quantity: packsIn(quantity) || 1,
    }))
    .filter(({ day }) => weekDays.some(({ id }) => id === day));
  // A quantity of 0 or nonsense falls back to the running one, whatever its type, and then to 1.
  // Days are stricter: when the request names a type, an empty list stays empty, so that
  // estimateOf can ask for days. Only a request without a type and without days keeps those that
  // run.
  const plan = {
    type,
    quantity: packsIn(request.quantity) || there?.quantity || 1,
    days:
      type !== special.CUSTOMID
        ? []
        : days.length > 0 || request.subscription_type
          ? days
          : (same?.days ?? []),
  };
  // A custom plan starts on the first of its own days.
  const chosen = type !== special.CUSTOMID && timeOfSlot(request.start_date);
  // The type, quantity and days must be settled before this, because usualStart tries them day by
  // day. A custom plan with only Thursday, when Tuesday is the earliest day, starts on Thursday.
  return { ...plan, from: chosen || usualStart(product, plan, there) };
}

/** 0 for what is no number of packs. */
const packsIn = (quantity: unknown): number => Math.max(0, Math.floor(Number(quantity)) || 0);

/** The plan worked out: when it comes, what it costs, and what the wallet lacks for its first week. */
export function previewOf(
  customer: Customer,
  product: ProductItem,
  request: Partial<SubscriptionTypeRequest>,
): SubscriptionTypeInfo {
  // Undefined for a product without a subscription. This decides below between a new plan and a
  // change: the id, the price, the text of the button and the next date depend on it.
  const there = subscriptionTo(customer, product.id);
  // All the figures below come from this completed plan, not from the raw request, so the preview
  // shows what the defaults have filled in.
  const plan = planFrom(customer, product, request);
  // The first day on which the product can come at all, whether or not the plan has a delivery
  // then. It is also the lowest date that the calendar allows.
  const first = earliest(product, there);
  // Choosing the earliest day anyway is no choice worth a title: the text about the first delivery
  // appears only when the start differs from it.
  const chosen = Boolean(request.start_date) && plan.from !== first;
  // The card above the choices shows what runs until they are saved.
  const running = there ?? plan;
  // Three dates are easily mixed up: `start_date` is the start of this plan, `db_date` the start
  // it would have if no day were chosen, and `calender_date` the earliest day possible. The next
  // delivery of a running subscription is found with usualStart, which passes over skipped days,
  // whereas entryOf names them.
  return {
    subscription_types: planTypes,
    subscription_type: plan.type,
    quantity: plan.quantity,
    days: plan.days,
    start_date: slotOf(plan.from),
    db_date: slotOf(usualStart(product, plan, there)),
    calender_date: slotOf(first),
    current_date: slotOf(Date.now()),
    min_sel_date: slotOf(first),
    // The calendar marks so many days in a row, or every other one.
    selected_days: plan.type === WEEKLY ? 1 : 7,
    max_start_days: LATEST_START,
    max_start_error_message: `Please start within ${LATEST_START} days`,
    subs_item_id: there?.id ?? 0,
    estimated_price_info: estimateOf(customer, product, plan, there),
    send_clevertap_event: Boolean(product.is_t2_eligible),
    reason: product.is_t2_eligible ? 'It comes from farther away' : '',
    title: chosen ? `First delivery on ${dayText(plan.from)}` : '',
    body: chosen ? `Your subscription starts in ${daysBetween(Date.now(), plan.from)} days.` : '',
    quantity_text: quantityText(running),
    subscription_type_text: typeText(running.type),
    i_btn_text: dayQuantities(running.days),
    next_order_date_str: `Next delivery on <strong>${dayText(there ? usualStart(product, there, there) : plan.from)}</strong>`,
  };
}

export function estimateOf(
  customer: Customer,
  product: ProductItem,
  plan: Plan,
  there?: Subscribed,
): EstimatedPriceInfo {
  // Counts by the plan alone: skipped days, changed days and holidays within that week are left
  // out of account. Both plans are measured over the same seven days, from the new plan's start,
  // or their difference would mean nothing.
  const firstWeek = (some: Plan) => sumOf(weekFrom(plan.from), (day) => planned(some, day));
  const packs = firstWeek(plan);
  // Whoever has bought a month at once pays the usual price for further packs, others the
  // subscriber's price.
  const price = there ? extraPrice(there) : packPrice(product);
  // Packs of a month that is paid already are taken off. Going from 1 to 2 packs a day there costs
  // 14 - 7 = 7 packs; going down costs 0, never less.
  const cost = Math.max(0, packs - (there?.monthly ? firstWeek(there) : 0)) * price;
  const wallet = balance(customer, 'cash');
  // Rounded up to whole rupees, so that the wallet is surely full enough: a cost of 182 with
  // 100.50 in it asks for 82, not 81.50. It is 0 when the wallet covers the week.
  const missing = Math.max(0, Math.ceil(cost - wallet));
  // Without any pack in the week the button asks for days, before cost or wallet are looked at. A
  // cost of 0 alone wouldn't tell, since a month that is paid has that too.
  return {
    to_pay: missing,
    estimated_text: 'First week',
    estimated_amount: money(cost),
    weekly_estimation_info: [
      { text: 'Packs in the first week', amount: String(packs) },
      { text: 'Price of a pack', amount: money(price) },
    ],
    wallet_info: [
      { text: 'Wallet balance', amount: money(wallet) },
      { text: 'To add', amount: money(missing) },
    ],
    activate_button_txt:
      packs === 0 ? 'Choose your days' : activateText(there ? 'Save changes' : 'Subscribe', cost, missing),
  };
}

/**
 * Missing money comes first, as the plan can't be paid without it. A week that costs nothing more
 * shows the bare words of the button.
 */
function activateText(button: string, cost: number, missing: number): string {
  if (missing > 0) return `Add ${money(missing)} and ${button.toLowerCase()}`;
  return cost > 0 ? `${button}  ·  ${money(cost)} a week` : button;
}

/** The word that the customer gives for a delivery that is packed already. */
export const consentKey = ({ id }: Subscribed): string => `packed:${id}:${deliveriesAt()[0].id}`;

/**
 * Counts the packs due at the next delivery, whatever the hour. Whether they are in the bags yet
 * is for isPacked to say.
 */
const packedTomorrow = (subscription: Subscribed): number => coming(subscription, deliveriesAt()[0].day);

/** What it costs to open a packed bag once more. */
export const packingOf = (packs: number, product: ProductItem): number =>
  Math.round((packs * packPrice(product)) / 10);

/**
 * Follows from tomorrow's packs, so it has to be worked out before these are skipped or changed;
 * afterwards it would be 0 or another sum.
 */
export const packingCharge = (subscription: Subscribed): number =>
  packingOf(packedTomorrow(subscription), subscription.product);

/** The question whether tomorrow's packed delivery may be taken back; `button` goes on with it. */
export function packedSheet(subscription: Subscribed, button: number): SubscriptionModalData {
  // With 2 packs at 30 rupees the value is 60, the charge a tenth of it, 6, and 54 stay in the
  // wallet. The charge is rounded to whole rupees: 48 gives 5.
  const value = packedTomorrow(subscription) * packPrice(subscription.product);
  const charge = packingCharge(subscription);
  // Only the button that goes on carries the consent key. The key is made of the subscription's id
  // and the coming delivery's, so it is another one for each subscription and changes when the
  // next delivery does.
  return {
    title: "Tomorrow's delivery is packed",
    message: 'You can still cancel it for a small charge.',
    is_cancelable: true,
    preview_data: {
      disclaimer_text: 'Refund details',
      amount_paid_text: "Tomorrow's delivery",
      amount_paid: money(value),
      order_charges_text: 'Packing charge',
      order_charges: money(charge),
      applied_text: '',
      refund_amount_text: 'Stays in your wallet',
      refund_amount: money(value - charge),
      reward_refund_text: '',
    },
    buttons: [
      { text: 'Keep it', subs_action_id: 0 },
      { text: 'Continue', subs_action_id: button, response_hash_key: consentKey(subscription) },
    ],
  };
}

export const BAGS_ARE_PACKED = "Tomorrow's bags are packed";

/** The question whether a delivery shall join tomorrow's packed ones; `button` goes on with it, `other` without it. */
export const joinSheet = (
  charge: number,
  response_hash_key: string,
  button: number,
  other: SubscriptionModalButton,
): SubscriptionModalData => ({
  title: BAGS_ARE_PACKED,
  message: `We can still add yours for <strong>${money(charge)}</strong>.`,
  is_cancelable: true,
  buttons: [other, { text: `Add for ${money(charge)}`, subs_action_id: button, response_hash_key }],
});

/** A plan with days of its own has no calendar for its start: there other days of the week have to be chosen. */
export const startLater = ({ type }: Plan): SubscriptionModalButton =>
  type === special.CUSTOMID
    ? { text: 'Other days', subs_action_id: 0 }
    : { text: 'Another day', subs_action_id: action.KEEP_CALENDER_OPEN };

/**
 * One object serves both places in `constants` where packs are changed, so an edit here shows in
 * both.
 */
const noPacks: SubscriptionModalData = {
  title: 'No packs?',
  message: 'You can pause for a while, or end your subscription.',
  is_cancelable: true,
  buttons: [
    { text: 'End it', subs_action_id: action.DELETE_SUBSCRIPTION_API },
    { text: 'Pause', subs_action_id: action.MARK_HOLIDAY_SCREEN },
  ],
};

/**
 * The keys don't always say what the words do: `pause_text` reads 'Skip', while the holiday's keys
 * read 'Pause'. `week_days` is the same list that planFrom checks days against, so the ids that
 * the app is offered are those that are accepted.
 */
export const constants: SubscriptionConstantInfo = {
  create_subs_header: 'Subscribe',
  modify_subs_header: 'Edit subscription',
  show_banner_modify: false,
  product_desc_head_modify: 'Your subscription',
  update_plan_details: 'Edit plan',
  modify_plan_type_text: 'How often?',
  modify_quantity_text: 'Packs',
  create_subs_start_date_text: 'First delivery',
  modify_start_date_text: 'Next delivery',
  blue_calender_icon: 'calendar_blue.svg',
  week_days: weekDays,
  zero_quant_txt: 'At least one pack for each day',
  create_subs_api_constants: {
    error: {
      title: 'At least one pack',
      message: 'A subscription needs at least one pack for each delivery.',
      is_cancelable: true,
      buttons: [{ text: 'OK', subs_action_id: 0 }],
    },
  },
  update_quant_api_constants: { error: noPacks },
  calender_start_date_text: 'Choose the next delivery',
  calender_start_date_text_create: 'Choose the first delivery',
  calender_btn_cancel_text: 'Cancel',
  calender_btn_confirm_text: 'OK',

  plan_type_text: 'Plan:',
  quantity_text: 'Quantity:',
  info_icon: '../info.svg',
  custom_plan_text: 'Your week',
  listing_header: 'My subscriptions',
  no_subscription_text: 'No subscriptions yet',
  subscription_head: 'Your subscriptions',
  pause_text: 'Skip',
  pause_icon: 'pause.svg',
  update_quantity_text: 'Packs',
  resume_text: 'Resume',
  resume_icon: 'resume.svg',
  modify_text: 'Edit',
  modify_icon: 'modify.svg',
  delete_text: 'End',
  delete_icon: 'delete.svg',
  mark_holiday_text: 'Pause',
  edit_holiday_text: 'Edit pause',
  mark_holiday_icon: 'holiday.svg',
  update_quant_listing_api_constants: { error: noPacks },
  delete_api_constants: {
    error: {
      title: 'End this subscription?',
      message: 'You can also pause it while you are away.',
      is_cancelable: true,
      buttons: [
        { text: 'End it', subs_action_id: action.DELETE_SUBSCRIPTION_API },
        { text: 'Pause', subs_action_id: action.HOLIDAY_SUBSCRIPTION_SCREEN },
      ],
    },
  },

  pause_subc_header: 'Pause subscription',
  start_date_text: 'Pause from',
  end_date_text: 'Pause until',
  pause_date_text: 'No deliveries on these days',
  from_date_text: 'From',
  to_date_text: 'To',
  gray_calender_icon: 'calendar_grey.svg',
  holiday_input_date_text: 'Pick a day',

  activate_subs_header: 'Subscribed',
  activate_success_text: 'Your subscription has started',
  activate_starting_from_text: 'First delivery',
  activate_plan_type_text: 'Plan',
  activate_subsc_address_head: 'Delivery address',
  activate_btn_text_1: 'Continue shopping',
  activate_btn_text_2: 'My subscriptions',
};
