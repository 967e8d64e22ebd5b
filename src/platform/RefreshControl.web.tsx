// react-native-web's own does nothing. The scrolling view hands itself in as the child.
import { type ReactNode, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type RefreshControlProps,
  StyleSheet,
  View,
} from 'react-native';
import { Colors } from '@/core/look/Colors';

const FAR_ENOUGH = 64;

export function RefreshControl(props: RefreshControlProps & { children?: ReactNode }) {
  const { refreshing, onRefresh, enabled = true, style, children } = props;
  const start = useRef<{ x: number; y: number } | null>(null);
  const [pulled, setPulled] = useState(0);

  const begin = ({ nativeEvent, currentTarget }: GestureResponderEvent) => {
    const scroller = (currentTarget as unknown as Element).firstElementChild;
    const mayPull = enabled && !refreshing && scroller !== null && scroller.scrollTop <= 0;
    const [{ pageX, pageY }] = nativeEvent.touches;
    start.current = mayPull ? { x: pageX, y: pageY } : null;
  };
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    if (!start.current) return;
    const [{ pageX, pageY }] = nativeEvent.touches;
    const down = pageY - start.current.y;
    const aside = Math.abs(pageX - start.current.x);
    // The first few points tell a pull from a scroll and from the swipe of a carousel.
    if (!pulled && Math.max(Math.abs(down), aside) < 8) return;
    if (!pulled && down < aside) start.current = null;
    else setPulled(Math.max(0, Math.min(down / 2, FAR_ENOUGH + 16)));
  };
  const end = () => {
    start.current = null;
    setPulled(0);
    if (pulled >= FAR_ENOUGH) onRefresh?.();
  };

  const place = refreshing ? FAR_ENOUGH : pulled;
  return (
    <View
      style={[style, styles.place]}
      onTouchStart={begin}
      onTouchMove={move}
      onTouchEnd={end}
      onTouchCancel={end}
    >
      {children}
      {place > 0 && (
        <View style={[styles.sign, { transform: [{ translateY: place }] }]} pointerEvents="none">
          <ActivityIndicator color={Colors.frogGreen} size={22} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  sign: {
    position: 'absolute',
    top: -44,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
  },
});
