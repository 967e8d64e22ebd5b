// The order history, and the way from one of its cards to that order.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { fetchOrderHistory } from '@/core/api/orders';
import { navigate } from '@/core/navigation';
import { type OrderHistoryPage, type OrderSummary, WIDGET_ID } from '@/core/records/order';
import { createNewest } from '@/core/state/newest';
import { createPages } from '@/core/state/pages';

const AWAY_MS = 500;

export type OrdersVisit = ReturnType<typeof createOrdersVisit>;

export function createOrdersVisit(accessToken: string | undefined) {
  const pages = createPages(
    async (page) => {
      const answer = await fetchOrderHistory({ accessToken, page });
      if (page === 1 && answer.success) {
        reportPreference('order_listing_page_open', answer);
      }
      return { ...answer, items: answer.orders, hasNext: answer.has_next };
    },
    ({ id }) => id,
  );
  const renewals = createNewest();
  let leaving: ReturnType<typeof setTimeout>;

  /** The second page follows at once: whoever looks for an older order scrolls right away. */
  async function reload(): Promise<void> {
    await pages.reload();
    await pages.more();
  }

  return {
    ...pages,
    reload,
    /** Begins anew: an order may have been cancelled or rated on its page, and the partner moves on meanwhile. */
    open(): Promise<void> {
      clearTimeout(leaving);
      pages.clear();
      return reload();
    },
    /** What has changed meanwhile is at the top. Whoever reads further down stays there. */
    async refresh(): Promise<void> {
      if (pages.state.now.items.length === 0) return reload();
      const answer = await renewals.of(fetchOrderHistory({ accessToken, page: 1 }));
      if (!answer?.success) return;
      const { orders = [] } = answer;
      const older = pages.state.now.items.filter(({ id }) => orders.every((order) => order.id !== id));
      pages.state.set({ items: [...orders, ...older] });
    },
    /** Later than the tap that leads away, which has enough to draw. */
    leave(): void {
      renewals.drop();
      leaving = setTimeout(pages.clear, AWAY_MS);
    },
    reportEdit(): void {
      reportPreference('Update_delivery_preference_click', pages.state.now.last);
    },
    /** `index`: the card's place in the list. */
    openOrder(order: OrderSummary, index: number, part: keyof typeof parts): void {
      const { event, goTo } = parts[part];
      reportEvent(event, {
        order_id: order.id,
        order_status: order.status_text,
        order_amount: order.total_amount,
        order_date: order.order_time,
        card_number: index + 1,
        timestamp: longDate(),
      });
      navigate('Order Details', { selectedOrderId: order.id, goTo });
    },
  };
}

/** What can be tapped on a card, and where in the order it leads. */
const parts = {
  card: { event: 'Order_card_click', goTo: undefined },
  rating: { event: 'Rate_item_click', goTo: WIDGET_ID.products_data_section },
  issue: { event: 'Raise_issue_click', goTo: WIDGET_ID.issue_type_section },
} as const;

function reportPreference(eventName: string, page?: OrderHistoryPage): void {
  reportEvent(eventName, {
    timestamp: longDate().trim(),
    current_delivery_preference: page?.preference_data?.heading,
  });
}

/** "Fri Jan 01 2027 17:41:42 ", as these reports have always had it. */
const longDate = () => String(new Date()).split('GMT')[0];
