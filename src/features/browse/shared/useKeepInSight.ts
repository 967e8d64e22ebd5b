import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { screenWidth } from '@/core/look/sizes';

const MARGIN = 16;

/** For a row of chips as wide as the screen: `keepInSight` is the `onLayout` of the chosen one. */
export function useKeepInSight() {
  const list = useRef<ScrollView>(null);
  const offset = useRef(0);
  return {
    row: {
      ref: list,
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        offset.current = nativeEvent.contentOffset.x;
      },
      scrollEventThrottle: 16,
    },
    keepInSight({ nativeEvent }: LayoutChangeEvent) {
      const { x, width } = nativeEvent.layout;
      const from = x + width + MARGIN - screenWidth;
      const to = Math.max(0, x - MARGIN);
      if (offset.current >= from && offset.current <= to) return;
      list.current?.scrollTo({ x: offset.current < from ? from : to });
    },
  };
}
