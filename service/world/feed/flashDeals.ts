// Today's flash deals, with the rules for this customer.
import type { FlashDealWidget } from '../../../src/core/records/feed.ts';
import { dayAfter } from '../days.ts';
import { DEAL_ICON } from '../orders/cartsSummary.ts';
import { ordersOf } from '../orders/orders.ts';
import type { Customer } from '../people/customers.ts';
import { scenario } from '../scenario.ts';
import { deals } from '../shop/catalogueOffers.ts';

/** Deals for each customer and day. */
const LIMIT = 2;

/**
 * Counts order lines with a deal, not pieces. Cancelled orders don't count, and an order placed
 * exactly at midnight in India belongs to the new day.
 */
function hadToday(customer: Customer, now: number): number {
  const today = ordersOf(customer).filter(
    ({ placedAt, cancelledAt }) => !cancelledAt && placedAt >= dayAfter(now),
  );
  return today.flatMap(({ lines }) => lines).filter(({ product }) => product.is_flash_deal).length;
}

/** None when there are no deals. */
export function flashDeals(customer: Customer | undefined, now = Date.now()): FlashDealWidget[] {
  const items = deals(now);
  // Leaving here also guarantees the first item, whose `end_time` is read below.
  if (items.length === 0) return [];
  // A test can have the clock run out while Home is open.
  const current_epoch = scenario.now.deals === 'ended' ? items[0]!.end_time : Math.floor(now / 1000);
  // One deal line today leaves 1, two leave 0. At 0 or below the widget is marked as exhausted and
  // `flash_deal_limit` shows the full 2 again, not 0. A guest has no orders to count and keeps 2.
  const left = LIMIT - (customer ? hadToday(customer, now) : 0);
  return [
    {
      widget_type: 'deal_wd',
      title: 'Flash deals',
      data: {
        items,
        info: {
          current_epoch,
          small_icon: DEAL_ICON,
          flash_deal_limit: left > 0 ? left : LIMIT,
          deal_limit_apply: true,
          deal_limit_exhaust: left <= 0 || scenario.now.deals === 'exhausted',
          deal_over_heading_new: 'You have used your deals for today',
          deal_over_text_new: 'New deals open at midnight. You can still buy this at the usual price.',
          flash_deal_value: 'You have used your deals for today. New deals open at midnight.',
          flash_deal_value_new: '<strong>Flash deals</strong>, till midnight',
          flash_deal_bg_color_1: '#F4E1FF',
          flash_deal_bg_color_2: '#FFFFFF',
          show_timer: true,
          timer_txt_new: 'left',
        },
      },
    },
  ];
}
