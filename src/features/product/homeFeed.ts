// What the home feed alone does on the way into the cart and out of it: its reports, the regular product behind a
// membership product, and deals that are over.
import { inProgress } from '@/components/overlays/inProgress';
import { showError } from '@/components/overlays/showError';
import type { EventData } from '@/core/analytics/AnalyticsEvent';
import { fetchNormalProduct } from '@/core/api/home';
import { lineKey } from '@/core/cart';
import type { FeedWidget, FlashDealWidget } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { type Store, selectAccessToken } from '@/store';
import { removeFromCart } from './changeCart';

/** Where in the feed a product was added. The deals' widget hands over no record of its own. */
export function feedEvent(item: ProductItem, index: number, widget?: FeedWidget): EventData {
  return {
    ...(item.is_flash_deal && item.normal_product && { productName: item.normal_product.name }),
    verticalRank: index + 1,
    addedFrom: addedFrom(item, widget),
    widget_tag: widget?.widget_tag,
    ...(item.is_flash_deal && { rank: item.rank }),
    ...(widget && sourceOf(widget)),
  };
}

function addedFrom(item: ProductItem, widget?: FeedWidget): string | undefined {
  if (widget?.widget_type === 'videos_wd') return 'Video_widget';
  if (widget?.widget_type === 'membership_wd') return 'membership_widget';
  if (item.is_flash_deal) return 'Flash Deal';
  if (widget && recommendation(widget)) return 'isRecommendation';
  return widget?.widget_type;
}

function sourceOf(widget: FeedWidget): EventData {
  const recommended = recommendation(widget);
  if (recommended) return { algorithm: recommended.algorithm };
  const banner = widget.data?.banner_info;
  return banner ? { bannerId: banner.id } : { category: widget.title, subCategory: 'nil' };
}

function recommendation({ data }: FeedWidget) {
  const info = data?.info;
  return info && 'is_recommendation' in info && info.is_recommendation ? info : undefined;
}

export type RegularProductOffer = Awaited<ReturnType<typeof fetchNormalProduct>>;

/** For a membership product whose daily quota is used up: `offer` gets the same product at its normal price. */
export async function getNormalProduct(
  store: Store,
  item: ProductItem,
  offer: (answer: RegularProductOffer) => void,
): Promise<void> {
  const accessToken = selectAccessToken(store.getState());
  const answer = await inProgress(store, fetchNormalProduct({ id: item.prod_id, accessToken }));
  if (answer.success) offer(answer);
  else showError(store);
}

/** Takes deals out of the cart that the widget no longer offers. */
export function expiredBannerRemove(store: Store, widget: FlashDealWidget): void {
  const dealsInCart = () => store.getState().appReducer.cart.flashDealItems ?? [];
  if (dealsInCart().length === 0) return;
  // Not while drawing: the cart's change draws other things.
  setTimeout(() => {
    const offered = new Set((widget.data?.items ?? []).map(lineKey));
    for (const { item } of dealsInCart()) {
      if (!offered.has(lineKey(item))) {
        removeFromCart(store, item, { screen: 'Home', event: { isFlashDeal: true } });
      }
    }
  }, 10);
}
