import { StyleSheet } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';

/** A title and a few words about it, in the middle of a popup, a sheet or an empty page. Their place adds the margins. */
export const centredTexts = StyleSheet.create({
  title: { ...paragraph('bold', 'large'), textAlign: 'center' },
  text: { ...paragraph('regular', 'regular', Colors.greyishBrownFive), textAlign: 'center' },
});
