// The picture on a product card, with the way to the product's story and a band for what comes a day later.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import { navigate } from '@/core/navigation';
import type { ProductItem } from '@/core/records/product';
import { laterDayOf } from '@/features/product';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { selectRemoteConstants, useAppSelector } from '@/store';

/**
 * The whole box is dimmed when the product is out of stock, the next-day band included, because
 * the opacity is set on the parent. The box also centres its children, which places the story's
 * tap area in the middle.
 */
export const ImageUI = memo(function ImageUI({ item, isOOS }: { item: ProductItem; isOOS: boolean }) {
  const { name, image_id, video_link, video_id } = item;
  const goToStory = () =>
    navigate('ViewStoryComponent', { productName: name, link: video_link, videoId: video_id });
  // The story needs both its link and its id, and is left out when the product is out of stock.
  // The ternaries end in null so that an empty string or a 0 in these fields is never drawn as a
  // child.
  return (
    <View testID="CategoryProductWidgetItem" style={[styles.box, isOOS && styles.dimmed]}>
      <Picture source={SMALL_IMAGE_URL + image_id} fit="contain" style={styles.picture} />
      {video_link && video_id && !isOOS ? (
        <Touchable onPress={goToStory} accessibilityLabel={`The story of ${name}`} style={styles.story}>
          <View style={styles.play}>
            <Icon name="playFilled" size={14} color={Colors.white} />
          </View>
        </Touchable>
      ) : null}
      {item.is_t2_eligible ? <NextDayBand text={laterDayOf(item)} /> : null}
    </View>
  );
});

/**
 * A component of its own, so that only cards with a band subscribe to the remote constants.
 * Missing or empty colours there fall back to the built-in ones.
 */
function NextDayBand({ text }: { text: string }) {
  const { t2_background_color, t2_text_color } = useAppSelector(selectRemoteConstants).t2_order ?? {};
  return (
    <View style={[styles.band, { backgroundColor: t2_background_color || Colors.dPlus2BG }]}>
      <NoScaleText
        value={text}
        numberOfLines={1}
        style={[styles.bandText, { color: t2_text_color || Colors.dPlus2Text }]}
      />
    </View>
  );
}

/**
 * The tap area of the story is 96 by 80 (80% of the box's 120), far larger than the visible circle
 * of 28 in its lower right corner. The band lies along the bottom edge, and the box clips whatever
 * passes its rounded corners.
 */
const styles = StyleSheet.create({
  box: {
    width: 120,
    height: 120,
    borderRadius: 8,
    overflow: 'hidden',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dimmed: { opacity: 0.5 },
  picture: { width: 120, height: 120 },
  story: {
    position: 'absolute',
    width: '80%',
    height: 80,
    // Beside the middle, which the product needs for itself.
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
  },
  play: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.transparentColor,
  },
  band: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bandText: paragraph('regularItalic', 'xSmall'),
});
