// Stands where the first product cards will.
import { StyleSheet, View } from 'react-native';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { Colors } from '@/core/look/Colors';

/**
 * Returns the five cards without a view around them, so the parent lays them out. Their number and
 * order are fixed, which makes the numbers good enough as keys.
 */
export function CardsPlaceholder() {
  return [0, 1, 2, 3, 4].map((card) => (
    <View key={card} style={styles.card}>
      <Bone height={120} width={120} />
      <View style={styles.about}>
        <Bone height={18} width="90%" />
        <Bone height={14} width="60%" />
        <View style={styles.foot}>
          <Bone height={20} width={56} />
          <Bone height={32} width={75} />
        </View>
      </View>
    </View>
  ));
}

/**
 * The corners are a third of the height, at most 10: a bone 18 high gets 6, one 120 high gets 10.
 */
export function Bone({ height, width }: { height: number; width: number | `${number}%` }) {
  return (
    <SkeltonComponent
      height={height}
      backgroundColor={Colors.whiteSix}
      shimmerColor={Colors.white}
      style={{ width, borderRadius: Math.min(10, height / 3) }}
    />
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 16 },
  about: { flex: 1, gap: 10 },
  foot: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
});
