// Orders as the history and their own page show them.
import { packItems } from '../../../src/core/cart/packItems.ts';
import type { ConsumerAddress } from '../../../src/core/records/address.ts';
import {
  type OrderComboProduct,
  type OrderConsumerInfo,
  type OrderDetailSection,
  type OrderIssues,
  type OrderLine,
  type OrderSummary,
  type OrderTicket,
  type OrderTimeline,
  type RatingChoice,
  WIDGET_ID,
} from '../../../src/core/records/order.ts';
import type { ProductItem } from '../../../src/core/records/product.ts';
import { DAY, dateText, dayText, nearDayText, onDayText, timeText } from '../days.ts';
import { canReportItems, refundOf, type Ticket, ticketFor } from '../help/tickets.ts';
import { subscriptionTo } from '../members/subscriptions.ts';
import { rupees } from '../money/rupees.ts';
import type { Customer } from '../people/customers.ts';
import { plainProductOf } from '../shop/catalogue.ts';
import { counted, money } from '../texts.ts';
import { DEAL_SIGN, savingTexts } from './cartsSummary.ts';
import { type Order, type OrderedLine, type OrderStage, orderTotal, stageOf } from './order.ts';
import { billOf } from './ordersBill.ts';

/** An order can be complained about for so long after it came; for a while longer its card says that it's over. */
const COMPLAINT_DAYS = 7;
/**
 * Counted from arrival like the limit above, so an order that came 10 days ago still shows its
 * issue entry on the card, while `takesComplaints` already answers false.
 */
const REMINDER_DAYS = 14;
/** Addresses were kept in another form before. */
const OLD_FORMAT_DAYS = 60;

/**
 * Typed as a full record over `OrderStage`, so a new stage doesn't compile until it has its words
 * and colours here. `sign` goes out as the status in `consumerInfo`; the card leaves it aside.
 * Both stages before delivery share one sign, which is why `in_transit` is sent separately.
 */
const stages: Record<OrderStage, { text: string; ground: string; colour: string; sign: string }> = {
  pending: { text: 'Order placed', ground: '#FFF4DC', colour: '#9A6200', sign: 'P' },
  onTheWay: { text: 'On the way', ground: '#E3F0FF', colour: '#1F5FB0', sign: 'P' },
  delivered: { text: 'Delivered', ground: '#E4F5E9', colour: '#1D7A43', sign: 'D' },
  cancelled: { text: 'Cancelled', ground: '#FCE8E6', colour: '#B3261E', sign: 'C' },
};

/** What is free, or came too light, has no faces. */
const isRated = ({ lines }: Order): boolean =>
  lines.every(({ rating, free, short }) => rating || free || short);

/**
 * A fraction, not whole days, and negative while the arrival still lies ahead. A bare "less than"
 * test is therefore true for orders that haven't come yet, so callers check for the delivered
 * stage as well.
 */
const daysSince = (order: Order): number => (Date.now() - order.arrivesAt) / DAY;

/**
 * The limit itself is already too late: 6.9 days after arrival gives true, exactly 7 gives false.
 */
const takesComplaints = (order: Order): boolean =>
  stageOf(order) === 'delivered' && daysSince(order) < COMPLAINT_DAYS;

/**
 * Built from the constant, so the words on the card and in the issue section change together with
 * the rule that `takesComplaints` applies.
 */
const complaintText = `Issues can be raised within ${COMPLAINT_DAYS} days of delivery`;

/**
 * Everything that depends on progress follows from one stage. The two rights to complain are
 * decided apart: `canReportItems` answers for single products, `takesComplaints` for the order as
 * a whole.
 */
export function cardOf(order: Order): OrderSummary {
  const { id, lines, nextDay, placedAt, arrivesAt, code, slotText } = order;
  const stage = stageOf(order);
  const { text, ground, colour } = stages[stage];
  // The delivery code goes out only in these two stages; after delivery or cancellation the card
  // carries an empty one.
  const coming = stage === 'pending' || stage === 'onTheWay';
  const shown = Math.min(lines.length, 4);
  return {
    id,
    status_text: text,
    status_text_bg_color: ground,
    status_text_color: colour,
    arrow_next_icon: 'arrow_next.svg',
    total_amount: orderTotal(order),
    order_time: `${dateText(placedAt)}, ${timeText(placedAt)}`,
    item_images: lines.map(({ product }) => ({ small_image_id: product.small_image_id ?? '' })),
    show_image_count: shown,
    remaining_item_images: lines.length - shown,
    show_delivery_date: coming,
    delivery_icon: nextDay ? 'rider_later.webp' : 'rider.webp',
    delivery_date: `${nearDayText(arrivesAt)}, ${slotText}`,
    delivery_code_text: 'Code ',
    delivery_code: coming ? code : '',
    is_t2_order: nextDay,
    show_items_rated: stage === 'delivered' ? 1 : 0,
    items_rated: isRated(order) ? 1 : 0,
    rate_item_icon: 'rate.svg',
    is_issue_visible: stage === 'delivered' && daysSince(order) < REMINDER_DAYS,
    can_raise_issue: canReportItems(order),
    can_raise_order_issue: takesComplaints(order),
    raise_issue_icon: 'issue.svg',
    complaint_icon: 'info.svg',
    complaint_text: complaintText,
  };
}

/**
 * Puts the page together from the builders below, in the order in which the sections are sent.
 * Lines are converted once and then divided, so a product that weighed less appears in its own
 * section and not again among the others.
 */
export function sectionsOf(customer: Customer, order: Order): OrderDetailSection[] {
  const lines = order.lines.map((line) => lineOf(customer, order, line));
  const short = lines.filter(({ is_shortfall }) => is_shortfall);
  // `lineOf` leaves `is_shortfall` out of normal lines altogether, so the test has to accept
  // undefined and not just false. The item count in the heading comes from this list: 5 lines with
  // 2 short ones are announced as 3.
  const whole = lines.filter(({ is_shortfall }) => !is_shortfall);
  // A section that doesn't apply leaves `false` in its place, which keeps the order readable here;
  // the filter at the end takes these out. The products section is sent even if every line was
  // short, with an empty list.
  const sections: (OrderDetailSection | false)[] = [
    { section_id: WIDGET_ID.consumer_info, section_data: consumerInfo(customer, order) },
    { section_id: WIDGET_ID.timeline, section_data: timeline(order) },
    stageOf(order) === 'delivered' && {
      section_id: WIDGET_ID.issue_type_section,
      section_data: issuesOf(customer, order),
    },
    short.length > 0 && {
      section_id: WIDGET_ID.shortfall_section,
      section_data: { item_details_header: 'Weighed less than ordered', prod_data: short },
    },
    {
      section_id: WIDGET_ID.products_data_section,
      section_data: {
        item_details_header: counted(whole.length, 'item'),
        prod_data: whole,
        coupon_code: order.coupon?.code ?? '',
      },
    },
    {
      section_id: WIDGET_ID.total_savings_section,
      section_data: savingTexts(order.lines, order.coupon),
    },
    { section_id: WIDGET_ID.bill_details, section_data: billOf(customer, order) },
  ];
  return sections.filter((section) => section !== false);
}

function consumerInfo(customer: Customer, order: Order): OrderConsumerInfo {
  const { id, arrivesAt, slotText, code } = order;
  const stage = stageOf(order);
  const { text, colour, sign } = stages[stage];
  const coming = stage === 'pending' || stage === 'onTheWay';
  // For a cancelled order this yields the delivered wording too, so `delivery_time_message` must
  // go on checking for that stage before it uses the value.
  const when = coming
    ? `Arriving <strong>${onDayText(arrivesAt)}, ${slotText}</strong>`
    : `Delivered on <strong>${dayText(arrivesAt)}</strong>`;
  // Unlike on the card, the code's fields are missing altogether once nothing is coming, because
  // spreading `false` adds no keys.
  return {
    status: sign,
    in_transit: stage === 'onTheWay',
    status_text: text,
    status_text_clr: colour,
    ...(coming && { delivery_code: code, delivery_code_text: 'Share this code with our partner' }),
    delivery_partner_image: 'partner.webp',
    order_id: id,
    delivery_time_message: stage === 'cancelled' ? 'This order was cancelled and refunded in full.' : when,
    consumer_name: customer.name,
    consumer_address: addressOf(order),
  };
}

function addressOf({ address, placedAt }: Order): ConsumerAddress | undefined {
  // Age counts from placing the order, not from its arrival. Younger orders pass their address on
  // unchanged, and an order without one gives undefined at any age.
  if (!address || Date.now() - placedAt < OLD_FORMAT_DAYS * DAY) return address;
  const { flat_no, block, society_name, description, locality } = address;
  // Empty parts are dropped before joining: flat "12", no block and society "Green Park" become
  // "12, Green Park", without a stray comma. An empty `google_address` also falls back to the
  // description, since `||` is used there.
  return {
    is_old_format: true,
    flat_no,
    block,
    address: [flat_no, block, society_name].filter(Boolean).join(', '),
    google_locality: locality ?? '',
    google_address: address.google_address || description,
  };
}

function timeline(order: Order): OrderTimeline {
  const { placedAt, leavesAt, arrivesAt, cancelledAt } = order;
  const stage = stageOf(order);
  const at = (time: number) => `${dayText(time)}, ${timeText(time)}`;
  const placed = { text: `Order placed · ${at(placedAt)}`, is_marked: true };
  // Has to return before the flags below: `left` is true for every stage but pending, so a
  // cancelled order would otherwise be shown as packed and on its way.
  if (cancelledAt)
    return { time_line: [placed, { text: `Cancelled · ${at(cancelledAt)}`, is_marked: true }] };
  // The two flags drive all steps. Pending animates the packing step; on the way marks packing and
  // animates the ride; delivered marks everything and animates nothing.
  const left = stage !== 'pending';
  const arrived = stage === 'delivered';
  return {
    time_line: [
      placed,
      {
        text: left ? 'Harvested and packed' : 'Harvesting and packing',
        is_marked: left,
        show_lottie: !left,
        type: 'items',
        details: basketsOf(order),
      },
      {
        text: left ? `On the way · ${at(leavesAt)}` : 'On the way',
        is_marked: left,
        show_lottie: left && !arrived,
      },
      {
        text: arrived ? `Delivered · ${at(arrivesAt)}` : `Arriving ${onDayText(arrivesAt)}`,
        is_marked: arrived,
      },
    ],
  };
}

/** While a large order is being packed, part of it is still in the field. */
function basketsOf(order: Order) {
  const items = order.lines.map(({ product }) => ({ image: product.small_image_id }));
  // Five lines stay in one basket even while pending. Six are split into 2 and 4, and come
  // together again as soon as the order has left.
  if (stageOf(order) !== 'pending' || items.length < 6) return [{ text: 'In your basket', items }];
  return [
    { text: 'In your basket', items: items.slice(0, 2) },
    { text: 'Harvested tonight', items: items.slice(2) },
  ];
}

/**
 * A ticket about products and one about the whole order are looked up separately, and each blocks
 * only a second one of its own kind.
 */
function issuesOf(customer: Customer, order: Order): OrderIssues {
  const item = ticketFor(customer, order, 'item');
  const whole = ticketFor(customer, order, 'order');
  // With both tickets present, the one about the whole order decides the status shown.
  const last = whole ?? item;
  const open = takesComplaints(order);
  // Wider than `open`: on day 10 the order issue can still be chosen, while `dlvry_deadline` is
  // false and the text names the limit of 7 days.
  const wasOpen = stageOf(order) === 'delivered' && daysSince(order) < REMINDER_DAYS;
  return {
    id: order.id,
    ticket_header: 'Something wrong with this order?',
    complaint_text: last
      ? 'See what has become of it.'
      : open
        ? 'Tell us, and we will make it right.'
        : complaintText,
    can_raise_issue: !item && canReportItems(order),
    // For a while the way is still there, and says that it's too late.
    can_raise_order_issue: !whole && wasOpen,
    dlvry_deadline: open,
    item_ticket: item && answerTo(item),
    order_ticket: whole && answerTo(whole),
    item_ticket_header: item ? 'Your issue with a product' : 'Issue with a product',
    order_ticket_header: whole ? 'Your issue with the order' : 'Issue with the order',
    existing_complaint_text: whole ? 'We are already looking into this order.' : `${complaintText}.`,
    ...(last && {
      ticket_details: {
        ticket_issue_exists: true,
        status_text: last.resolved
          ? { msg: 'Resolved', txt_color: '#1D7A43' }
          : { msg: 'In progress', txt_color: '#9A6200' },
      },
    }),
    ticket_issue_details: [
      ...(whole ? [{ issue_type: 'order' as const }] : []),
      ...(item ? [{ issue_type: 'item' as const }] : []),
    ],
  };
}

/**
 * An empty object means that a ticket exists but has no answer to show, either because it is
 * unresolved or because it has neither refund nor note. Without a ticket the caller never gets
 * here.
 */
function answerTo(ticket: Ticket): OrderTicket {
  const { resolved, note } = ticket;
  const refund = refundOf(ticket);
  // Money comes before words: a refund above zero replaces the note, even when there is one.
  const msg = refund > 0 ? `<strong>${money(refund)}</strong> refunded to your wallet` : note;
  return resolved && msg
    ? { details: { issue_exist: true, msg, bg_color: '#E4F5E9', txt_color: '#1D7A43' } }
    : {};
}

/**
 * The ids are the values stored as a line's `rating`; `lineOf` finds the chosen face by them, so
 * renumbering would detach ratings already given.
 */
const faces: RatingChoice[] = [
  { id: 1, value: 'Not good', bg_color: '#FCE8E6', txt_color: '#B3261E' },
  { id: 2, value: 'Okay', bg_color: '#FFF4DC', txt_color: '#9A6200' },
  { id: 3, value: 'Loved it', bg_color: '#E4F5E9', txt_color: '#1D7A43' },
];

/**
 * Optional traits are spread in only when they apply, so their keys are otherwise absent. A line
 * also counts as subscribed when the customer has a subscription to the product now, even if it
 * wasn't ordered through one.
 */
function lineOf(
  customer: Customer,
  order: Order,
  { product, packs, total, reward, free, subscribed, short, rating }: OrderedLine,
): OrderLine {
  // Reward money is taken off the line: a total of 100 with 20 in reward is charged as 80, with
  // 100 struck through. A rated line sends just its chosen face, an unrated one all three to
  // choose from.
  return {
    prod_id: product.id,
    prod_name: product.name,
    small_image_id: product.small_image_id,
    fresh_img: product.fresh_icon,
    safe_img: product.safe_icon,
    ...(free === 'referral' && { referral_free_item: true, referral_img: 'referral_badge.webp' }),
    ...(free === 'membership' && { membership_product: true, membership_renewal_image: '../member.webp' }),
    ...(product.is_flash_deal && { deal_icon: DEAL_SIGN }),
    ...((subscribed || subscriptionTo(customer, product.id)) && {
      is_subscribed: true,
      subscription_img: 'subscription_badge.webp',
    }),
    ...(product.is_combo && { is_combo: true, combo_prods: partsOf(product, packs) }),
    tracebility_text: product.tracebility_text,
    source: product.prod_source,
    price_pack_qt: free ? '' : `${money(product.price)} for ${product.pack_qt}`,
    unit: 'Quantity',
    pack_qt: `${packs} × ${product.pack_qt}`,
    total: rupees(total - reward),
    ...(reward > 0 && {
      striked_price: total,
      net_reward_price: rupees(total - reward),
      reward_wallet_bg_colour: '#FFE600',
      reward_wallet_icon: 'reward.webp',
    }),
    ...(short && {
      is_shortfall: true,
      shortfall_text: short.text,
      final_refund_msg: `<strong>${money(short.refund)}</strong> refunded to your wallet`,
    }),
    is_rating_visible: stageOf(order) === 'delivered' && !free,
    rating_text: rating ? faces.filter(({ id }) => id === rating) : faces,
  };
}

function partsOf(pack: ProductItem, packs: number): OrderComboProduct[] {
  // Each part is priced for all packs ordered: 30 in a pack, ordered twice, gives 60, and a part
  // without a price counts as 0. The icons come from the catalogue and stay undefined if the
  // product isn't found there.
  return packItems(pack).map(({ prod_id, prod_name = '', small_image_id, pack_qt, price = 0 }) => ({
    prod_name,
    small_image_id,
    fresh_img: plainProductOf(prod_id)?.fresh_icon,
    safe_img: plainProductOf(prod_id)?.safe_icon,
    unit: 'Quantity',
    pack_qt,
    total: price * packs,
  }));
}
