// A row that comes to rest at every `step`, one at a time, however hard it is thrown.
import type { ReactNode, RefObject } from 'react';
import { Animated, type ScrollView, type ScrollViewProps } from 'react-native';

export interface SnappingRowProps
  extends Pick<ScrollViewProps, 'onScroll' | 'scrollEnabled' | 'contentContainerStyle'> {
  /** For `scrollTo`. */
  ref: RefObject<ScrollView | null>;
  step: number;
  /** The number of places where it can rest, and the one where it starts. */
  stops: number;
  start?: number;
  /** A finger, the mouse's button or the keyboard's focus is on it; or no longer. */
  onHold: (isHeld: boolean) => void;
  children: ReactNode;
}

export function SnappingRow({ step, stops: _, start = 0, onHold, ...rest }: SnappingRowProps) {
  const hold = () => onHold(true);
  const letGo = () => onHold(false);
  return (
    <Animated.ScrollView
      horizontal
      snapToInterval={step}
      disableIntervalMomentum
      decelerationRate={0}
      contentOffset={{ x: start * step, y: 0 }}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      // Once the row follows the finger, it no longer counts as a touch.
      onTouchStart={hold}
      onTouchEnd={letGo}
      onTouchCancel={letGo}
      onScrollBeginDrag={hold}
      onScrollEndDrag={letGo}
      {...rest}
    />
  );
}
