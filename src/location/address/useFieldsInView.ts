import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { useWatched } from '@/core/watched';
import type { AddressForm } from './form';

/**
 * Scrolls a page to what the customer has to look at: the fields while something is typed, above the keyboard, and the
 * delivery times when nothing else is missing.
 */
export function useFieldsInView({ state }: AddressForm) {
  const page = useRef<ScrollView>(null);
  const sheetTop = useRef(0);
  const top = useRef(0);
  const isTyping = useRef(false);
  const show = () => page.current?.scrollTo({ y: sheetTop.current + top.current, animated: true });

  const lacksTime = useWatched(state, ({ isSlotMissing, missing }) => isSlotMissing && missing.length === 0);
  useEffect(() => {
    if (lacksTime) page.current?.scrollToEnd({ animated: true });
  }, [lacksTime]);

  return {
    page,
    /** The keyboard has taken its room. */
    onPageLayout() {
      if (isTyping.current) show();
    },
    /** Of what the fields stand in, when that isn't the page itself. */
    onSheetLayout({ nativeEvent }: LayoutChangeEvent) {
      sheetTop.current = nativeEvent.layout.y;
    },
    onFieldsLayout({ nativeEvent }: LayoutChangeEvent) {
      top.current = nativeEvent.layout.y;
    },
    onFocus() {
      isTyping.current = true;
      show();
    },
  };
}
