/*
 * Draws a clock and a text side by side on a coloured strip, green unless `isGrey` is set. It has
 * no margins or padding of its own: the card around it gives those through `style`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { REFER_AND_EARN } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { Picture } from '@/platform/Picture';

interface ExpiryProps {
  value: string;
  clockIcon?: string;
  isGrey?: boolean;
  /**
   * Comes last in the style list, so it wins over the strip's own values. One card uses it for
   * padding, another to centre the content.
   */
  style: StyleProp<ViewStyle>;
}

/** The strip at the end of a card: until when it can be had. */
export function Expiry({ value, clockIcon, isGrey, style }: ExpiryProps) {
  return (
    <View style={[styles.strip, isGrey && styles.greyStrip, style]}>
      <Picture source={REFER_AND_EARN + clockIcon} placeholder={false} style={styles.clock} />
      <NoScaleText value={value} style={[styles.text, isGrey && styles.greyText]} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    backgroundColor: Colors.lightSage,
  },
  greyStrip: { backgroundColor: Colors.whiteTen },
  clock: { width: 14, height: 14 },
  text: text('medium', 'small', Colors.cadmiumGreen),
  greyText: { color: Colors.warmGrey },
});
