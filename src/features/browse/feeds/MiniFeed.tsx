// A corner of the shop: a feed of its own, under its name and sometimes under a picture.
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarOverPicture, createBar } from '@/components/pages/BarOverPicture';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { miniFeedApi } from '@/core/api/feed';
import type { Id } from '@/core/api/types';
import { ScreenType } from '@/core/config/AppConstants';
import { NEW_BANNER } from '@/core/config/AppUrls';
import { getLatLong } from '@/core/deliveryPoint';
import type { ScreenProps } from '@/core/navigation';
import { useWatched } from '@/core/state/watched';
import { ViewCartStrip } from '@/features/cart';
import type { WidgetHost } from '@/features/widgets';
import { type Store, selectAccessToken, selectUserLocation, useAppStore } from '@/store';
import { CardPopups } from '../shared/CardPopups';
import { FeedList } from './FeedList';
import { FeedPicture } from './FeedPicture';
import { createFeedPages } from './feedPages';
import { feedTaps, miniFeedCart } from './feedTaps';

/**
 * The pages, the host and the bar are each made once and live as long as the screen. The feed's
 * first page also names it and brings its picture, so the header is drawn plain until that page
 * has come.
 */
export function MiniFeed({ navigation, route }: ScreenProps<'MiniFeed'>) {
  const store = useAppStore();
  // Keeps the feedId of the first render: a later change of the route's params doesn't lead to
  // another feed.
  const [pages] = useState(() => pagesOf(store, route.params?.feedId));
  // Held in state because FeedList builds its rows' host from it: a new object at each render
  // would have the rows drawn again.
  const [host] = useState<WidgetHost>(() => ({
    screen: ScreenType.MINI_FEED,
    ...feedTaps(store),
    ...miniFeedCart(store),
  }));
  useEffect(() => {
    // Asks for the first page. As pages stays the same object, this isn't repeated by later
    // renders.
    pages.reload();
  }, [pages]);

  // Empty until an answer has brought a head; later pages keep the first one's.
  const { feed_tag, header_image, top_padding } = useWatched(pages.state, ({ last }) => last?.head) ?? {};
  const [bar] = useState(() => createBar(130));

  // The padding may come as text: '12' gives 12, while a missing or unreadable one gives NaN and
  // so 0.
  const gap = { marginBottom: Number.parseInt(String(top_padding), 10) || 0 };
  const header = <CommonHeader navigation={navigation} screenName={feed_tag} changeStyle showSearchIcon />;
  return (
    <View style={styles.page}>
      {header_image ? <BarOverPicture bar={bar}>{header}</BarOverPicture> : <View style={gap}>{header}</View>}
      <FeedList
        pages={pages}
        host={host}
        tryAgain={pages.reload}
        threshold="mini_feed_threshold"
        seen={30}
        header={
          header_image ? (
            <View style={gap}>
              <FeedPicture source={NEW_BANNER + header_image} />
            </View>
          ) : null
        }
        onScrolled={bar.scrolled}
      />
      <ViewCartStrip />
      <CardPopups />
    </View>
  );
}

function pagesOf(store: Store, feedId?: Id) {
  return createFeedPages(async (page) => {
    // Without a feed there is nothing to ask for, so an empty answer stands in for the request.
    if (!feedId) return {};
    // Read anew for each page, so that a page asked for later goes out with the location and token
    // of that moment.
    const state = store.getState();
    const place = getLatLong(selectUserLocation(state));
    return miniFeedApi({ miniFeedId: feedId, page, ...place, accessToken: selectAccessToken(state) });
  });
}

const styles = StyleSheet.create({ page: { flex: 1 } });
