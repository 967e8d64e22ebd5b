// Stands for the lines until the Cart is drawn.
import { StyleSheet, View } from 'react-native';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { Colors } from '@/core/look/Colors';
import { screenWidth } from '@/core/look/sizes';

export function CartPlaceholder() {
  return (
    <View style={styles.place}>
      {Array.from({ length: 8 }, (_, index) => (
        <SkeltonComponent key={index} height={110} backgroundColor={Colors.whiteSeven} style={styles.row} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, overflow: 'hidden', paddingTop: 18, gap: 18, alignItems: 'center' },
  row: { width: screenWidth * 0.92, borderRadius: 8 },
});
