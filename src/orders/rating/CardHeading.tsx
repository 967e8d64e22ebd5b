import { StyleSheet } from 'react-native';
import { NoScaleText } from '@/components/NoScaleText';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';

export const CardHeading = ({ text }: { text?: string }) =>
  text ? <NoScaleText value={text} style={styles.heading} /> : null;

const styles = StyleSheet.create({
  heading: {
    fontFamily: FontFamily.bold,
    fontSize: FontSize.large,
    lineHeight: 24,
    textAlign: 'center',
    color: Colors.black6,
  },
});
