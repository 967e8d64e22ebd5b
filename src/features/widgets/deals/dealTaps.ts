// What the buttons of a deal do.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import type { FlashDealInfo } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import type { WidgetHost } from '../host';

interface DealTap {
  host: WidgetHost;
  /** The widget's row. */
  index: number;
  info?: FlashDealInfo;
}

/** The first pack. Where there is none left, for anybody or for this customer, the usual price is offered. */
export function addDeal({ host, index, info }: DealTap, deal: ProductItem): void {
  const refusal =
    (deal.sold_out && 'Deal sold out Pop-up') || (info?.deal_limit_exhaust && 'Deal exhausted Pop-up');
  if (!refusal) {
    host.addProduct(deal, index);
    return;
  }
  reportEvent(refusal, { screen: 'Home' });
  host.showRegularItem?.({ regularItemData: deal, flashDealInfo: info });
}

/** One pack more, as long as the deal allows it. */
export function addMoreOfDeal({ host, index, info }: DealTap, deal: ProductItem, inCart: number): void {
  if (inCart < (deal.max_quant_limit || 1)) host.addProduct(deal, index);
  else host.showRegularItem?.({ regularItemData: deal, flashDealInfo: info });
}
