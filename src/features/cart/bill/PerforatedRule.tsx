// Where a paper bill would be torn off.
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '@/components/marks/DashedLine';
import { Colors } from '@/core/look/Colors';

export function PerforatedRule() {
  return (
    <View style={styles.place}>
      <View style={[styles.notch, styles.left]} />
      <DashedLine
        dashLength={3}
        dashGap={4}
        dashThickness={1}
        dashColor={Colors.pinkishGreyTwo}
        style={styles.line}
      />
      <View style={[styles.notch, styles.right]} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexDirection: 'row', alignItems: 'center', height: 32, overflow: 'hidden' },
  line: { flex: 1, marginHorizontal: 8 },
  notch: { width: 8, height: 16, backgroundColor: Colors.whiteSix },
  left: { borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  right: { borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
});
