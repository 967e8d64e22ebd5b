// The pictures and films of a product, one at a time. A tap shows them in full.
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ProductBadges } from '@/components/marks/ProductBadges';
import { VideoWrapper } from '@/components/media/VideoWrapper';
import { IMG_TAVESCO_URL } from '@/core/config/AppUrls';
import { FILM_PLACEHOLDER } from '@/core/config/LaterUrls';
import { screenWidth } from '@/core/look/sizes';
import { navigate } from '@/core/navigation';
import type { ProductMedia } from '@/core/records/browse';
import type { ProductItem } from '@/core/records/product';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { SnappingRow } from '@/platform/SnappingRow';
import { FILM, isShown, pageAt } from './media';

interface MediaPagerProps {
  media: ProductMedia[];
  product: ProductItem;
}

/**
 * The scroll position is the source of `current`, which picks the film that counts as visible and
 * the mark that is lit. Marks appear only when there is more than one item.
 */
export function MediaPager({ media, product }: MediaPagerProps) {
  const row = useRef<ScrollView>(null);
  // Set on every scroll event; React skips the redraw as long as the page number stays the same.
  const [current, setCurrent] = useState(0);
  // Filtered before anything is counted. The stops, the labels, the marks and the index handed to
  // `ImageGallery` all refer to this list, and the gallery gets the same list, so it opens at the
  // item that was tapped. An index into `media` would be off by one after a single item left out
  // before it.
  const items = media.filter(isShown);
  return (
    <View>
      <SnappingRow
        ref={row}
        step={STEP}
        stops={items.length}
        onHold={() => {}}
        onScroll={({ nativeEvent }) => setCurrent(pageAt(nativeEvent.contentOffset.x, STEP, items.length))}
      >
        {items.map(({ type, link }, index) => (
          <Touchable
            key={link}
            onPress={() => navigate('ImageGallery', { items, index, header: product.name })}
            accessibilityLabel={`${type === FILM ? 'Film' : 'Picture'} ${index + 1} of ${items.length}`}
            style={styles.page}
          >
            {type === FILM ? (
              <VideoWrapper
                videoUri={IMG_TAVESCO_URL + link}
                imgUrl={FILM_PLACEHOLDER}
                resizeMode="cover"
                repeat
                isVisible={index === current}
                isInFocus
                style={styles.medium}
              />
            ) : (
              <Picture source={IMG_TAVESCO_URL + link} style={styles.medium} />
            )}
          </Touchable>
        ))}
      </SnappingRow>
      {items.length > 1 && (
        <View style={styles.marks}>
          {items.map(({ type, link }, index) =>
            type === FILM ? (
              <Icon key={link} name="playFilled" size={8} color={index === current ? '#fff' : FAINT} />
            ) : (
              <View key={link} style={[styles.mark, index === current && styles.currentMark]} />
            ),
          )}
        </View>
      )}
      <ProductBadges item={product} size={40} style={styles.badges} />
    </View>
  );
}

/**
 * The width of a page and the distance between stops; the two must be equal, or pages would drift
 * from the stops. On a screen 390 wide a page is 380 and the medium 356, which leaves 12 on each
 * side, the same as the padding above and below.
 */
const STEP = screenWidth - 10;
const SIDE = screenWidth - 34;
const FAINT = 'rgba(255, 255, 255, 0.6)';

/**
 * Marks and badges lie over the row, so they take no touches; otherwise a tap or swipe that begins
 * on them would not reach the page beneath. The current mark is told by its width, 10 against 5,
 * as well as by its colour.
 */
const styles = StyleSheet.create({
  page: { width: STEP, alignItems: 'center', paddingVertical: 12 },
  medium: { width: SIDE, height: SIDE, borderRadius: 10, overflow: 'hidden' },
  marks: {
    position: 'absolute',
    bottom: 22,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderRadius: 10,
    pointerEvents: 'none',
    backgroundColor: 'rgba(26, 26, 26, 0.3)',
  },
  mark: { width: 5, height: 5, borderRadius: 3, backgroundColor: FAINT },
  currentMark: { width: 10, backgroundColor: '#fff' },
  badges: {
    position: 'absolute',
    right: 20,
    bottom: 20,
    flexDirection: 'row',
    gap: 8,
    pointerEvents: 'none',
  },
});
