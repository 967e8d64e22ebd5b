import { StyleSheet, View } from 'react-native';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { screenHeight } from '@/core/look/sizes';

export function SafePlaceholder() {
  return (
    <View style={styles.page}>
      {[0.15, 0.33, 0.05].map((part) => (
        <SkeltonComponent
          key={part}
          height={part * screenHeight}
          backgroundColor="#0A7A45"
          shimmerColor="#1B8F57"
          style={styles.bar}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  bar: { width: '92%', marginTop: 30, borderRadius: 8 },
});
