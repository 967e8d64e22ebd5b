/*
 * Draws a thin dashed rule by giving DashedLine fixed measures: dashes of 2 with gaps of 3.
 */
import { StyleSheet } from 'react-native';
import { DashedLine } from '@/components/DashedLine';
import { Colors } from '@/core/Colors';

/** Between the parts of a card. */
export const DottedRule = () => (
  <DashedLine
    dashLength={2}
    dashGap={3}
    dashThickness={1}
    dashColor={Colors.greyborder1}
    style={styles.rule}
  />
);

/**
 * A dash that runs past the edge is cut off.
 */
const styles = StyleSheet.create({ rule: { overflow: 'hidden' } });
