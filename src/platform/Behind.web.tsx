import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** Something that must be answered first lies above. */
  covered: boolean;
  children: ReactNode;
}

/** Keeps screen readers and the keyboard out of what is covered, and gives the focus back afterwards. */
export function Behind({ covered, children }: Props) {
  const view = useRef<View>(null);

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!covered || !element) return;
    const focused = document.activeElement;
    element.inert = true;
    return () => {
      element.inert = false;
      if (!(focused instanceof HTMLElement) || !element.contains(focused)) return;
      // Until React has drawn all of this change, it keeps the focus where it was.
      queueMicrotask(() => focused.focus({ preventScroll: true }));
    };
  }, [covered]);

  return (
    <View ref={view} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
    </View>
  );
}
