// The small tables in the sheets of this feature.
import { StyleSheet } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';

/** To build the styles of a cell on. */
export const cellText = { ...text('regular', 'small'), lineHeight: 17 };

export const table = StyleSheet.create({
  frame: { borderWidth: 1, borderColor: Colors.greyborder1, borderRadius: 10, overflow: 'hidden' },
  /** The row above the others, with `caption`s in it. */
  head: { flexDirection: 'row', paddingVertical: 10, backgroundColor: Colors.whitesmoke },
  caption: { fontFamily: FontFamily.bold },
});
