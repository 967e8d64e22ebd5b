import type { StyleProp, ViewStyle } from 'react-native';
import { DashedLine } from '@/components/marks/DashedLine';
import { Colors } from '@/core/look/Colors';

/** Between the lines of a bill, and the parts of an order's card. */
export const DottedRule = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <DashedLine dashLength={1.5} dashThickness={1} dashColor={Colors.greyishTwo} style={style} />
);
