import { StyleSheet } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';

const small = paragraph('regular', 'small', Colors.warmGrey);

/** A product's name and what is said about it in small letters, wherever it is listed. */
export const productTexts = StyleSheet.create({
  name: { ...text('medium', 'regular'), lineHeight: 18 },
  small,
  /** A price that it no longer has. */
  struck: { ...small, textDecorationLine: 'line-through' },
});
