// Plays a vector animation.
import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

export interface LottieProps {
  /** A parsed animation file, or the address of one as { uri }. */
  source: Record<string, unknown> | { uri: string };
  loop?: boolean;
  /** Without `loop`: called at the end. */
  onAnimationFinish?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function Lottie({ source, loop = true, onAnimationFinish, style }: LottieProps) {
  return (
    <LottieView
      source={source as unknown as AnimationObject | { uri: string }}
      loop={loop}
      autoPlay
      onAnimationFinish={(isCancelled) => !isCancelled && onAnimationFinish?.()}
      style={style}
    />
  );
}
