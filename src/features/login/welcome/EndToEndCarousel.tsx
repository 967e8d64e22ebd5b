// Pages that follow each other without an end, by themselves or under a finger.
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { itemAt, useLoop } from '@/components/lists/loop';
import { SnappingRow } from '@/platform/SnappingRow';

interface EndToEndCarouselProps<Item> {
  data: readonly Item[];
  itemWidth: number;
  autoplay: boolean;
  /** Milliseconds. */
  autoplayInterval: number;
  /** Told which of `data` shows. */
  setIndex: (index: number) => void;
  renderItem: (item: Item) => ReactNode;
}

export function EndToEndCarousel<Item>(props: EndToEndCarouselProps<Item>) {
  const { data, itemWidth, autoplay, autoplayInterval, setIndex, renderItem } = props;
  const loop = { count: data.length, clones: data.length };
  const { slide, follow, row } = useLoop({
    ...loop,
    slideWidth: itemWidth,
    interval: autoplayInterval,
    isInSight: autoplay,
  });
  const index = itemAt(slide, loop);
  useEffect(() => setIndex(index), [index, setIndex]);

  return (
    <SnappingRow {...row} onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}>
      {[...data, ...data, ...data].map((item, page) => (
        <View key={`item-${page}`} style={{ width: itemWidth }}>
          {renderItem(item)}
        </View>
      ))}
    </SnappingRow>
  );
}
