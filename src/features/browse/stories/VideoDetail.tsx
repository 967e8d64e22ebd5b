// All videos of a strip of products, two in a row. They play one at a time, without sound.
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View, type ViewToken } from 'react-native';
import { List } from '@/components/lists/List';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { ScreenProps } from '@/core/navigation';
import type { ProductVideoWidget } from '@/core/records/feed';
import { canOrder, ViewCartStrip } from '@/features/cart';
import { afterEnd, afterRest, FIRST_TURN, openFilm, VideoTile } from '@/features/widgets/media';
import { selectRemoteConstants, useAppSelector, useAppStore } from '@/store';
import { CardPopups } from '../shared/CardPopups';
import { STRIP_ROOM } from '../shared/ListFoot';
import { videoCart } from './productVideos';

export function VideoDetail({ navigation, route }: ScreenProps<'VideoDetail'>) {
  const widget = route.params.items as ProductVideoWidget;
  const { items = [], info = {} } = widget.data ?? {};
  const store = useAppStore();
  const { vdo_see_more } = useAppSelector(selectRemoteConstants).video_feed_constant ?? {};
  const isOnline = useAppSelector(({ localReducer }) => localReducer.isInternetRechable);
  const isInFocus = useIsFocused();
  const hasStrip = useAppSelector(canOrder);
  const cart = useMemo(() => videoCart(store), [store]);
  const [turn, setTurn] = useState(FIRST_TURN);
  const onViewableItemsChanged = useCallback(({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const seen = viewableItems.map(({ index }) => index ?? 0);
    setTurn(({ current }) => afterRest(seen, current));
  }, []);

  return (
    <View style={styles.page}>
      <CommonHeader navigation={navigation} screenName={vdo_see_more || 'Kelvo Fresh Tale'} changeStyle />
      <List
        data={items}
        numColumns={2}
        keyExtractor={(_, index) => String(index)}
        ListHeaderComponent={
          <View style={styles.header}>
            <NoScaleText value={info.harvest_header_text1} style={styles.heading} />
            <NoScaleText value={info.harvest_header_text2} style={styles.text} />
          </View>
        }
        renderItem={({ item, index }) => (
          <VideoTile
            item={item}
            info={info}
            width={(screenWidth - 48) / 2}
            nameLines={2}
            isVisible={isOnline && index === turn.current}
            isInFocus={isInFocus}
            onEnd={() => setTurn((now) => afterEnd(now, (index + 1) % items.length))}
            vdoPressed={(film) => openFilm(store, widget, film)}
            {...cart}
          />
        )}
        bounces={false}
        onViewableItemsChanged={onViewableItemsChanged}
        viewabilityConfig={SEEN}
        columnWrapperStyle={styles.row}
        contentContainerStyle={{ paddingBottom: hasStrip ? STRIP_ROOM : 0 }}
      />
      <ViewCartStrip />
      <CardPopups />
    </View>
  );
}

const SEEN = { itemVisiblePercentThreshold: 75, minimumViewTime: 500 };

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'baseline', gap: 4, padding: 16 },
  heading: text('medium', 'medium'),
  text: text('regular', 'xSmall', Colors.warmGrey),
  row: { gap: 12, paddingLeft: 16, paddingBottom: 32 },
});
