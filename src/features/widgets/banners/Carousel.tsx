// Banners in a row without an end. It moves on by itself, but never while it is touched or out of sight.
import { memo, type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { screenWidth } from '@/core/look/sizes';
import * as Animated from '@/platform/animated';
import { wantsLessMotion } from '@/platform/lessMotion';
import { SnappingRow } from '@/platform/SnappingRow';
import { IsClone } from './Banner';
import { itemAt, type Loop, originalOf, slidesIn } from './loop';

interface CarouselProps extends Loop {
  slideWidth: number;
  /** Of the row; the neighbours show in what it has more than a slide. */
  width?: number;
  /** Milliseconds that a banner stands; without it the row moves only by hand. */
  interval?: number;
  isInSight: boolean;
  renderItem: (item: number) => ReactNode;
  /** Gets the item in the middle. */
  renderDots: (active: number) => ReactNode;
}

/** After so many ms without a movement the row is at rest. */
const REST_MS = 100;
/** Slides that are drawn on each side of the one in the middle. */
const NEIGHBOURS = 2;

export function Carousel(props: CarouselProps) {
  // Other banners begin anew.
  return <LoopingRow key={`${props.count}+${props.clones}`} {...props} />;
}

function LoopingRow(props: CarouselProps) {
  const { count, clones, slideWidth, width = screenWidth, interval, isInSight, renderItem } = props;
  const loop = { count, clones };
  const row = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value(clones * slideWidth));
  const [onScroll] = useState(() => Animated.followRow(offset));
  const [scales] = useState(() =>
    Array.from({ length: count }, (_, item) => scaleOf(item, offset, slideWidth, loop)),
  );
  const [slide, setSlide] = useState(clones);
  const [isMoving, setMoving] = useState(false);
  const [isHeld, setHeld] = useState(false);

  useEffect(() => {
    let rest: ReturnType<typeof setTimeout>;
    const listener = offset.addListener(({ value }) => {
      setSlide(Math.round(value / slideWidth));
      setMoving(true);
      clearTimeout(rest);
      rest = setTimeout(setMoving, REST_MS, false);
    });
    return () => {
      offset.removeListener(listener);
      clearTimeout(rest);
    };
  }, [offset, slideWidth]);

  const original = originalOf(slide, loop);
  const isAtRest = !isMoving && !isHeld;

  useEffect(() => {
    if (!isAtRest) return;
    const moveTo = (next: number, animated: boolean) =>
      row.current?.scrollTo({ x: next * slideWidth, animated });
    if (slide !== original) {
      // From a clone to its original: nobody sees it, and there is always a way to go on.
      moveTo(original, false);
    } else if (interval && isInSight && !wantsLessMotion()) {
      const timer = setTimeout(moveTo, interval, slide + 1, true);
      return () => clearTimeout(timer);
    }
  }, [isAtRest, isInSight, interval, slide, original, slideWidth]);

  // An item and its clones are one and the same element, which isn't drawn again while the row moves.
  const items = useMemo(
    () =>
      scales.map((scale, item) => (
        <Animated.View key={item} style={{ transform: [{ scale }] }}>
          {renderItem(item)}
        </Animated.View>
      )),
    [scales, renderItem],
  );
  const isNear = (one: number, other: number) => Math.abs(one - other) <= NEIGHBOURS;
  const drawn = Array.from({ length: slidesIn(loop) }, (_, one) => one).filter(
    (one) => isNear(one, slide) || isNear(one, original),
  );
  const padding = (width - slideWidth) / 2;

  return (
    <>
      <SnappingRow
        ref={row}
        step={slideWidth}
        stops={slidesIn(loop)}
        start={clones}
        onHold={setHeld}
        onScroll={onScroll}
        contentContainerStyle={{ width: slidesIn(loop) * slideWidth + 2 * padding, paddingLeft: padding }}
      >
        {drawn.map((one, i) => (
          <Slide
            key={one}
            width={slideWidth}
            // In place of the slides that aren't drawn.
            before={(one - (drawn[i - 1] ?? -1) - 1) * slideWidth}
            isClone={one !== originalOf(one, loop)}
          >
            {items[itemAt(one, loop)]}
          </Slide>
        ))}
      </SnappingRow>
      {props.renderDots(itemAt(slide, loop))}
    </>
  );
}

interface SlideProps {
  width: number;
  before: number;
  /** A screen reader and the keyboard need each item once. */
  isClone: boolean;
  children: ReactNode;
}

const Slide = memo(function Slide({ width, before, isClone, children }: SlideProps) {
  return (
    <View aria-hidden={isClone} style={{ width, marginLeft: before }}>
      <IsClone value={isClone}>{children}</IsClone>
    </View>
  );
});

/**
 * The further an item is from the middle, the smaller it is, which also keeps it apart from its neighbours. Its clones
 * always have the same size as itself, or the jump from one to the other would show.
 */
function scaleOf(item: number, offset: Animated.Value, slideWidth: number, loop: Loop) {
  const stops = Array.from({ length: slidesIn(loop) + 1 }, (_, slide) => slide);
  return offset.interpolate({
    inputRange: stops.map((slide) => slide * slideWidth),
    outputRange: stops.map((slide) => (itemAt(slide, loop) === item ? 1 : 0.94)),
  });
}
