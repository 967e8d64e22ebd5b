import { StyleSheet, View } from 'react-native';
import { DashedLine } from '@/components/marks/DashedLine';
import { Colors } from '@/core/look/Colors';

/** Below the text that it stands beside, and as wide. */
export function DottedUnderline() {
  return (
    <View style={styles.place}>
      <DashedLine dashLength={1.5} dashThickness={1} dashColor={Colors.warmGrey} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: -3 },
});
