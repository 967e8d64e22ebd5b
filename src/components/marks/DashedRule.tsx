import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/core/look/Colors';

interface DashedRuleProps {
  color?: string;
  /** Its place: margins, width. */
  style?: StyleProp<ViewStyle>;
}

/**
 * The dashed line between the parts of a card. It is the upper edge of a box: in a long list, a view for each dash would
 * be most of what the page has to lay out.
 */
export const DashedRule = ({ color = Colors.greyborder1, style }: DashedRuleProps) => (
  <View style={[styles.line, style]}>
    <View style={[styles.box, { borderColor: color }]} />
  </View>
);

const styles = StyleSheet.create({
  line: { height: 1, overflow: 'hidden' },
  box: { height: 4, borderWidth: 1, borderStyle: 'dashed' },
});
