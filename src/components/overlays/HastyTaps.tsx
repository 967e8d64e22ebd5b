import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { navigationRef } from '@/core/navigation';

const HASTE_MS = 400;
/** A finger doesn't come down twice on the same point. */
const REACH = 30;

interface HastyTapsProps {
  /** What lies on top. */
  layer?: string;
  children: ReactNode;
}

/**
 * Hasty fingers tap twice. When the first tap brings another screen or sheet, the second isn't meant for what stands
 * there now: for a moment that spot takes none.
 */
export function HastyTaps({ layer, children }: HastyTapsProps) {
  const root = useRef<View>(null);
  const last = useRef({ x: 0, y: 0, at: 0 });
  const [spot, setSpot] = useState<{ left: number; top: number }>();
  const screen = useScreenKey();

  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever something else lies under the finger
  useEffect(() => {
    const { x, y, at } = last.current;
    if (Date.now() - at > HASTE_MS) return;
    root.current?.measure((_x, _y, _width, _height, left, top) => setSpot({ left: x - left, top: y - top }));
  }, [layer, screen]);

  // Apart: what comes a little later mustn't leave the spot dead for good.
  useEffect(() => {
    if (!spot) return;
    const timer = setTimeout(setSpot, HASTE_MS, undefined);
    return () => clearTimeout(timer);
  }, [spot]);

  const noteTouch = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    last.current = { x: pageX - REACH, y: pageY - REACH, at: Date.now() };
    return false;
  };

  return (
    <View ref={root} onStartShouldSetResponderCapture={noteTouch} style={StyleSheet.absoluteFill}>
      {children}
      {/* Android leaves out views without a look of their own, unless told not to. */}
      {spot && <View collapsable={false} style={[styles.spot, spot]} />}
    </View>
  );
}

function useScreenKey(): string | undefined {
  const [key, setKey] = useState<string>();
  useEffect(() => navigationRef.addListener('state', () => setKey(navigationRef.getCurrentRoute()?.key)), []);
  return key;
}

const styles = StyleSheet.create({
  spot: { position: 'absolute', width: 2 * REACH, height: 2 * REACH },
});
