// One visit to an order's page: what the customer sees of the order, and the steps that can be taken there.
import { showError } from '@/components/overlays/showError';
import { type EventData, reportEvent, reportToFirebase } from '@/core/analytics/AnalyticsEvent';
import { fetchHelpCenterEligibility } from '@/core/api/helpCentre';
import { navigate, type ScreenProps } from '@/core/navigation';
import type { CaseEligibility } from '@/core/records/help';
import {
  type BillEntry,
  type OrderDetailSection,
  type SubscribedBillEntry,
  WIDGET_ID,
} from '@/core/records/order';
import { createNewest } from '@/core/state/newest';
import { watched } from '@/core/state/watched';
import { nextHelpStep } from '@/features/helpcentre';
import { openAddress } from '@/platform/opener';
import { ActionCreators, answerTo, type Store, selectAccessToken } from '@/store';
import { sendRating } from '../sendRating';

interface OrderState {
  /** Null until they are there. */
  sections: OrderDetailSection[] | null;
  /** Why they aren't, if the service said so. */
  failed: { message?: string } | null;
  /** By product. */
  ratings: Record<number, LineRating>;
  asksToCancel: boolean;
  /** What the service says in place of a complaint's form. */
  help: { email: CaseEligibility['email'] } | null;
}

/** A face shows at once; the one that the service has accepted last stays. */
export interface LineRating {
  tapped?: { id: number };
  accepted?: number;
}

export type OrderVisit = ReturnType<typeof createOrderVisit>;

export function createOrderVisit(
  store: Store,
  navigation: Pick<ScreenProps<'Order Details'>['navigation'], 'isFocused' | 'popToTop'>,
  orderId: number | string,
) {
  const state = watched<OrderState>({
    sections: null,
    failed: null,
    ratings: {},
    asksToCancel: false,
    help: null,
  });
  const orders = createNewest();
  const checks = createNewest();
  let isReported = false;
  let isCancelling = false;

  const request = () => ({ accessToken: selectAccessToken(store.getState()), orderId });

  function report(eventName: string, data: EventData = { order_id: orderId }): void {
    const products = sectionOf(state.now.sections, WIDGET_ID.products_data_section);
    reportEvent(eventName, { ...data, coupons: products?.coupon_code || '' });
  }

  /** What is shown stays until the answer is there. */
  async function refresh(): Promise<void> {
    const asked = answerTo(store, ActionCreators.fetchOrderDetailsRequest(request()));
    const answer = await orders.of(asked);
    if (!answer) return;
    if (answer.success && answer.data?.length) {
      state.set({ sections: answer.data, failed: null });
      if (!isReported) report('Order_detail_page_open');
      isReported = true;
    } else if (!state.now.sections) state.set({ failed: { message: answer.error?.message } });
  }

  function setRating(product: number, change: LineRating): void {
    const { ratings } = state.now;
    state.set({ ratings: { ...ratings, [product]: { ...ratings[product], ...change } } });
  }

  return {
    state,
    refresh,

    load(): Promise<void> {
      state.set({ sections: null, failed: null });
      return refresh();
    },

    async cancelOrder(): Promise<void> {
      state.set({ asksToCancel: false });
      if (isCancelling) return;
      isCancelling = true;
      report('Cancel_order_click');
      const { success, error } = await answerTo(store, ActionCreators.cancelOrderRequest(request()));
      isCancelling = false;
      store.dispatch(ActionCreators.resetCancelOrderAction());
      if (success) {
        reportToFirebase('cancel_order');
        if (navigation.isFocused()) navigate('Orders');
        return;
      }
      if (error?.message) showError(store, error.message);
      // It may be cancelled all the same, or on its way by now.
      await refresh();
    },

    /** Opens the form for a complaint, the ticket that there is already, or a popup that says where to write to. */
    async checkEligibility(id: number | string, ticketType: string): Promise<void> {
      const { accessToken } = request();
      const answer = await checks.of(fetchHelpCenterEligibility({ accessToken, orderId: id, ticketType }));
      const next = answer && nextHelpStep(answer, id, ticketType);
      if (!next || !navigation.isFocused()) return;
      report('Need_help_click', { issue_type: ticketType, order_id: id });
      if (next.screen) navigate(...next.screen);
      else state.set({ help: next });
    },

    writeToHelp(): void {
      const { mail_action } = state.now.help?.email ?? {};
      state.set({ help: null });
      navigation.popToTop();
      if (mail_action) openAddress(mail_action, ['mailto']);
    },

    async ratingPressed(product: number, id: number): Promise<void> {
      const { tapped, accepted } = state.now.ratings[product] ?? {};
      if ((tapped?.id ?? accepted) === id) return;
      const tap = { id };
      setRating(product, { tapped: tap });
      const { success } = await sendRating(store, {
        order_id: orderId,
        product: [{ id: product, rating: id }],
        partner: null,
        overall: null,
      });
      if (success) setRating(product, { accepted: id });
      if (state.now.ratings[product]?.tapped === tap) setRating(product, { tapped: undefined });
    },
  };
}

type DataOf<Id extends OrderDetailSection['section_id']> = Extract<
  OrderDetailSection,
  { section_id: Id }
>['section_data'];

export function sectionOf<Id extends OrderDetailSection['section_id']>(
  sections: OrderDetailSection[] | null,
  id: Id,
): DataOf<Id> | undefined {
  return sections?.find(({ section_id }) => section_id === id)?.section_data as DataOf<Id> | undefined;
}

/** A list of products may have none, and nothing may have been saved. */
export function hasContent({ section_id, section_data }: OrderDetailSection): boolean {
  if (!section_data) return false;
  switch (section_id) {
    case WIDGET_ID.shortfall_section:
    case WIDGET_ID.products_data_section:
      return Boolean(section_data.prod_data?.length);
    case WIDGET_ID.total_savings_section:
      return Boolean(section_data.total_save_text);
    default:
      return true;
  }
}

/** Until the partner is on the way. */
export function mayCancel(sections: OrderDetailSection[] | null): boolean {
  const order = sectionOf(sections, WIDGET_ID.consumer_info);
  return order?.status === 'P' && !order.in_transit;
}

/** The bill lists them beside its rows. */
export function isSubscribed(entry: BillEntry): entry is SubscribedBillEntry {
  return Boolean(entry.is_subscribed);
}
