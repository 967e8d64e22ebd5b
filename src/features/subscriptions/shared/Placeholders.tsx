// Stand in for what comes, in its shape.
import { StyleSheet, View } from 'react-native';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { Colors } from '@/core/look/Colors';
import { look } from './look';

const bar = (height: number, width: `${number}%`) => (
  <SkeltonComponent height={height} shimmerColor={Colors.whiteSix} style={[styles.bar, { width }]} />
);

export function ProductPlaceholder() {
  return (
    <View style={[look.card, styles.product]}>
      <View style={styles.picture}>{bar(68, '100%')}</View>
      <View style={styles.lines}>
        {bar(16, '60%')}
        {bar(12, '45%')}
        {bar(18, '30%')}
      </View>
    </View>
  );
}

/** Four plans, and the choices below them. */
export function PlanPlaceholder() {
  return (
    <View style={[look.card, styles.plan]}>
      {bar(18, '35%')}
      <View style={styles.chips}>
        {bar(40, '47%')}
        {bar(40, '47%')}
        {bar(40, '47%')}
        {bar(40, '47%')}
      </View>
      {bar(30, '100%')}
      {bar(30, '100%')}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderRadius: 8 },
  product: { flexDirection: 'row', gap: 16, padding: 14 },
  picture: { width: 74 },
  lines: { flex: 1, gap: 8 },
  plan: { gap: 16, padding: 16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 10 },
});
