import { StyleSheet } from 'react-native';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';

/** A title and a few words about it, in the middle of a popup, a sheet or an empty page. Their place adds the margins. */
export const centredTexts = StyleSheet.create({
  title: {
    fontFamily: FontFamily.bold,
    fontSize: FontSize.large,
    lineHeight: 24,
    textAlign: 'center',
    color: Colors.black6,
  },
  text: {
    fontFamily: FontFamily.regular,
    fontSize: FontSize.regular,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.greyishBrownFive,
  },
});
