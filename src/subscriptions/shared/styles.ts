import { StyleSheet } from 'react-native';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';

/** What the cards of these screens have in common. */
export const cardStyles = StyleSheet.create({
  card: { marginHorizontal: 16, borderRadius: 14, backgroundColor: Colors.white, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: {
    flexShrink: 1,
    fontFamily: FontFamily.bold,
    fontSize: FontSize.regular,
    lineHeight: 20,
    color: Colors.black6,
  },
  small: {
    flexShrink: 1,
    fontFamily: FontFamily.regular,
    fontSize: FontSize.small,
    lineHeight: 18,
    color: Colors.greyishBrownFive,
  },
  heading: {
    marginHorizontal: 16,
    fontFamily: FontFamily.bold,
    fontSize: FontSize.regular,
    lineHeight: 20,
    color: Colors.black6,
  },
});
