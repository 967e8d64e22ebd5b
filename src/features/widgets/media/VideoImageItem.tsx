/*
 * Draws a narrow product card: a pressable media area on top, and Foot with prices and cart button
 * beneath it. The media area holds either the product's film or its still picture, and lays
 * badges, name and an optional line about tracing over it. The card keeps no state of its own. Its
 * parent decides through isVisible and isInFocus whether the film plays, and learns through
 * getNextVideo that it is over.
 */
import { StyleSheet, View } from 'react-native';
import { CardButton, Touchable, TouchableCard } from '@/components/buttons/Touchable';
import { ProductBadges } from '@/components/marks/ProductBadges';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { NEW_BANNER, SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { Gradient } from '@/platform/Gradient';
import { Icon } from '@/platform/Icon';
import { RewardPill } from '../products/RewardPill';
import { Foot } from './Foot';
import { CARD_HEIGHT, CARD_WIDTH } from './heights';
import { ProductFilm } from './ProductFilm';

/**
 * A card without a video never calls getNextVideo or onVideoPress, as both are wired only when
 * is_video is set.
 */
interface VideoImageItemProps {
  item: ProductItem;
  /** Both true: its video plays, if it has one. */
  isVisible: boolean;
  isInFocus: boolean;
  /** The video has ended, or can't be played. */
  getNextVideo: () => void;
  /**
   * Answers a press anywhere on the media area except the small expand button, which has
   * onVideoPress for itself.
   */
  onPress: (item: ProductItem) => void;
  onVideoPress: (item: ProductItem) => void;
  addProduct: (item: ProductItem) => void;
  removeProduct: (item: ProductItem) => void;
}

/**
 * is_video decides four things that must agree: film or picture, the expand button, the dark
 * ground under the name, and the name's colour, white on the film and dark on the plain ground.
 */
export function VideoImageItem(props: VideoImageItemProps) {
  const { item, isVisible, isInFocus, getNextVideo, onPress, onVideoPress } = props;
  // The order matters, as later children lie over earlier ones: the film fills the whole area and
  // has to come first, or it would cover the badges and the name. The conditions end in null
  // instead of using &&, so that a 0 or an empty string from the feed is never rendered outside a
  // text.
  return (
    <View style={styles.card}>
      <TouchableCard
        onPress={() => onPress(item)}
        style={[styles.media, { backgroundColor: item.feed_prod_bg_color || Colors.whiteSix }]}
      >
        {item.is_video ? (
          <ProductFilm item={item} isVisible={isVisible} isInFocus={isInFocus} onEnd={getNextVideo} />
        ) : (
          <Drawing source={SMALL_IMAGE_URL + item.small_image_id} style={styles.picture} />
        )}

        <ProductBadges item={item} size={22} style={styles.badges} />
        {item.is_video ? (
          <Touchable
            accessibilityLabel={`The video of ${item.name}`}
            hitSlop={8}
            onPress={() => onVideoPress(item)}
            style={styles.expand}
          >
            <Icon name="expand" size={13} color={Colors.white} />
          </Touchable>
        ) : null}

        <Gradient
          colors={
            item.is_video ? [Colors.gradientBlack, Colors.gradientBlack2] : ['transparent', 'transparent']
          }
          style={styles.nameGround}
        >
          <CardButton>
            <NoScaleText
              value={item.name}
              numberOfLines={1}
              style={[styles.name, { color: item.is_video ? Colors.white : Colors.black6 }]}
            />
          </CardButton>
        </Gradient>
        {item.show_tracebility ? (
          <View style={styles.trace}>
            <Drawing source={NEW_BANNER + item.tracebility_icon} style={styles.traceIcon} />
            <NoScaleText
              value={item.tracebility_text}
              numberOfLines={1}
              style={[styles.traceText, { color: item.tracebility_text_color }]}
            />
          </View>
        ) : null}
      </TouchableCard>
      <Foot item={item} addProduct={props.addProduct} removeProduct={props.removeProduct}>
        <RewardPill item={item} disabled={Boolean(item.out_of_stock)} />
      </Foot>
    </View>
  );
}

/**
 * Picture, badges and expand button are placed absolutely and take no room, so name and trace line
 * alone are pushed to the bottom edge. The expand icon of 13 with 4 of padding on each side makes
 * 21, which the radius of 11 rounds to a circle.
 */
const styles = StyleSheet.create({
  card: { width: CARD_WIDTH, height: CARD_HEIGHT },
  media: {
    height: 189,
    borderRadius: 12,
    overflow: 'hidden',
    justifyContent: 'flex-end',
  },
  picture: { position: 'absolute', top: 20, left: 5, width: 110, height: 110 },
  badges: { position: 'absolute', top: 6, left: 6, gap: 4 },
  expand: {
    position: 'absolute',
    top: 5,
    right: 5,
    padding: 4,
    borderRadius: 11,
    backgroundColor: Colors.transparentColor,
  },
  nameGround: { paddingHorizontal: 8, paddingTop: 8, paddingBottom: 6 },
  name: text('medium', 'small'),
  trace: {
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    backgroundColor: Colors.lightKhakiTwo,
  },
  traceIcon: { width: 12, height: 12 },
  traceText: { flexShrink: 1, ...paragraph('regular', 'xSmall') },
});
