import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';

/** How something stands, in the service's colour for it. */
export const StatusChip = ({ status, color }: { status?: string; color?: string }) => (
  <View style={styles.chip}>
    <NoScaleText value={status} style={[styles.text, { color }]} />
  </View>
);

const styles = StyleSheet.create({
  chip: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, backgroundColor: Colors.white },
  text: text('bold', 'small'),
});
