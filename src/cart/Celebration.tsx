// Confetti over the foot of the screen.
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Colors } from '@/core/Colors';
import { screenWidth } from '@/core/sizes';
import { nativeDriver } from '@/platform/nativeDriver';

/**
 * The highest piece rises to 0.95 of this, 285, and with its own height of 12 still fits under the
 * edge where the stage cuts off.
 */
const HEIGHT = 300;
/**
 * Taken in turn, so the 40 pieces come to eight of each.
 */
const COLOURS = [Colors.yellowBright, Colors.mango, Colors.apple, Colors.skyBlueDark, Colors.pinkish];

/** Thrown up from the middle, each piece on a way of its own. */
const throwPiece = (_: unknown, index: number) => ({
  color: COLOURS[index % COLOURS.length],
  aside: (Math.random() - 0.5) * screenWidth * 1.2,
  top: HEIGHT * (0.4 + Math.random() * 0.55),
  highest: 0.3 + Math.random() * 0.3,
  turns: `${Math.round((Math.random() - 0.5) * 2000)}deg`,
});

export function Celebration({ duration }: { duration: number }) {
  // Drawn by lot once, in the initialiser. Were it done at each render, the pieces would jump to
  // new ways in the middle of their flight.
  const [pieces] = useState(() => Array.from({ length: 40 }, throwPiece));
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // One value from 0 to 1 moves all the pieces. It runs fast at first and slows down: at half
    // the duration it already stands at 0.75.
    const fall = Animated.timing(time, {
      toValue: 1,
      duration,
      easing: Easing.out(Easing.quad),
      useNativeDriver: nativeDriver,
      isInteraction: false,
    });
    fall.start();
    return () => fall.stop();
  }, [time, duration]);

  // Turns that value into a style. A piece with `top` 200 and `highest` 0.4 is 200 up when the
  // value is 0.4 and back at the foot at 1. Opacity stays full up to 0.8 and then fades.
  const along = (outputRange: number[] | string[], inputRange = [0, 1]) =>
    time.interpolate({ inputRange, outputRange });
  return (
    <View aria-hidden style={styles.stage}>
      {pieces.map(({ color, aside, top, highest, turns }, index) => (
        <Animated.View
          key={index}
          style={[
            styles.piece,
            {
              backgroundColor: color,
              opacity: along([1, 1, 0], [0, 0.8, 1]),
              transform: [
                { translateX: along([0, aside]) },
                { translateY: along([0, -top, 0], [0, highest, 1]) },
                { rotate: along(['0deg', turns]) },
              ],
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: HEIGHT,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  piece: { position: 'absolute', bottom: 0, left: '50%', width: 7, height: 12, borderRadius: 2 },
});
