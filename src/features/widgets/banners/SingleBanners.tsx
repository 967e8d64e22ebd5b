// Widgets of one picture. What else the service sends with it is not shown.
import { StyleSheet } from 'react-native';
import { BANNER_IMAG_URL, NEW_BANNER } from '@/core/config/AppUrls';
import { BANNER_WIDTH, RECTANGULAR_ASPECT_RATIO, screenWidth } from '@/core/look/sizes';
import type { BannerWidget, ElementWidget } from '@/core/records/feed';
import { useAppStore } from '@/store';
import { elementClick } from '../frame/taps';
import type { WidgetProps } from '../host';
import { Banner, type BannerProps } from './Banner';

/** A wide promotion. */
export function InterstingTitle({ widget, host }: WidgetProps<BannerWidget>) {
  // Missing data and an empty list both end in `undefined` here, and then nothing is drawn.
  const [banner] = widget.data?.items ?? [];
  if (!banner) return null;
  // The picture comes from `new_image_id`, where the promotions in `Banners` use `image_id`. The
  // rank passed on is the widget's own, as there is no position within it. A host without
  // `btnClick` makes the tap do nothing.
  return (
    <Banner
      source={BANNER_IMAG_URL + banner.new_image_id}
      name={banner.campaign_name}
      width={BANNER_WIDTH}
      aspectRatio={RECTANGULAR_ASPECT_RATIO}
      radius={14}
      onPress={() => host.btnClick?.(banner, widget.rank)}
      testID="SingleBannerTouchable"
      style={styles.widget}
    />
  );
}

/** A square. */
export function BigBanner(props: WidgetProps<ElementWidget>) {
  return <ElementBanner {...props} look={square} />;
}

/** From one edge of the screen to the other. */
export function EndtoEndBanner(props: WidgetProps<ElementWidget>) {
  // The listing that opens doesn't learn the element's name, though the report of the tap still
  // carries it.
  return <ElementBanner {...props} look={wide} isNamed={false} />;
}

/**
 * `Banner` centres itself, which leaves 16 on each side: a screen 360 wide gets a square of 328.
 */
const square = { width: screenWidth - 32, aspectRatio: 1, radius: 16 };
/**
 * On a screen 360 wide this is 288 high.
 */
const wide = { width: screenWidth, aspectRatio: 1.25 };

interface ElementBannerProps extends WidgetProps<ElementWidget> {
  look: Pick<BannerProps, 'width' | 'aspectRatio' | 'radius'>;
  /** In the reports of taps. */
  isNamed?: boolean;
}

/**
 * `look` and `isNamed` are taken out, so `elementClick` receives just the widget's props. It gets
 * no rank either, and the report then has none.
 */
function ElementBanner({ look, isNamed, ...props }: ElementBannerProps) {
  const [element] = props.widget.data?.items ?? [];
  const store = useAppStore();
  if (!element) return null;
  return (
    <Banner
      {...look}
      source={NEW_BANNER + element.image}
      name={element.name}
      onPress={() => elementClick(store, props, element, { isNamed })}
      style={styles.widget}
    />
  );
}

const styles = StyleSheet.create({ widget: { marginBottom: 16 } });
