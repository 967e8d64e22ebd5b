// The shop's promotions: a carousel, or one banner when there is no other.
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { BANNER_IMAG_URL, IMG } from '@/core/config/AppUrls';
import { CAROUSEL_BANNER_ASPECT_RATIO, CAROUSEL_BANNER_WIDTH } from '@/core/look/sizes';
import type { BannerElement, BannerWidget } from '@/core/records/feed';
import { Picture } from '@/platform/Picture';
import { useAppStore } from '@/store';
import type { WidgetProps } from '../host';
import { useIsInSight } from '../useIsInSight';
import { Banner, IsClone } from './Banner';
import { bannerClicked } from './bannerClicked';
import { Carousel } from './Carousel';
import { Dots } from './Dots';
import { bannerPress, lottieClicked } from './promotionTaps';
import { clonesPerSide } from './settings';

/**
 * Stands in where the host gives no speed, or 0.
 */
const USUAL_SPEED = 3000;

export function Banners(props: WidgetProps<BannerWidget>) {
  const { widget, host } = props;
  const { items = [], info } = widget.data ?? {};
  // Filtered before anything is counted, so that slides, dots, clones and ranks agree. Of a, b and
  // c with a lacking its picture, c is item 1 and is reported with rank 2.
  const banners = items.filter(({ image_id }) => image_id);
  const count = banners.length;
  const isInSight = useIsInSight(props);
  // Coming back to the screen lifts the lock on taps at once, without waiting for its timer. The
  // callback must stay the same one between renders, or the effect would run again with each of
  // them and lift the lock while a page is still opening.
  useFocusEffect(
    useCallback(() => {
      bannerClicked.val = false;
    }, []),
  );

  // Stands after the hooks, which have to run in the same order whether or not there are banners.
  if (count === 0) return null;
  // Items count from 0 and ranks from 1. A clone shows the same element as its original, so a tap
  // on either reports the same banner and rank.
  const renderItem = (item: number) => (
    <Promotion
      banner={banners[item]}
      isAlone={count === 1}
      onPress={() => bannerPress(host, banners[item], item + 1)}
    />
  );
  return (
    <View style={styles.widget}>
      {count === 1 ? (
        renderItem(0)
      ) : (
        <Carousel
          count={count}
          clones={clonesPerSide(count, info)}
          slideWidth={CAROUSEL_BANNER_WIDTH}
          interval={host.homeCarouselSpeed || USUAL_SPEED}
          isInSight={isInSight}
          renderItem={renderItem}
          renderDots={(active) => <Dots count={count} active={active} />}
        />
      )}
    </View>
  );
}

interface PromotionProps {
  banner: BannerElement;
  isAlone: boolean;
  onPress: () => void;
}

function Promotion({ banner, isAlone, onPress }: PromotionProps) {
  const { image_id, campaign_name, associated_banner_id, associated_banner_details: corner = {} } = banner;
  const store = useAppStore();
  const isClone = useContext(IsClone);
  // An id of 0 or an empty record means no corner. Beside other banners only a `LOTTIE` corner is
  // drawn, while a banner that is alone shows one of another type too: `IMAGE` appears with one
  // banner and not with two.
  const hasCorner =
    Boolean(associated_banner_id) &&
    Object.keys(corner).length > 0 &&
    (isAlone || corner.banner_type === 'LOTTIE');
  // The corner is a sibling of the banner and not its child, so its tap doesn't press the
  // promotion as well. Coming second, it lies on top.
  return (
    <View style={styles.promotion}>
      <Banner
        source={BANNER_IMAG_URL + image_id}
        name={campaign_name}
        width={CAROUSEL_BANNER_WIDTH}
        aspectRatio={CAROUSEL_BANNER_ASPECT_RATIO}
        radius={8}
        onPress={onPress}
        testID="BannersItemTouchable"
      />
      {hasCorner && (
        <Touchable
          onPress={() => lottieClicked(store, banner)}
          accessibilityLabel={corner.items?.name || 'Offer'}
          tabIndex={isClone ? -1 : 0}
          style={styles.corner}
        >
          <Picture source={IMG + corner.new_image_id} placeholder={false} style={styles.cornerPicture} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * `promotion` shrinks to the width of its picture, so the corner is placed against the picture and
 * not the screen, and reaches 5 beyond its right edge. Its height follows from the ratio: 100 /
 * 3.22 is about 31.
 */
const styles = StyleSheet.create({
  widget: { marginBottom: 16 },
  promotion: { alignSelf: 'center' },
  corner: { position: 'absolute', top: 0, right: -5 },
  cornerPicture: { width: 100, aspectRatio: 3.22 },
});
