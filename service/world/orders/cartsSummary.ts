// A priced cart as the app draws it, with its bill.
import {
  BILL_DETAILS_ID,
  type BillRow,
  type CartPart,
  type CartSummary,
  type PricedItem,
  type RechargeOrderInfo,
  type TotalSavingTexts,
} from '../../../src/core/records/cart.ts';
import { dayText } from '../days.ts';
import { rupees, sumOf } from '../money/rupees.ts';
import type { Customer } from '../people/customers.ts';
import { hasToCelebrate, UNLOCKED_FROM } from '../people/earnings.ts';
import { scenario } from '../scenario.ts';
import { deliveriesAt, deliverySlots, hoursFor } from '../shop/slots.ts';
import { counted, money } from '../texts.ts';
import type { PricedCart, PricedLine } from './carts.ts';
import { DELIVERY_CHARGE, FREE_DELIVERY_FROM, MINIMUM_ORDER, PACKAGING } from './charges.ts';
import { itemsTotal, type OrderedLine, rewardUsed, savingsOf, totalSaving } from './order.ts';
import { preferenceData } from './preferences.ts';

/** The mark of a deal, on Home and in the cart. */
export const DEAL_ICON = 'deal_badge.webp';
/** The same in letters, for a single product and for what was ordered. */
export const DEAL_SIGN = 'flash-deal.webp';

/**
 * Lays out what priceCart has worked out and changes no line. The lines are split by delivery day
 * into two parts, while the bill, the savings and the recharge hint are taken from all of them
 * together. It also works without a customer; the delivery preferences are then left out.
 */
export function summaryOf(customer: Customer | undefined, cart: PricedCart): CartSummary {
  const { lines, changes, packaging, toPay, verdict, earned, grams } = cart;
  // nextDay is final by now: priceCart has already set it on lines whose stock for the first
  // delivery ran out. Each line therefore lands in just one of the two parts.
  const today = lines.filter(({ nextDay }) => !nextDay);
  const later = lines.filter(({ nextDay }) => nextDay);
  // The first delivery belongs to the lines of t1_cart, the second to those of t2_cart and to the
  // moved products.
  const [next, last] = deliveriesAt();
  const sold = counted(changes.soldOut.length, 'item');
  // Sold-out products are no longer among the lines, so they appear only in their own list and in
  // neither part nor bill. Moved ones appear twice: in their popup and, as ordinary lines, in
  // t2_cart. The button names what is still missing, or the whole total once the wallets cover it:
  // with a total of 300 and 80 to pay it shows 80, with nothing to pay 300.
  return {
    t1_cart: {
      ...partOf(today),
      delivery_timing: {
        icon_rider: 'rider.webp',
        delivery_text: `Tomorrow, ${dayText(next.day)}`,
        delivery_slot_preference_time: hoursFor(customer),
      },
    },
    t2_cart: {
      ...partOf(later),
      delivery_timing: { icon_rider: 'rider_later.webp', delivery_text: dayText(last.day) },
      active_items_delivery_text: `${counted(later.length, 'item')} will arrive on ${dayText(last.day)}`,
      t2_cart_clear_icon: 'remove.svg',
    },
    stock_out_items: changes.soldOut.map(itemOf),
    stock_out_items_count_text: sold,
    out_of_stock_header: 'Out of stock',
    out_of_stock_text: 'Removed from your cart',
    out_of_stock_popup_header: 'Just sold out',
    out_of_stock_popup_text: 'We removed these from your cart. You have not been charged for them.',
    t2_moved_items: changes.moved.map(itemOf),
    t2_moved_popup_delivery_text: `These will arrive on ${dayText(last.day)}`,
    t2_moved_popup_delivery_sub_text: "Tomorrow's stock is sold out, so we will deliver them a day later.",
    t2_moved_delivery_icon: 'rider_later.webp',
    remove_all_popup_header_text: 'Remove these items?',
    remove_all_popup_details_text: `All items for ${dayText(last.day)} will be removed from your cart.`,
    slots: deliverySlots(customer),
    coupon_response: verdict.response,
    packaging_handling: {
      text: 'Packaging: paper or cloth',
      data: PACKAGING.map((value) => ({ value, selected: value === packaging })),
    },
    billing_details: { text: 'Bill details', data: billRows(cart) },
    is_invoice_visible: false,
    ...rechargeHint(cart),
    total_saving_order_texts: savingTexts(cart.lines, verdict.applied),
    to_pay_amount: toPay,
    to_pay_text: `Place Order  ·  ${toPay > 0 ? `${money(toPay)} to pay` : money(cart.total)}`,
    active_t1_item_prod_ids: today.map(({ product }) => product.id),
    current_membership_quantity: grams,
    delivery_info: partnerAway(),
    message: scenario.now.confirmOrder,
    ...(customer && { delivery_prerefence_data: preferenceData(customer) }),
    referred_items: earned.items,
    referral_items_unlocked: earned.unlocked,
    referral_gift_header: 'You earned free items',
    referral_gift_unlock_text: `Free when your items add up to ${money(UNLOCKED_FROM)}`,
    clock_icon: 'clock.svg',
    show_referral_earnings_pop_up: hasToCelebrate(customer),
    show_flash_widget: true,
    weight_refund_text: 'If an item weighs less, we refund the difference to your wallet.',
  };
}

/**
 * Used for either delivery day, also with no lines. The count is of lines, not packs: three packs
 * of one product are one item. Free lines are counted too, but add nothing to the actual amount,
 * as their total is 0.
 */
function partOf(lines: PricedLine[]): CartPart {
  return {
    active_items: lines.map(itemOf),
    items_total_with_reward: itemsTotal({ lines }),
    items_actual_amount: sumOf(lines, ({ total }) => total),
    active_items_count_text: counted(lines.length, 'item'),
  };
}

/** The record as it was listed, with the line's own amounts. It goes by the number that it was sent with. */
function itemOf({ product, packs, total, reward, free, nextDay }: PricedLine): PricedItem {
  // Taken out so that the spread below can't pass it on; it is put back for deals alone.
  const { normal_product, ...plain } = product;
  // The record is spread first, so the line's own values win over fields of the same name, such as
  // is_t2_eligible for a product that was moved. A line of 120 with 15 of reward money gets a
  // reward_price of 105. A free line has 0 for both and shows its worth struck through instead:
  // two packs at 40 give 80. Sold-out lines come with a total of 0, because stocked drops them
  // before it reckons one.
  return {
    ...plain,
    // Only a deal stands for another product.
    ...(product.is_flash_deal && { normal_product, flashIcon: DEAL_ICON }),
    prod_id: product.id,
    quantity: packs,
    is_t2_eligible: nextDay,
    total_price: total,
    reward_amount: reward,
    reward_price: rupees(total - reward),
    ...(reward > 0 && { reward_icon: 'reward.webp', reward_color: '#E0B400', reward_bg_color: '#FFF8CC' }),
    ...(free && { strike_through_price: (product.strike_through_price ?? 0) * packs }),
  };
}

/**
 * The rows after the total show how it is paid. Total less meal card less cash wallet is what is
 * left to pay: 500 less 200 less 250 gives 50. Each of these three rows is left out when its
 * amount is 0.
 */
function billRows({
  lines,
  packaging,
  delivery,
  verdict,
  total,
  mealCard,
  cash,
  toPay,
}: PricedCart): BillRow[] {
  const id = BILL_DETAILS_ID;
  const reward = rewardUsed({ lines });
  const { applied } = verdict;
  // Rows that don't apply leave false in their place, which keeps the order of the others fixed.
  // The delivery row starts with the usual charge: when delivery is free that amount stays beside
  // the free mark, otherwise the charge of this cart replaces it.
  const rows: (BillRow | false | 0 | undefined)[] = [
    {
      id: id.item_total,
      heading: 'Item total',
      amount: money(itemsTotal({ lines })),
      sub_heading: reward > 0 ? `${money(reward)} paid with reward money` : '',
    },
    { id: id.packaging, heading: 'Packaging', amount: money(packaging) },
    {
      id: id.delivery,
      heading: 'Delivery',
      amount: money(DELIVERY_CHARGE),
      ...(delivery === 0
        ? { show_free_text: true }
        : { amount: money(delivery), sub_heading: `Free from ${money(FREE_DELIVERY_FROM)}` }),
      show_info_button: true,
      info_button_icon: 'info.svg',
      info_button_list: [
        { order_range: `Below ${money(FREE_DELIVERY_FROM)}`, delivery_charge: money(DELIVERY_CHARGE) },
        {
          order_range: `From ${money(FREE_DELIVERY_FROM)}`,
          delivery_charge: 'FREE',
          free_text_eligible: true,
        },
      ],
    },
    applied !== undefined &&
      applied.discount > 0 && {
        id: id.coupon,
        heading: `Coupon ${applied.code}`,
        amount: `−${money(applied.discount)}`,
      },
    { id: id.total_amt, heading: 'Total', amount: money(total) },
    mealCard > 0 && { id: id.sodexo, heading: 'Meal card', amount: `−${money(mealCard)}` },
    cash > 0 && { id: id.cash_wallet, heading: 'Cash wallet', amount: `−${money(cash)}` },
    toPay > 0 && { id: id.to_pay, heading: 'To pay', amount: money(toPay) },
  ];
  // Drops the places without a row. Testing for an object is enough, since null is not among the
  // possible entries.
  return rows.filter((row) => typeof row === 'object');
}

/** What was saved, or an empty record, which draws nothing. */
export function savingTexts(
  lines: OrderedLine[],
  coupon?: { code: string; discount: number; cashback: number },
): TotalSavingTexts {
  // The total and the list below it are worked out from the same lines and coupon, so a change to
  // what is passed to one has to be made for the other too. A total of 0 or less ends it here,
  // before any list is built.
  const total = totalSaving({ lines, coupon });
  if (total <= 0) return {};
  return {
    total_save_text: 'saved on this order',
    new_total_save_amount: money(total),
    total_save_amount: money(total),
    new_total_saving_icon: 'saving_banner.webp',
    dropdown: savingsOf({ lines, coupon }).map(({ text, amount, icon }) => ({
      text,
      amount: money(amount),
      icon,
    })),
  };
}

/**
 * More reward money would make this very cart cheaper; a recharge brings some. Not when the cart would then be too small
 * to be ordered, or for its coupon.
 */
function rechargeHint({ lines, packaging, verdict }: PricedCart): {
  /**
   * The texts come only together with a true flag; both ways out of the function keep to that.
   */
  show_reward_popup: boolean;
  recharge_order_info?: RechargeOrderInfo;
} {
  // The reward money this cart could take if there were enough of it. Three packs with a
  // difference of 5 and four with a difference of 2 make 23; products without a difference add
  // nothing.
  const most = sumOf(lines, ({ product, packs }) => (product.reward_price_diff ?? 0) * packs);
  // Rounded down to whole rupees, so the hint doesn't promise more than can be saved: of 23
  // possible with 10.50 already used, 12 are offered.
  const missing = Math.floor(most - rewardUsed({ lines }));
  // What the items would come to after that saving: 200 now and 12 more in reward money give 188.
  const value = itemsTotal({ lines }) - missing;
  // The minimum order is tested with packaging, as problemOfMoney does it, but the coupon's least
  // value without, because judge is given the items alone. With no coupon applied that bound is 0.
  if (missing <= 0 || value + packaging < MINIMUM_ORDER || value < (verdict.applied?.least ?? 0))
    return { show_reward_popup: false };
  return {
    show_reward_popup: true,
    recharge_order_info: {
      save_text: 'Save ',
      save_amount: money(missing),
      reward_text: ' more with reward money',
      recharge_text: 'Recharge now to get it instantly',
    },
  };
}

/** A test can send the partner on leave: the customer agrees to another day before ordering. */
function partnerAway(): CartSummary['delivery_info'] {
  // The flag is only read here, not cleared as slotChanged is, so each summary shows the notice
  // for as long as the scenario holds it.
  if (!scenario.now.partnerAway) return { show_delivery_date: false };
  // Skips the first delivery and takes the second, the same one that summaryOf names for t2_cart.
  const [, later] = deliveriesAt();
  return {
    show_delivery_date: true,
    delivery_date_title: 'Your delivery partner is on leave',
    delivery_date_msg: 'Your order will arrive a day later, on',
    date: dayText(later.day),
    day: 'Day after tomorrow',
  };
}
