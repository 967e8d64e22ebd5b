// Banners in a row without an end.
import { memo, type ReactNode, useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { itemAt, type Loop, type LoopSettings, originalOf, slidesIn, useLoop } from '@/components/lists/loop';
import { screenWidth } from '@/core/look/sizes';
import * as Animated from '@/platform/animated';
import { SnappingRow } from '@/platform/SnappingRow';
import { IsClone } from './Banner';

interface CarouselProps extends LoopSettings {
  /** Of the row; the neighbours show in what it has more than a slide. */
  width?: number;
  renderItem: (item: number) => ReactNode;
  /** Gets the item in the middle. */
  renderDots: (active: number) => ReactNode;
}

/** Slides that are drawn on each side of the one in the middle. */
const NEIGHBOURS = 2;

export function Carousel(props: CarouselProps) {
  // Other banners begin anew.
  return <LoopingRow key={`${props.count}+${props.clones}`} {...props} />;
}

function LoopingRow(props: CarouselProps) {
  const { count, clones, slideWidth, width = screenWidth, renderItem } = props;
  const loop = { count, clones };
  const { slide, follow, row } = useLoop(props);
  const [offset] = useState(() => new Animated.Value(clones * slideWidth));
  const [onScroll] = useState(() => Animated.followRow(offset));
  const [scales] = useState(() =>
    Array.from({ length: count }, (_, item) => scaleOf(item, offset, slideWidth, loop)),
  );

  useEffect(() => {
    const listener = offset.addListener(({ value }) => follow(value));
    return () => offset.removeListener(listener);
  }, [offset, follow]);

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
  const original = originalOf(slide, loop);
  const drawn = Array.from({ length: row.stops }, (_, one) => one).filter(
    (one) => isNear(one, slide) || isNear(one, original),
  );
  const padding = (width - slideWidth) / 2;

  return (
    <>
      <SnappingRow
        {...row}
        onScroll={onScroll}
        contentContainerStyle={{ width: row.stops * slideWidth + 2 * padding, paddingLeft: padding }}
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
