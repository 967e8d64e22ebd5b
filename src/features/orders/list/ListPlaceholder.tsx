// Has the shape of the list: the preferences, then the first orders.
import { StyleSheet, View } from 'react-native';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { Colors } from '@/core/look/Colors';

/**
 * Orders shows this while it is loading and has no items yet. The padding, the gaps between cards
 * and the pictures of 50 by 50 repeat the numbers in OrderCard, so a change there belongs here
 * too, or the page jumps when the orders come.
 */
export const ListPlaceholder = () => (
  <View>
    <View style={[styles.card, styles.preferences]}>
      <Bar width="50%" height={20} />
      <Bar width="70%" height={32} />
      <Bar width="70%" height={32} />
      <Bar width="70%" height={32} />
    </View>
    {[1, 2, 3].map((card) => (
      <View key={card} style={styles.card}>
        <Bar width="55%" height={18} />
        <Bar width="70%" height={12} />
        <View style={styles.pictures}>
          {[1, 2, 3, 4].map((picture) => (
            <Bar key={picture} width={50} height={50} />
          ))}
        </View>
        <Bar width="100%" height={28} />
      </View>
    ))}
  </View>
);

/**
 * The width goes in through the style, where a share of the card such as "55%" is as good as a
 * number.
 */
const Bar = ({ width, height }: { width: number | `${number}%`; height: number }) => (
  <SkeltonComponent height={height} backgroundColor={Colors.whiteSeven} style={[styles.bar, { width }]} />
);

/**
 * In the style list preferences comes after card, so its gap of 19 wins over 8.
 */
const styles = StyleSheet.create({
  card: { gap: 8, marginBottom: 8, padding: 16, backgroundColor: Colors.white },
  preferences: { gap: 19, marginTop: 8 },
  pictures: { flexDirection: 'row', gap: 8, marginVertical: 4 },
  bar: { borderRadius: 6 },
});
