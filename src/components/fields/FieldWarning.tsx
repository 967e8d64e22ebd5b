// What is wrong with the field above it, which it points to.
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import { saidAtOnce } from '@/platform/saidAtOnce';
import { NoScaleText } from '../texts/NoScaleText';

export function FieldWarning({ text }: { text: string }) {
  return (
    <View {...saidAtOnce} style={styles.bubble}>
      <View style={styles.pointer} />
      <NoScaleText value={`⚠️ ${text}`} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    marginTop: 12,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 12,
    backgroundColor: Colors.lightGolden,
  },
  pointer: {
    position: 'absolute',
    top: -5,
    left: 20,
    width: 12,
    height: 12,
    transform: [{ rotate: '45deg' }],
    backgroundColor: Colors.lightGolden,
  },
  text: paragraph('regularItalic', 'small', Colors.newRed),
});
