/*
 * Draws a line one unit high, centred at 93% of the width, with its spacing above it.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';

/** Between two cards of a list. */
export function Separator() {
  return <View style={styles.line} />;
}

const styles = StyleSheet.create({
  line: { alignSelf: 'center', marginTop: 16, width: '93%', height: 1, backgroundColor: Colors.appBgColor },
});
