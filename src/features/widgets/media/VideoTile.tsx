/*
 * Draws a product's portrait video with its name, thumbnail and origin laid over it, and Foot with
 * prices and cart button below. Sizes follow from the width alone, so the tile fits the height
 * that heights.ts reckons for it. The tile keeps no state: its parent says through isVisible and
 * isInFocus whether the film plays, and hears of its end through onEnd. Presses on the video, on
 * the origin and on the cart button go back to the parent as separate calls.
 */
import { StyleSheet, View } from 'react-native';
import { CardButton, Touchable, TouchableCard } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { NEW_BANNER, SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { VIDEO_WGT_ASPECT_RATIO, VIDEO_WGT_WIDTH } from '@/core/look/sizes';
import type { ProductVideoInfo } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { Gradient } from '@/platform/Gradient';
import { Picture } from '@/platform/Picture';
import { RewardPill } from '../products/RewardPill';
import { Foot } from './Foot';
import { tileHeight } from './heights';
import { ProductFilm } from './ProductFilm';

interface VideoTileProps {
  item: ProductItem;
  /**
   * VIDEO_WGT_WIDTH if left out. Both the video's height and the tile's are derived from it.
   */
  width?: number;
  /** That the product's name may take. */
  nameLines?: number;
  /**
   * Colours and images shared by the tiles of one widget, not those of a single product.
   */
  info: ProductVideoInfo;
  /** Both true: it plays. */
  isVisible: boolean;
  isInFocus: boolean;
  /** Also when the video can't be played. */
  onEnd: () => void;
  /**
   * Answers a press on the video, except on the origin chip, which has its own.
   */
  vdoPressed: (item: ProductItem) => void;
  /** Without it the tile doesn't say where the product comes from. */
  traceablityClick?: (traceId: ProductItem['trace_id']) => void;
  addProduct: (item: ProductItem) => void;
  removeProduct: (item: ProductItem) => void;
}

/**
 * The film comes first because it fills the frame and would otherwise hide the rest. Thumbnail,
 * name and chip then stack up from the bottom edge, and a missing name or chip lets the others
 * move down.
 */
export function VideoTile(props: VideoTileProps) {
  const { item, width = VIDEO_WGT_WIDTH, nameLines = 1, info, isVisible, isInFocus, onEnd } = props;
  const { vdoPressed, traceablityClick } = props;
  // The frame takes width / VIDEO_WGT_ASPECT_RATIO and tileHeight adds 84 for Foot. If the ratio
  // were 0.5, a width of 150 would give a frame of 300 and a tile of 384. Both must use the same
  // ratio, or Foot would be squeezed or stretched.
  return (
    <View style={{ width, height: tileHeight(width) }}>
      <TouchableCard
        onPress={() => vdoPressed(item)}
        style={[styles.frame, { height: width / VIDEO_WGT_ASPECT_RATIO }]}
      >
        <ProductFilm item={item} isVisible={isVisible} isInFocus={isInFocus} onEnd={onEnd} />
        <View style={styles.product}>
          {info.gradiant_circle_img && (
            <Picture
              source={NEW_BANNER + info.gradiant_circle_img}
              placeholder={false}
              style={StyleSheet.absoluteFill}
            />
          )}
          <Drawing
            source={SMALL_IMAGE_URL + item.small_image_id}
            style={[styles.thumbnail, { backgroundColor: info.prod_img_bg_color }]}
          />
        </View>
        {item.name ? (
          <Gradient colors={[Colors.gradientBlack, Colors.gradientBlack2]} style={styles.nameGround}>
            <CardButton accessibilityLabel={`The video of ${item.name}`}>
              <NoScaleText value={item.name} numberOfLines={nameLines} style={styles.name} />
            </CardButton>
          </Gradient>
        ) : null}
        {item.trac_text_new && traceablityClick ? (
          <Touchable
            accessibilityLabel={`Where it comes from: ${item.trac_text_new}`}
            onPress={() => traceablityClick(item.trace_id)}
            style={[styles.chip, { backgroundColor: info.text_bg_color || Colors.lightgreenBg }]}
          >
            {info.icon_image_id && (
              <Drawing source={NEW_BANNER + info.icon_image_id} style={styles.chipIcon} />
            )}
            <NoScaleText
              value={item.trac_text_new}
              numberOfLines={1}
              style={[styles.chipText, { color: info.text_color || Colors.darkGreen }]}
            />
          </Touchable>
        ) : null}
      </TouchableCard>
      <Foot item={item} addProduct={props.addProduct} removeProduct={props.removeProduct}>
        <RewardPill item={item} showsAlways />
      </Foot>
    </View>
  );
}

/**
 * The round thumbnail of 36 sits centred in a box of 44, so the circle image behind it, which
 * fills the box, shows as a ring 4 wide.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 12, overflow: 'hidden', justifyContent: 'flex-end' },
  product: { width: 44, height: 44, marginLeft: 8, alignItems: 'center', justifyContent: 'center' },
  thumbnail: { width: 36, height: 36, borderRadius: 18 },
  nameGround: { paddingHorizontal: 8, paddingTop: 8, paddingBottom: 6 },
  name: text('medium', 'regular', Colors.white),
  chip: { height: 26, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  chipIcon: { width: 14, height: 14 },
  chipText: { flexShrink: 1, ...text('medium', 'small') },
});
