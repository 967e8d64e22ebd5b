// The videos of a strip of products, side by side, each with what it takes to buy the product.
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ProductBadges } from '@/components/marks/ProductBadges';
import { VideoWrapper } from '@/components/media/VideoWrapper';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { NEW_BANNER } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { screenWidth } from '@/core/look/sizes';
import type { ScreenProps } from '@/core/navigation';
import type { ProductVideoWidget } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { CART_BTN_H, ViewCartStrip } from '@/features/cart';
import { VideoProductItemComponent } from '@/features/product/videoCard';
import { SnappingRow } from '@/platform/SnappingRow';
import { selectRemoteConstants, useAppSelector, useAppStore } from '@/store';
import { CardPopups } from '../shared/CardPopups';
import { STRIP_ROOM } from '../shared/ListFoot';
import { filmsFrom, videoCart } from './productVideos';

const STEP = screenWidth - 40;
const WIDTH = screenWidth - 55;
/** For the product below, which is seen above the way to the cart. */
const CARD_ROOM = 210;
const heightIn = (room: number) => Math.min(WIDTH / 0.58, room - CARD_ROOM - CART_BTN_H);

export function VideoInfromation({ navigation, route }: ScreenProps<'VideoInfromation'>) {
  const { items, selectedItem } = route.params;
  const store = useAppStore();
  const { vdo_info_screen } = useAppSelector(selectRemoteConstants).video_feed_constant ?? {};
  const isOnline = useAppSelector(({ localReducer }) => localReducer.isInternetRechable);
  const isInFocus = useIsFocused();
  const [films] = useState(() => filmsFrom((items as ProductVideoWidget).data?.items ?? [], selectedItem));
  const [{ addProduct, removeProduct }] = useState(() => videoCart(store));
  const [current, setCurrent] = useState(0);
  const row = useRef<ScrollView>(null);
  /** Below the title bar. */
  const [room, setRoom] = useState(0);

  return (
    <View style={styles.page}>
      <CommonHeader navigation={navigation} screenName={vdo_info_screen || 'Video Information'} changeStyle />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
        contentContainerStyle={styles.content}
      >
        <SnappingRow
          ref={row}
          step={STEP}
          stops={films.length}
          onHold={() => {}}
          onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / STEP))}
          contentContainerStyle={styles.row}
        >
          {films.map((film, index) => (
            <View key={index} style={styles.film}>
              {room > 0 && Math.abs(index - current) < 3 && (
                <>
                  <Film
                    item={film}
                    height={heightIn(room)}
                    isVisible={isOnline && index === current}
                    isInFocus={isInFocus}
                  />
                  <VideoProductItemComponent
                    item={film}
                    itemQtyAdded={addProduct}
                    itemQtyRemoved={removeProduct}
                  />
                </>
              )}
            </View>
          ))}
        </SnappingRow>
      </ScrollView>
      <ViewCartStrip />
      <CardPopups />
    </View>
  );
}

interface FilmProps {
  item: ProductItem;
  height: number;
  isVisible: boolean;
  isInFocus: boolean;
}

function Film({ item, height, isVisible, isInFocus }: FilmProps) {
  return (
    <View style={[styles.video, { height }]}>
      <VideoWrapper
        videoUri={item.video_id}
        imgUrl={NEW_BANNER + item.thumbnail_img_id}
        resizeMode="cover"
        repeat
        isVisible={isVisible}
        isInFocus={isInFocus}
        style={StyleSheet.absoluteFill}
      />
      <ProductBadges item={item} size={24} style={styles.badges} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: 10, paddingBottom: STRIP_ROOM },
  row: { gap: STEP - WIDTH, paddingLeft: 24, paddingRight: 16 },
  film: { width: WIDTH, gap: 8 },
  video: { borderRadius: 20, overflow: 'hidden', backgroundColor: Colors.whiteSix },
  badges: { position: 'absolute', right: 12, bottom: 12, flexDirection: 'row', gap: 4 },
});
