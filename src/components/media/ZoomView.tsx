// Two fingers enlarge what stands inside; then one moves it. Until then, one finger belongs to the list around.
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  PanResponder,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import * as Animated from '@/platform/animated';
import { followWheel } from '@/platform/wheel';

interface ZoomViewProps {
  /** The list around stands still meanwhile. */
  onZoom: (isZoomed: boolean) => void;
  /** What is out of sight is of its own size again. */
  isInFront?: boolean;
  /** Its size. */
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

const MOST = 4;

export function ZoomView({ onZoom, isInFront = true, style, children }: ZoomViewProps) {
  const place = useRef<View>(null);
  const [isZoomed, setZoomed] = useState(false);
  const told = useRef(onZoom);
  told.current = onZoom;

  const [zoom] = useState(() =>
    createZoom((now) => {
      setZoomed(now);
      told.current(now);
    }),
  );
  useEffect(() => followWheel(place.current, zoom.by), [zoom]);
  useEffect(() => {
    if (!isInFront) zoom.by(0);
  }, [zoom, isInFront]);

  return (
    <View
      ref={place}
      {...zoom.hands}
      onLayout={({ nativeEvent }) => zoom.fit(nativeEvent.layout)}
      style={[styles.place, isZoomed ? ours : shared, style]}
    >
      <Animated.View style={[styles.content, { transform: zoom.transform }]}>{children}</Animated.View>
    </View>
  );
}

function createZoom(changed: (isZoomed: boolean) => void) {
  const [scale, translateX, translateY] = [1, 0, 0].map((start) => new Animated.Value(start)) as [
    Animated.Value,
    Animated.Value,
    Animated.Value,
  ];
  let now = { scale: 1, x: 0, y: 0 };
  let last: Hand | undefined;
  let place = { width: 0, height: 0 };

  function set(factor: number, dx: number, dy: number): void {
    const before = now.scale;
    const size = Math.min(MOST, Math.max(1, before * factor));
    // It never leaves its place.
    const within = (way: number, room: number) => {
      const most = ((size - 1) * room) / 2;
      return Math.min(most, Math.max(-most, way));
    };
    now = { scale: size, x: within(now.x + dx, place.width), y: within(now.y + dy, place.height) };
    scale.setValue(now.scale);
    translateX.setValue(now.x);
    translateY.setValue(now.y);
    if (before > 1 !== size > 1) changed(size > 1);
  }

  const isWanted = ({ nativeEvent }: GestureResponderEvent) =>
    nativeEvent.touches.length > 1 || now.scale > 1;
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: isWanted,
    onMoveShouldSetPanResponder: isWanted,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: () => {
      last = undefined;
    },
    onPanResponderMove: ({ nativeEvent }) => {
      const hand = handOf(nativeEvent.touches);
      if (last?.fingers === hand.fingers) set(hand.span / last.span, hand.x - last.x, hand.y - last.y);
      last = hand;
    },
  });

  return {
    transform: [{ translateX }, { translateY }, { scale }],
    hands: panHandlers,
    by: (factor: number) => set(factor, 0, 0),
    fit(size: typeof place): void {
      place = size;
    },
  };
}

interface Hand {
  fingers: number;
  /** Its middle. */
  x: number;
  y: number;
  /** Between the fingers; 1 for a single one. */
  span: number;
}

function handOf(touches: { pageX: number; pageY: number }[]): Hand {
  const [one, other = one] = touches;
  if (!one || !other) return { fingers: 0, x: 0, y: 0, span: 1 };
  return {
    fingers: touches.length,
    x: (one.pageX + other.pageX) / 2,
    y: (one.pageY + other.pageY) / 2,
    span: Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) || 1,
  };
}

// Which fingers a browser leaves to us: a name of CSS, which the types of React Native don't have.
const ours = { touchAction: 'none' } as ViewStyle;
const shared = { touchAction: 'pan-x pan-y' } as ViewStyle;

const styles = StyleSheet.create({
  place: { overflow: 'hidden' },
  content: { flex: 1, justifyContent: 'center' },
});
