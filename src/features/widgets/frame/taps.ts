// What a tap inside a widget reports, what it leaves for the reports of the listing that it opens, and what it opens.
import { type EventData, reportEvent } from '@/core/analytics/AnalyticsEvent';
import { ScreenType } from '@/core/config/AppConstants';
import { navigateOnCategoryClick } from '@/core/links/actionRouters';
import { navigate } from '@/core/navigation';
import type { BannerElement, FeedWidget, WidgetElement } from '@/core/records/feed';
import {
  ActionCreators,
  type AddedFromEvent,
  type Store,
  selectAccessToken,
  selectPricingZoneId,
} from '@/store';
import type { WidgetProps } from '../host';

/** A tile or a picture with a target of its own. Some kinds of widgets don't tell which of them it was. */
export function elementClick(
  store: Store,
  { widget, index }: WidgetProps,
  element: WidgetElement,
  { rank, isNamed = true }: { rank?: number; isNamed?: boolean } = {},
): void {
  const click = {
    widget_type: widget.widget_type,
    widget_tag: widget.widget_tag,
    ...(rank !== undefined && { rank }),
    vertical_rank: index + 1,
    feed_name: null,
  };
  report(
    store,
    'Widget_banner_click',
    { ...click, name: element.name },
    { ...click, ...(isNamed && { element_name: element.name }) },
  );
  const state = store.getState();
  navigateOnCategoryClick(element, selectPricingZoneId(state), selectAccessToken(state));
}

type OpenBanner = (banner?: BannerElement) => void;

/** "See More" in a heading. Most kinds of widgets have no `action`: there the tap is reported and leads nowhere. */
export function seeMoreOfHeading(
  store: Store,
  { widget, index, host }: WidgetProps,
  action?: string,
  btnClick?: OpenBanner,
): void {
  // Outside the feeds a widget has no name to be reported by.
  const source = host.screen && { widget_type: widget.widget_type, widget_tag: widget.widget_tag };
  report(
    store,
    'See More Click',
    { screen: 'Home', verticalRank: index + 1, ...source },
    {
      ...source,
      vertical_rank: index + 1,
      element_name: 'See More Top',
      // A mini feed is reported without its name.
      feed_name: host.screen === ScreenType.MINI_FEED ? null : store.getState().feedReducer.feedName,
    },
  );
  if (action === '') btnClick?.();
  else seeMore(widget, action, btnClick);
}

/** The card that ends a row of products. */
export function seeMoreOfRow(
  store: Store,
  { widget, index, host }: WidgetProps,
  action: string | undefined,
): void {
  const source = { widget_type: widget.widget_type, widget_tag: widget.widget_tag };
  report(
    store,
    'See More Click',
    // Here alone rows count from 0.
    { screen: 'Home', verticalRank: index, ...source, type: 'end right' },
    {
      ...source,
      vertical_rank: index + 1,
      element_name: 'See More End',
      feed_name: null,
    },
  );
  seeMore(widget, action, host.btnClick);
}

function report(store: Store, name: string, event: EventData, attribution: AddedFromEvent): void {
  reportEvent(name, event);
  store.dispatch(ActionCreators.setAddedFromEvent({ banner_type: 'CUSTOM', ...attribution }));
}

function seeMore(widget: FeedWidget, action?: string, btnClick?: OpenBanner): void {
  if (action === 'banner') btnClick?.(widget.data?.banner_info);
  if (action !== 'category') return;
  const item = seeMoreCategory(widget);
  if (item.id) navigate('CategoryDetail', { item });
}

/** The category, or the part of one, that holds more of what a widget shows. */
function seeMoreCategory({ category_id = 0, content_id = [], title }: FeedWidget) {
  const [first] = content_id;
  return category_id > 0
    ? { id: category_id, name: title, sub_cat: first ?? null }
    : { id: first, name: title };
}
