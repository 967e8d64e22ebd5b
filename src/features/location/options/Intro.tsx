// Opens the choice of a place: the pin falls on its point, and flies up to where the page has its picture.
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { Colors } from '@/core/look/Colors';
import { screenHeight } from '@/core/look/sizes';
import * as Animated from '@/platform/animated';
import { onBackOrEscape } from '@/platform/back';
import pin from '@/res/images/map_pin.webp';

const FALL_MS = 900;
const RIPPLE_MS = 1400;
const FLIGHT_AT_MS = 2000;
const FLIGHT_MS = 1000;
const END_MS = 3150;

/** The page's own pin, and where its middle is. */
export const END_PIN = 80;
export const PIN_TOP = 72;
const END_TOP = PIN_TOP + END_PIN / 2;

/** Down, and twice up again a little. */
function bounce(part: number): number {
  const back = (from: number, to: number, height: number) => {
    const way = (2 * (part - from)) / (to - from) - 1;
    return 1 - height * (1 - way * way);
  };
  if (part < 0.5) return (part / 0.5) ** 2;
  return part < 0.8 ? back(0.5, 0.8, 0.12) : back(0.8, 1, 0.03);
}

export function Intro({ onEnd }: { onEnd: () => void }) {
  const [fall] = useState(() => new Animated.Value(0));
  const [ripple] = useState(() => new Animated.Value(0));
  const [flight] = useState(() => new Animated.Value(0));
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const at = (ms: number, step: () => void) => setTimeout(step, ms);
    Animated.timing(fall, { toValue: 1, duration: FALL_MS, easing: bounce }).start();
    const timers = [
      at(FALL_MS / 2, () => Animated.timing(ripple, { toValue: 1, duration: RIPPLE_MS }).start()),
      at(FLIGHT_AT_MS, () => Animated.timing(flight, { toValue: 1, duration: FLIGHT_MS }).start()),
      at(END_MS, () => end()),
    ];
    const stopBack = onBackOrEscape(() => {
      end();
      return true;
    });
    return () => {
      timers.forEach(clearTimeout);
      stopBack();
    };
  }, [fall, ripple, flight]);

  const between = (value: Animated.Value, from: number, to: number) =>
    value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.page]}>
      <Animated.View
        style={[
          styles.ripple,
          { opacity: between(ripple, 0.35, 0), transform: [{ scale: between(ripple, 0, 1) }] },
        ]}
      >
        <View style={styles.ring} />
      </Animated.View>
      <Animated.View
        style={{
          transform: [
            { translateY: between(flight, 0, END_TOP - screenHeight / 2) },
            { scale: between(flight, 1, END_PIN / PIN) },
          ],
        }}
      >
        <Animated.View style={{ transform: [{ translateY: between(fall, -screenHeight / 2 - PIN, 0) }] }}>
          <Drawing source={pin} style={styles.pin} />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const PIN = 155;
const RIPPLE = 220;

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
  pin: { width: PIN, height: PIN },
  // Flat on the ground, around the tip.
  ripple: { position: 'absolute', top: '50%', marginTop: PIN / 2 - RIPPLE / 2 },
  ring: {
    width: RIPPLE,
    height: RIPPLE,
    borderRadius: RIPPLE / 2,
    transform: [{ scaleY: 0.35 }],
    backgroundColor: Colors.frogGreen,
  },
});
