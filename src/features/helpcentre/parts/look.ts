// What the pages of the help centre have in common.
import { StyleSheet } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';

export const look = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.paleGrey },
  page: { flexGrow: 1, gap: 12, padding: 16, paddingBottom: 20 },
  card: {
    padding: 16,
    borderRadius: 16,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.06)',
  },
  /** Above a card, or a group of choices. */
  heading: { marginTop: 8, ...paragraph('bold', 'medium') },
  /** On a card, or on a sheet. */
  headline: { ...paragraph('bold', 'medium'), textAlign: 'center' },
  title: paragraph('bold', 'regular'),
  text: paragraph('regular', 'regular'),
  note: { ...text('regular', 'small', Colors.greyishBrownFive), lineHeight: 17 },
  centred: { textAlign: 'center' },
  /** Below a row. */
  line: { borderBottomWidth: 1, borderColor: Colors.whiteSeven },
  /** The page's next step, always in reach. */
  footer: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: Colors.white,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.06)',
  },
});
