import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/Colors';

/**
 * The dashed line between the rows of a card. It is the upper edge of a box: in a long list, a view for each dash would
 * be most of what the page has to lay out.
 */
export function Rule({ color = Colors.whiteSearchAddress }: { color?: string }) {
  return (
    <View style={styles.line}>
      <View style={[styles.box, { borderColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { alignSelf: 'stretch', height: 1, overflow: 'hidden' },
  box: { height: 4, borderWidth: 1, borderStyle: 'dashed' },
});
