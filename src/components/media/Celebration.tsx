// Confetti, thrown up from the foot of its place.
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { screenWidth } from '@/core/look/sizes';
import * as Animated from '@/platform/animated';

const COLOURS = [Colors.yellowBright, Colors.mango, Colors.apple, Colors.skyBlueDark, Colors.pinkish];

const slowingDown = (part: number) => part * (2 - part);

/** From the middle, each piece on a way of its own. */
const throwPiece = (index: number, width: number, height: number) => ({
  color: COLOURS[index % COLOURS.length],
  aside: (Math.random() - 0.5) * width * 1.2,
  top: height * (0.4 + Math.random() * 0.55),
  highest: 0.3 + Math.random() * 0.3,
  turns: `${Math.round((Math.random() - 0.5) * 2000)}deg`,
});

interface CelebrationProps {
  /** Milliseconds */
  duration: number;
  width?: number;
  height?: number;
  onEnd?: () => void;
}

export function Celebration({ duration, width = screenWidth, height = 300, onEnd }: CelebrationProps) {
  const [pieces] = useState(() => Array.from({ length: 40 }, (_, index) => throwPiece(index, width, height)));
  const [time] = useState(() => new Animated.Value(0));
  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    const fall = Animated.timing(time, { toValue: 1, duration, easing: slowingDown });
    fall.start(({ finished }) => finished && end());
    return () => fall.stop();
  }, [time, duration]);

  const along = (outputRange: number[] | string[], inputRange = [0, 1]) =>
    time.interpolate({ inputRange, outputRange });
  return (
    <View aria-hidden style={[styles.stage, { height }]}>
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
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  piece: { position: 'absolute', bottom: 0, left: '50%', width: 7, height: 12, borderRadius: 2 },
});
