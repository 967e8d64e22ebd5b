// A dashed line in one drawing: in a long list, a view for each dash would be most of what the page has to lay out.
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Line, Svg } from '@/platform/svg';

interface DashedLineProps {
  axis?: 'horizontal' | 'vertical';
  dashGap?: number;
  dashLength?: number;
  dashThickness?: number;
  dashColor?: string;
  /** Its place, and how long it is. */
  style?: StyleProp<ViewStyle>;
}

/** Its place cuts the line: one of "100%" would stay as it is on Android when its place grows. */
const FAR = 2000;

export function DashedLine(props: DashedLineProps) {
  const { axis, dashGap = 2, dashLength = 4, dashThickness = 2, dashColor = '#000', style } = props;
  const isUpright = axis === 'vertical';
  const middle = dashThickness / 2;
  const way = isUpright ? { x1: middle, x2: middle, y2: FAR } : { y1: middle, y2: middle, x2: FAR };
  return (
    <View style={[isUpright ? { width: dashThickness } : { height: dashThickness }, style]}>
      <Svg aria-hidden style={{ position: 'absolute', width: '100%', height: '100%' }}>
        <Line
          {...way}
          stroke={dashColor}
          strokeWidth={dashThickness}
          strokeDasharray={`${dashLength} ${dashGap}`}
        />
      </Svg>
    </View>
  );
}
