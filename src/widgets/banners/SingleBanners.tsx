// Widgets of one picture. What else the service sends with it is not shown.
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { BANNER_IMAG_URL, NEW_BANNER } from '@/core/AppUrls';
import type { BannerWidget, ElementWidget } from '@/core/records/feed';
import { BANNER_WIDTH, RECTANGULAR_ASPECT_RATIO, screenWidth } from '@/core/sizes';
import { useAppStore } from '@/store';
import { elementClick } from '../frame/taps';
import type { WidgetProps } from '../host';
import { Banner } from './Banner';

/** A wide promotion. */
export const InterstingTitle = memo(function InterstingTitle({ widget, host }: WidgetProps<BannerWidget>) {
  // Only the first item counts. Missing data and an empty list both give undefined, and then the
  // widget draws nothing.
  const [banner] = widget.data?.items ?? [];
  if (!banner) return null;
  // The tap goes to the host with the widget's rank; a host without btnClick lets it pass without
  // effect.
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
});

/** A square. */
export const BigBanner = memo(function BigBanner(props: WidgetProps<ElementWidget>) {
  const [element] = props.widget.data?.items ?? [];
  // Stands before the early return because React needs the same hooks in each render, also when an
  // element appears only later.
  const store = useAppStore();
  if (!element) return null;
  // Leaves 16 on either side: on a screen 360 wide the square measures 328.
  return (
    <Banner
      source={NEW_BANNER + element.image}
      name={element.name}
      width={screenWidth - 32}
      aspectRatio={1}
      radius={16}
      onPress={() => elementClick(store, props, element)}
      style={styles.widget}
    />
  );
});

/** From one edge of the screen to the other. */
export const EndtoEndBanner = memo(function EndtoEndBanner(props: WidgetProps<ElementWidget>) {
  const [element] = props.widget.data?.items ?? [];
  // As in BigBanner, the hook must run before the check for an element.
  const store = useAppStore();
  if (!element) return null;
  // Full width and no radius, so the corners stay square; a screen 360 wide gives a height of 288.
  // Unlike BigBanner, it passes isNamed as false with the tap.
  return (
    <Banner
      source={NEW_BANNER + element.image}
      name={element.name}
      width={screenWidth}
      aspectRatio={1.25}
      onPress={() => elementClick(store, props, element, { isNamed: false })}
      style={styles.widget}
    />
  );
});

/**
 * The gap to the next widget lies outside the picture.
 */
const styles = StyleSheet.create({ widget: { marginBottom: 16 } });
