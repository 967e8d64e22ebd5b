// A few words about what stands below it.
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import { NoScaleText } from '../texts/NoScaleText';

interface BubbleProps {
  text?: string;
  color?: string;
  /** The end above which it points down. */
  tip?: 'left' | 'right';
  /** Its place and width. */
  style: StyleProp<ViewStyle>;
}

export function Bubble({ text, color = Colors.warmGrey, tip = 'left', style }: BubbleProps) {
  return (
    <View aria-live="polite" style={[styles.bubble, style]}>
      <NoScaleText value={text} style={[styles.text, { color }]} />
      <View style={[styles.tip, { [tip]: 24 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    padding: 10,
    borderRadius: 8,
    pointerEvents: 'none',
    backgroundColor: Colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.25)',
  },
  text: paragraph('regularItalic', 'small'),
  tip: {
    position: 'absolute',
    bottom: -5,
    width: 10,
    height: 10,
    backgroundColor: Colors.white,
    transform: [{ rotate: '45deg' }],
  },
});
