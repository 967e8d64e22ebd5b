import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** Scrolls a page so that whoever types sees the field and what is wrong with it, above the keyboard. */
export function useFieldsInView() {
  const page = useRef<ScrollView>(null);
  const top = useRef(0);
  const isTyping = useRef(false);
  const show = () => page.current?.scrollTo({ y: top.current, animated: true });
  return {
    page,
    /** The keyboard has taken its room. */
    onPageLayout() {
      if (isTyping.current) show();
    },
    onFieldsLayout({ nativeEvent }: LayoutChangeEvent) {
      top.current = nativeEvent.layout.y;
    },
    onFocus() {
      isTyping.current = true;
      show();
    },
    toEnd: () => page.current?.scrollToEnd({ animated: true }),
  };
}
