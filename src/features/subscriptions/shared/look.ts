// What the screens of the subscriptions have in common.
import { StyleSheet } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';

export const look = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.paleGrey },
  card: { marginHorizontal: 16, borderRadius: 14, backgroundColor: Colors.white, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1, ...paragraph('bold', 'regular') },
  small: { flexShrink: 1, ...text('regular', 'small', Colors.greyishBrownFive), lineHeight: 18 },
  heading: { marginHorizontal: 16, ...paragraph('bold', 'regular') },
});
