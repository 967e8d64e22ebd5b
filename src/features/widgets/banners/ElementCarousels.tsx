// Carousels of banners that know themselves where they lead: one design in three looks.
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NEW_BANNER } from '@/core/config/AppUrls';
import {
  CAROUSEL_BANNER_ASPECT_RATIO,
  CAROUSEL_BANNER_WIDTH,
  SMALL_CAROUSEL_BANNER_ASPECT_RATIO,
  SMALL_CAROUSEL_BANNER_WIDTH,
  screenWidth,
} from '@/core/look/sizes';
import type { ElementWidget } from '@/core/records/feed';
import { useAppStore } from '@/store';
import { elementClick } from '../frame/taps';
import { WidgetGround, WidgetPanel } from '../frame/WidgetPanel';
import type { WidgetProps } from '../host';
import { useIsInSight } from '../useIsInSight';
import { Banner, type BannerProps } from './Banner';
import { Carousel } from './Carousel';
import { Dots } from './Dots';
import { clonesPerSide, contentRatio, useAutoScroll, wholeNumber } from './settings';

type ElementWidgetProps = WidgetProps<ElementWidget>;

/** Thin strips. */
export function SmallImgWgt(props: ElementWidgetProps) {
  // Missing data counts as an empty list, for which `ElementCarousel` draws no banner.
  const { items = [], info } = props.widget.data ?? {};
  return (
    <View style={styles.strips}>
      <ElementCarousel
        {...props}
        look={strip}
        rowWidth={strip.width}
        clones={clonesPerSide(items.length, info)}
        interval={5000}
        renderDots={(active) => <Dots count={items.length} active={active} style={styles.cornerDots} />}
      />
    </View>
  );
}

/** Under a heading. It moves by itself only where the feed asks for it. */
export function SmallWgtCentre(props: ElementWidgetProps) {
  const { widget } = props;
  const { items = [], info } = widget.data ?? {};
  // May be undefined, and is handed on as it is: no usual speed steps in here, unlike in
  // `NewBanner`.
  const interval = useAutoScroll(widget);
  return (
    <WidgetPanel {...props} style={{ marginBottom: wholeNumber(widget.bottom_padding) }}>
      <ElementCarousel
        {...props}
        look={{ ...centre, aspectRatio: contentRatio(widget, centre.width) }}
        clones={clonesPerSide(items.length, info)}
        interval={interval}
        renderDots={(active) => <Dots count={items.length} active={active} isLight />}
      />
    </WidgetPanel>
  );
}

/** As large as the promotions. */
export function NewBanner(props: ElementWidgetProps) {
  const { widget, host } = props;
  const { items = [], info } = widget.data ?? {};
  // Decides how many rounds of clones stand on each side; a missing limit or 0 counts as 7. Seven
  // items get 5 rounds, 35 clones a side, and eight get 3 rounds, 24 a side. Whole rounds keep the
  // items in their order across the seam.
  const few = info?.length_check_Val || 7;
  return (
    <WidgetGround widget={widget} style={{ marginBottom: wholeNumber(widget.bottom_padding) }}>
      <ElementCarousel
        {...props}
        look={large}
        clones={(items.length <= few ? 5 : 3) * items.length}
        interval={host.homeCarouselSpeed || 3000}
        isNamed={false}
        firstRank={0}
        renderDots={(active) => (
          <Dots count={items.length} active={active} hasDot={(item) => Boolean(items[item].image)} />
        )}
      />
    </WidgetGround>
  );
}

/**
 * What differs between the looks; it is spread into each `Banner`, and its width is also the width
 * of a slide.
 */
type Look = Pick<BannerProps, 'width' | 'aspectRatio' | 'radius' | 'fit' | 'testID'>;

/**
 * The row gets this same width, so the padding around a slide is (width - width) / 2 = 0 and no
 * neighbour shows.
 */
const strip: Look = {
  width: SMALL_CAROUSEL_BANNER_WIDTH,
  aspectRatio: SMALL_CAROUSEL_BANNER_ASPECT_RATIO,
  radius: 12,
};
/**
 * Has no ratio and so is no `Look` yet: `SmallWgtCentre` adds the one that the widget's record
 * gives for this width.
 */
const centre = { width: screenWidth - 76, radius: 12, fit: 'contain', testID: 'BannersTouchable' } as const;
const large: Look = {
  width: CAROUSEL_BANNER_WIDTH,
  aspectRatio: CAROUSEL_BANNER_ASPECT_RATIO,
  radius: 8,
  testID: 'BannersItemTouchable',
};

interface ElementCarouselProps extends ElementWidgetProps {
  look: Look;
  /**
   * Without it the row is as wide as the screen, and the neighbours show at the sides.
   */
  rowWidth?: number;
  clones: number;
  /**
   * Left out, it isn't replaced by a default here.
   */
  interval?: number;
  /** In the reports of taps. */
  isNamed?: boolean;
  /**
   * Rank of item 0, to which the position is added. With 1, the second banner reports 2; with 0,
   * as in `NewBanner`, it reports 1.
   */
  firstRank?: number;
  renderDots: (active: number) => ReactNode;
}

/**
 * The part that the three looks share. It turns each element into a `Banner` whose tap goes to
 * `elementClick` together with the widget's props, and leaves the movement to `Carousel`. Clones
 * need no care here, since `Carousel` maps them back to their item before it uses `renderItem`'s
 * result.
 */
function ElementCarousel(props: ElementCarouselProps) {
  const { widget, look, rowWidth, clones, interval, isNamed, firstRank = 1, renderDots } = props;
  const items = widget.data?.items ?? [];
  const store = useAppStore();
  const isInSight = useIsInSight(props);
  const renderItem = (item: number) => (
    <Banner
      {...look}
      source={NEW_BANNER + items[item].image}
      name={items[item].name}
      onPress={() => elementClick(store, props, items[item], { rank: item + firstRank, isNamed })}
    />
  );
  // An empty list draws nothing. A single banner stands still, without clones or dots, and still
  // reports `firstRank` as its rank. The hooks above have to run in either case.
  if (items.length < 2) return items.length === 1 && renderItem(0);
  return (
    <Carousel
      count={items.length}
      clones={clones}
      slideWidth={look.width}
      width={rowWidth}
      interval={interval}
      isInSight={isInSight}
      renderItem={renderItem}
      renderDots={renderDots}
    />
  );
}

/**
 * `cornerDots` is placed against `strips`, so the bottom margin of 16 lies outside and the dots
 * stay on the picture.
 */
const styles = StyleSheet.create({
  strips: { marginHorizontal: 16, marginBottom: 16 },
  // Over the lower edge of the picture.
  cornerDots: { position: 'absolute', right: 12, bottom: 6 },
});
