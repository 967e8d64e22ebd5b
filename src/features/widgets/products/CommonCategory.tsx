// A row of product cards, to buy or, in a subscription row, to subscribe to.
import { memo, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { WIDGET_IMAGES } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import type { ProductRowWidget } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { Picture } from '@/platform/Picture';
import { type Store, useAppStore } from '@/store';
import { CardRow } from '../frame/CardRow';
import { SeeMoreCard } from '../frame/SeeMoreCard';
import { WidgetPanel } from '../frame/WidgetPanel';
import type { WidgetProps } from '../host';
import { CategoryItem, CategoryItemWithDescription, cardSize, maxLineLength } from './CategoryItem';
import { openProduct } from './openProduct';
import { subscribe } from './subscribe';
import { useCartButtons } from './useCartButtons';

interface CommonCategoryProps extends WidgetProps<ProductRowWidget> {
  borderRadius?: number;
}

export const CommonCategory = memo(function CommonCategory(props: CommonCategoryProps) {
  const { widget, host, borderRadius } = props;
  // A widget without data becomes an empty row instead of an error.
  const { items = [], info = {} } = widget.data ?? {};
  const isSubscriptionWd = widget.widget_type === 'subscription_wd';
  const isDescribed = Boolean(widget.show_quality_attributes);
  // The setting is itself the number of lines: 2 gives names two lines and cards 16 more height,
  // while 0 or a missing value falls back to 1.
  const maxLine = info.is_one_line || maxLineLength;

  const store = useAppStore();
  const buttons = useCartButtons(props);
  // Kept between renders because the cards are memoised: a new function each time would redraw
  // them all.
  const navToSubscription = useCallback(
    (item: ProductItem) => {
      // The report follows whatever the tap led to, so a guest who is shown the login is counted
      // as well.
      subscribe(store, host, item);
      reportSubscribe(store, item);
    },
    [store, host],
  );
  // This object is new on each render, but it is spread into the cards, which compare its values
  // one by one. Those stay the same as long as `widget`, `index`, `host` and the store do.
  const card = { ...buttons, isSubscriptionWd, navToSubscription, maxLine };

  return (
    <WidgetPanel
      {...props}
      action={info.action}
      btnClick={host.btnClick}
      style={[styles.panel, { backgroundColor: info.background_color || '#F8F9FB', borderRadius }]}
    >
      {info.reward_banner && (
        <Picture source={WIDGET_IMAGES + info.reward_banner} fit="contain" style={styles.rewardBanner} />
      )}
      <CardRow
        items={items}
        cardWidth={cardSize(maxLine, isDescribed).width}
        renderItem={(item) =>
          isDescribed ? (
            <CategoryItemWithDescription
              item={item}
              {...card}
              descTextColor={info.desc_text_color || Colors.black6}
            />
          ) : (
            <CategoryItem item={item} {...card} openProduct={openProduct} />
          )
        }
        after={
          hasMore(widget) && <SeeMoreCard {...props} text="See more" height={cardSize(maxLine).height} />
        }
      />
    </WidgetPanel>
  );
});

/** A short subscription row shows everything there is. */
function hasMore({ widget_type, show_see_more, data }: ProductRowWidget): boolean {
  // With `show_see_more` and an action set, a subscription row of 9 products gets no "See more"
  // and one of 10 does; other rows get it at any length. An empty action rules it out everywhere,
  // since the card would lead nowhere.
  const isShort = (data?.items?.length ?? 0) < 10;
  return Boolean(show_see_more && data?.info?.action) && !(widget_type === 'subscription_wd' && isShort);
}

/**
 * Reads the state at the moment of the tap, so the row needn't follow the membership or the zone
 * and isn't redrawn when they change. A product without `prod_id` is reported as 0.
 */
function reportSubscribe(store: Store, { prod_id = 0, name }: ProductItem): void {
  const { userTokenResult, hasMembership, agentDetail } = store.getState().appReducer;
  reportEvent('subscription_widget_sku_click', {
    activeMembership: Boolean(userTokenResult && hasMembership),
    // Analytics knows it by this spelling.
    zone_ploygon_id: agentDetail?.agent_info?.zone_polygon_id,
    productId: prod_id,
    productName: name,
  });
}

const styles = StyleSheet.create({
  panel: { minHeight: 260, paddingBottom: 16, overflow: 'hidden' },
  rewardBanner: { width: 182, height: 24, marginTop: 3, marginBottom: 10, marginLeft: 16 },
});
