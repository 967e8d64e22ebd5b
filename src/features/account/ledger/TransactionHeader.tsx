/*
 * Draws a strip of column titles that line up with the rows below, because the caller passes in
 * the rows' own styles.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';

interface TransactionHeaderProps {
  row: StyleProp<ViewStyle>;
  /**
   * The title is also the key, so no two columns may share one. The strip's styles come last and
   * win over the caller's.
   */
  titles: readonly (readonly [title: string, column: TextStyle])[];
}

/** Names the columns, above the list. */
export const TransactionHeader = ({ row, titles }: TransactionHeaderProps) => (
  <View style={[row, styles.strip]}>
    {titles.map(([title, column]) => (
      <NoScaleText key={title} value={title} numberOfLines={1} style={[column, styles.title]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  strip: { paddingVertical: 12, backgroundColor: Colors.greyishBrownFour },
  title: text('bold', 'small', Colors.white),
});
