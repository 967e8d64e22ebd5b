import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG_STATIC } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { UspTimelineEntry } from '@/core/records/feed';
import { Picture } from '@/platform/Picture';

/** Step by step, each with its picture and the hour. */
export function Timeline({ steps }: { steps: UspTimelineEntry[] }) {
  return steps.map(({ image, text, text_color, title, sub_title }, index) => (
    <View key={index} style={styles.step}>
      <View>
        <Picture source={IMG_STATIC + image} style={styles.picture} />
        <NoScaleText value={text} style={[styles.hour, { color: text_color }]} />
      </View>
      <View style={styles.way}>
        <View style={styles.dot} />
        {index < steps.length - 1 && <View style={styles.line} />}
      </View>
      <View style={styles.texts}>
        <NoScaleText value={title} style={styles.title} />
        <NoScaleText value={sub_title} style={styles.text} />
      </View>
    </View>
  ));
}

const PICTURE_HEIGHT = 82;
const DOT = 18;

const styles = StyleSheet.create({
  step: { flexDirection: 'row', width: screenWidth, paddingLeft: 24, paddingRight: 16 },
  picture: { width: 103.32, height: PICTURE_HEIGHT, marginBottom: 16, borderRadius: 8 },
  hour: { position: 'absolute', top: 4, left: 0, right: 0, ...text('bold', 'regular'), textAlign: 'center' },
  way: { width: DOT, marginLeft: 12, marginRight: 19, alignItems: 'center' },
  // A green dot in a white ring, over the line that begins below it.
  dot: {
    zIndex: 1,
    width: DOT,
    height: DOT,
    borderWidth: 3,
    borderRadius: DOT / 2,
    borderColor: Colors.white,
    backgroundColor: Colors.frogGreen,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
  line: { flex: 1, width: 2, marginVertical: -5, backgroundColor: Colors.frogGreen },
  texts: { flex: 1, gap: 6, paddingBottom: 16 },
  title: text('bold', 'medium', Colors.black),
  text: { ...text('regular', 'regular', Colors.black), lineHeight: 19 },
});
