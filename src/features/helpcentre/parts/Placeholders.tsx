/*
 * Fills a page with four blocks and tells assistive technology that it is loading.
 */
import { StyleSheet, View } from 'react-native';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';

/** Stand where cards will be. */
export function Placeholders() {
  return (
    <View role="progressbar" accessibilityLabel="Loading" style={styles.page}>
      {[0, 1, 2, 3].map((index) => (
        <SkeltonComponent key={index} height={200} style={styles.block} />
      ))}
    </View>
  );
}

/**
 * The blocks need 4 × 200 + 3 × 12 + 2 × 16 = 868 points, so a lower page cuts off the rest.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: 12, padding: 16, overflow: 'hidden' },
  block: { borderRadius: 16 },
});
