// CSS draws the gradient, without measuring the box first.
import { View, type ViewStyle } from 'react-native';
import type { GradientProps } from './Gradient';

const top = { x: 0, y: 0 };
const bottom = { x: 0, y: 1 };

export function Gradient({ colors, locations, start = top, end = bottom, style, children }: GradientProps) {
  const degrees = 90 + (Math.atan2(end.y - start.y, end.x - start.x) * 180) / Math.PI;
  const stops = colors.map((color, index) => (locations ? `${color} ${locations[index] * 100}%` : color));
  // A name of CSS, which the types of React Native don't have.
  const fill = { backgroundImage: `linear-gradient(${degrees}deg, ${stops.join(', ')})` } as ViewStyle;
  return <View style={[style, fill]}>{children}</View>;
}
