// The dashed rules between sections, in bills, timelines and address cards.
import { useMemo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { screenWidth } from '@/core/look/sizes';

interface DashedLineProps {
  /** A vertical line is as long as its caller makes it. */
  axis?: 'horizontal' | 'vertical';
  dashGap?: number;
  dashLength?: number;
  dashThickness?: number;
  dashColor?: string;
  style?: StyleProp<ViewStyle>;
}

export function DashedLine({
  axis = 'horizontal',
  dashGap = 2,
  dashLength = 4,
  dashThickness = 2,
  dashColor = '#000',
  style,
}: DashedLineProps) {
  const isRow = axis === 'horizontal';
  const [length, setLength] = useState(isRow ? screenWidth - 50 : 0);
  const dashes = Math.ceil(length / (dashGap + dashLength));
  const dash = useMemo<ViewStyle>(
    () => ({
      backgroundColor: dashColor,
      ...(isRow
        ? { width: dashLength, height: dashThickness, marginRight: dashGap }
        : { width: dashThickness, height: dashLength, marginBottom: dashGap }),
    }),
    [isRow, dashColor, dashGap, dashLength, dashThickness],
  );

  return (
    <View
      style={[style, { flexDirection: isRow ? 'row' : 'column' }]}
      onLayout={({ nativeEvent: { layout } }) => setLength(isRow ? layout.width : layout.height)}
    >
      {Array.from({ length: dashes }, (_, index) => (
        <View key={index} style={dash} />
      ))}
    </View>
  );
}
