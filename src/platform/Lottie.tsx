// Plays a vector animation. Whoever wants less motion sees its last picture.
import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { wantsLessMotion } from './lessMotion';

export interface LottieProps {
  /** A parsed animation file, or the address of one as { uri }. */
  source: Record<string, unknown> | { uri: string };
  loop?: boolean;
  /** Without `loop`: called at the end. */
  onAnimationFinish?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function Lottie({ source, loop = true, onAnimationFinish, style }: LottieProps) {
  const [isStill] = useState(wantsLessMotion);
  const finish = useEffectEvent(() => onAnimationFinish?.());
  useEffect(() => {
    if (isStill && !loop) finish();
  }, [isStill, loop]);

  return (
    <LottieView
      source={source as unknown as AnimationObject | { uri: string }}
      loop={loop}
      autoPlay={!isStill}
      progress={isStill ? 1 : undefined}
      onAnimationFinish={(isCancelled) => !isCancelled && onAnimationFinish?.()}
      style={style}
    />
  );
}
