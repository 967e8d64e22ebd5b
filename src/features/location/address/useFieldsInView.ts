import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { useWatched } from '@/core/state/watched';
import type { AddressForm } from './form';

/** Between a field and the keyboard. */
const GAP = 16;

/**
 * Scrolls a page to what the customer has to look at: the fields while something is typed, above the keyboard, and the
 * delivery times when nothing else is missing.
 */
export function useFieldsInView({ state }: AddressForm) {
  const page = useRef<ScrollView>(null);
  const sheetTop = useRef(0);
  const top = useRef(0);
  const pageHeight = useRef(0);
  /** Where the field ends that is typed into; 0 before there is one. */
  const typed = useRef(0);
  const show = () => {
    // A short phone has no room for all of them.
    const above = Math.max(0, typed.current + GAP - pageHeight.current);
    page.current?.scrollTo({ y: sheetTop.current + top.current + above, animated: true });
  };

  const lacksTime = useWatched(state, ({ isSlotMissing, missing }) => isSlotMissing && missing.length === 0);
  useEffect(() => {
    if (lacksTime) page.current?.scrollToEnd({ animated: true });
  }, [lacksTime]);

  return {
    page,
    /** The keyboard has taken its room. */
    onPageLayout({ nativeEvent }: LayoutChangeEvent) {
      pageHeight.current = nativeEvent.layout.height;
      if (typed.current) show();
    },
    /** Of what the fields stand in, when that isn't the page itself. */
    onSheetLayout({ nativeEvent }: LayoutChangeEvent) {
      sheetTop.current = nativeEvent.layout.y;
    },
    onFieldsLayout({ nativeEvent }: LayoutChangeEvent) {
      top.current = nativeEvent.layout.y;
    },
    onFocus(end: number) {
      typed.current = end;
      show();
    },
  };
}
