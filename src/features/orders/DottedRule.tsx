import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { DashedLine } from '@/components/marks/DashedLine';
import { Colors } from '@/core/look/Colors';

/** Between the parts of a card. */
export const DottedRule = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <DashedLine dashLength={1.5} dashThickness={1} dashColor={Colors.greyishTwo} style={[styles.rule, style]} />
);

const styles = StyleSheet.create({ rule: { overflow: 'hidden' } });
