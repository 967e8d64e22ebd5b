// What the screens of this feature tell about a product that goes into the cart there, or out of it:
//   addToCart(store, item, searchTaps(index, text).add)
import type { EventData } from '@/core/analytics/AnalyticsEvent';
import type { FeedWidget } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import type { AddTap, Tap } from '@/features/product';
import type { AddedFromEvent } from '@/store';

interface Taps {
  add: AddTap;
  remove: Tap;
}

/** Places are counted from 0. The text belongs to results alone, not to the feed that the search begins with. */
export function searchTaps(posInList: number, searched_text?: string): Taps {
  const screen = 'Search';
  const event = { addedFrom: 'Search Bar', posInList, ...(searched_text && { searched_text }) };
  return { add: { screen, event }, remove: { screen, event: { posInList } } };
}

/** A mini feed is reported without its name. */
export function miniFeedTaps(index: number, widget?: FeedWidget): Taps {
  const screen = 'Mini Feed';
  const event = {
    verticalRank: index + 1,
    feed_name: null,
    addedFrom: widget?.widget_type,
    widget_tag: widget?.widget_tag,
  };
  return { add: { screen, event }, remove: { screen } };
}

export function videoTaps({ is_t2_eligible }: ProductItem): Taps {
  // Analytics knows it by this spelling.
  const place = { screen: 'Video Feed', quantityName: 'quantiyOfProduct' };
  return {
    add: { ...place, event: { addedFrom: 'Video_widget' } },
    remove: { ...place, event: is_t2_eligible ? { D2_item: true } : undefined },
  };
}

/** What led to a category: the widget or the banner that was tapped last. */
export function ledToCategory(source: AddedFromEvent | null): EventData {
  if (!source) return { addedFrom: 'Category' };
  return { ...fromBanner({ ...source.data, rank: source.rank }), ...fromWidget(source) };
}

/** What led to the products behind a banner. */
export function ledToBanner(banner: Banner | undefined, source: AddedFromEvent | null): EventData {
  return { ...fromBanner(banner, 'Feed banner type image'), ...fromWidget(source) };
}

interface Banner {
  id?: number;
  banner_type?: string;
  campaign_name?: string;
  rank?: number;
}

function fromBanner(banner: Banner = {}, imageBanner = 'Feed banner type (image)'): EventData {
  const { id: bannerId, banner_type, campaign_name: feedName, rank: feedRank } = banner;
  switch (banner_type) {
    case 'VIRTUL':
      return { bannerId, feedName, feedRank, addedFrom: 'Virtual Category' };
    case 'IMAGE':
      return { bannerId, feedRank, addedFrom: imageBanner };
    case 'BANNER':
      return { bannerId, feedRank, addedFrom: 'Carousel banner' };
    default:
      return {};
  }
}

function fromWidget(source: AddedFromEvent | null): EventData {
  if (source?.banner_type !== 'CUSTOM') return {};
  const { widget_tag, vertical_rank, rank, element_name, feed_name, widget_type } = source;
  return { widget_tag, vertical_rank, rank, element_name, feed_name, addedFrom: widget_type };
}
