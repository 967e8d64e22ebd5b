// The line that tells how much of something has passed. Its widths are lengths on the screen, not percents.
import { View } from 'react-native';

interface PercentageBarProps {
  width: number;
  percentage?: number;
  height: number;
  backgroundColor: string;
  completedColor: string;
}

export function PercentageBar(props: PercentageBarProps) {
  const { width, percentage, height, backgroundColor, completedColor } = props;
  const filled = Math.min(percentage || 0, width);
  return (
    <View style={{ width, height, backgroundColor }}>
      <View style={{ width: filled, height, backgroundColor: completedColor }} />
    </View>
  );
}
