// What led to a listing. It is told with each product that goes into the cart there.
import type { EventData } from '@/core/analytics/AnalyticsEvent';
import type { AddedFromEvent } from '@/store';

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
