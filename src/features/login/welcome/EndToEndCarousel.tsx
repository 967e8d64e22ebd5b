// Pages that follow each other without an end, by themselves or under a finger.
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { wantsLessMotion } from '@/platform/lessMotion';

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

/** After so many ms without a movement the pages are at rest. */
const REST_MS = 120;

export function EndToEndCarousel<Item>(props: EndToEndCarouselProps<Item>) {
  const { data, itemWidth, autoplay, autoplayInterval, setIndex, renderItem } = props;
  const list = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The pages stand there three times, and the middle ones show: so there is always another one on both sides.
  const [position, setPosition] = useState(data.length);
  const [isTouched, setTouched] = useState(false);

  const moveTo = (next: number, animated: boolean) =>
    list.current?.scrollTo({ x: next * itemWidth, animated });

  // biome-ignore lint/correctness/useExhaustiveDependencies: every page that comes to rest starts the wait anew
  useEffect(() => {
    if (!autoplay || isTouched || wantsLessMotion()) return;
    const timer = setTimeout(() => moveTo(position + 1, true), autoplayInterval);
    return () => clearTimeout(timer);
  }, [autoplay, autoplayInterval, isTouched, position]);

  useEffect(() => () => clearTimeout(rest.current), []);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const next = Math.round(nativeEvent.contentOffset.x / itemWidth);
    const index = next % data.length;
    setPosition(next);
    setIndex(index);
    clearTimeout(rest.current);
    // The same page of the middle ones: nobody sees the jump.
    rest.current = setTimeout(() => {
      if (next !== index + data.length) moveTo(index + data.length, false);
    }, REST_MS);
  };

  return (
    <ScrollView
      ref={list}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onContentSizeChange={() => moveTo(position, false)}
      onScroll={onScroll}
      onTouchStart={() => setTouched(true)}
      onTouchEnd={() => setTouched(false)}
      onTouchCancel={() => setTouched(false)}
      onScrollBeginDrag={() => setTouched(true)}
      onScrollEndDrag={() => setTouched(false)}
    >
      {[...data, ...data, ...data].map((item, page) => (
        <View key={`item-${page}`} style={{ width: itemWidth }}>
          {renderItem(item)}
        </View>
      ))}
    </ScrollView>
  );
}
