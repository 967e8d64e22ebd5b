// A picture, a name and a price will stand here.
import { StyleSheet, View } from 'react-native';
import { screenWidth } from '@/core/look/sizes';
import { Bone } from '../shared/CardsPlaceholder';
import { Card } from './Card';

/**
 * The first bone is a square: the page's 5 and the card's 12 on each side take 34 from the screen
 * width, which is also what its height leaves off.
 */
export function PagePlaceholder() {
  return (
    <View style={styles.page}>
      <Card style={styles.card}>
        <Bone height={screenWidth - 34} width="100%" />
        <Bone height={24} width="60%" />
        <Bone height={16} width="80%" />
        <View style={styles.foot}>
          <Bone height={32} width={80} />
          <Bone height={32} width={75} />
        </View>
      </Card>
      <Card style={styles.card}>
        <Bone height={18} width="40%" />
        <Bone height={16} width="90%" />
      </Card>
    </View>
  );
}

/**
 * What does not fit on a low screen is cut off, since the page does not scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: 10, paddingTop: 5, paddingHorizontal: 5, overflow: 'hidden' },
  card: { gap: 12, padding: 12 },
  foot: { flexDirection: 'row', justifyContent: 'space-between' },
});
