// A product's picture, with what is said about the product on it and below.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ProductBadges } from '@/components/marks/ProductBadges';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { useAppSelector } from '@/store';
import { StockPill } from './StockPill';
import { openStory } from './taps';

interface ThumbnailProps {
  item: ProductItem;
  size?: number;
  hasRibbon?: boolean;
  hasBadges?: boolean;
  /** A tap on the picture tells the product's story, if it has one. */
  hasStory?: boolean;
  hasPill?: boolean;
  /**
   * Falls back to the product's `prod_id`; a pack passes the number of its first product instead.
   */
  bubbleId?: number;
}

export function Thumbnail(props: ThumbnailProps) {
  const { item, size = 120, hasRibbon, hasBadges, hasStory, hasPill = true } = props;
  const { bubbleId = item.prod_id } = props;
  // Gives a boolean rather than the stored number: when the open bubble moves from 12 to 15, the
  // answer changes only for the thumbnails with those two numbers.
  const isOpen = useAppSelector(({ localReducer }) => localReducer.selectedItemDAT === bubbleId);
  const isOOS = Boolean(item.out_of_stock);
  // Only the picture and its badges are dimmed; the pill below stays readable. The story's button
  // lies over the picture and is exactly `size` high, so it leaves the pill's taps alone. Out of
  // stock, the play sign and the ribbon go, but the story still opens. At the default size the
  // sign is 120 / 6 = 20 wide, and with its padding of 10 on each side it makes a circle of 40. An
  // empty `video_link` or `offer_text` ends in null, as a bare string can't be rendered inside a
  // view.
  return (
    <View style={[{ width: size }, isOpen && styles.above]}>
      <View style={isOOS && styles.dimmed}>
        <Picture
          source={SMALL_IMAGE_URL + item.small_image_id}
          fit="contain"
          style={{ width: size, height: size, borderRadius: 10 }}
        />
        {hasBadges && <ProductBadges item={item} size={24} style={styles.badges} />}
      </View>
      {hasStory && item.video_link ? (
        <Touchable
          onPress={() => openStory(item)}
          accessibilityLabel={`The story of ${item.name.trim()}`}
          style={[styles.story, { height: size }]}
        >
          {!isOOS && (
            <View style={styles.play}>
              <Icon name="playFilled" size={size / 6} color={Colors.white} />
            </View>
          )}
        </Touchable>
      ) : null}
      {hasRibbon && item.offer_text && !isOOS ? (
        <View style={styles.ribbon}>
          <NoScaleText value={item.offer_text} numberOfLines={1} style={styles.ribbonText} />
        </View>
      ) : null}
      {hasPill && <StockPill item={item} bubbleId={bubbleId} isOpen={isOpen} />}
    </View>
  );
}

/**
 * The badges start 22 below the top edge, which leaves the ribbon its row. The ribbon takes no
 * touches, so a tap on it reaches the story's button beneath. Its two rounded corners repeat the
 * picture's radius of 10.
 */
const styles = StyleSheet.create({
  // The bubble of the pill lies over the texts beside it.
  above: { zIndex: 1 },
  dimmed: { opacity: 0.3 },
  badges: { position: 'absolute', top: 22, left: 4, gap: 2 },
  story: { position: 'absolute', left: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
  play: { padding: 10, borderRadius: 20, backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  ribbon: {
    position: 'absolute',
    maxWidth: '100%',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderTopLeftRadius: 10,
    borderBottomRightRadius: 10,
    pointerEvents: 'none',
    backgroundColor: Colors.darkRed,
  },
  ribbonText: text('medium', 'small', Colors.white),
});
