// When the ordered products leave their fields. The Cart has asked for it; the answer may come later than the screen.
import { ScrollView, StyleSheet, View } from 'react-native';
import { DashedRule } from '@/components/marks/DashedRule';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG, SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { useAppSelector } from '@/store';

/**
 * Takes no props: it reads the harvest answer straight from the store, so it appears by itself
 * when the answer arrives, even if the page around it was drawn long before.
 */
export function HarvestingStrip() {
  const answer = useAppSelector(({ checkoutReducer }) => checkoutReducer.harvestData);
  // The empty object stands in while there is no answer, so that taking it apart doesn't throw.
  const { heading, header_img, harvesting_data } = answer ?? {};
  // No answer, an answer without a list and an empty list end the same way: no card, not even its
  // heading. The return has to stay below the selector, as hooks must run on each render.
  if (!harvesting_data?.length) return null;
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View style={styles.sign}>
          <Drawing source={IMG + header_img} style={styles.signPicture} />
        </View>
        <NoScaleText value={heading} style={styles.heading} />
      </View>
      <DashedRule style={styles.rule} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.list}>
        {harvesting_data.map(({ img, harvesting_text, harvesting_time, timing_color }, index) => (
          <View key={index} style={styles.entry}>
            <View style={styles.round}>
              <Drawing source={SMALL_IMAGE_URL + img} style={styles.picture} />
            </View>
            <NoScaleText value={harvesting_text} numberOfLines={2} style={styles.text} />
            <NoScaleText value={harvesting_time} style={[styles.time, { color: timing_color }]} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The sign's margin of -30 against the card's padding of 14 lifts it at most 16 above the edge,
 * which is the gap that the panel of OrderConfirmed leaves between its parts. The card must not
 * hide its overflow, or the sign would be cut. A picture of 56 by 56 has a diagonal of about 79.2,
 * so its corners just fit into the circle of 80; the sign's picture of 32, with about 45.3, fits
 * into 48.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 14, borderRadius: 14, backgroundColor: Colors.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16, paddingBottom: 12 },
  // It rises above the card's edge.
  sign: {
    width: 48,
    height: 48,
    marginTop: -30,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  signPicture: { width: 32, height: 32 },
  heading: { flex: 1, ...text('bold', 'regular') },
  rule: { marginHorizontal: 16 },
  list: { gap: 12, padding: 16 },
  entry: { width: 84, alignItems: 'center' },
  round: {
    width: 80,
    height: 80,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.lightgreenBg,
  },
  // Produce reaches into the corners of its picture, which the circle would cut off.
  picture: { width: 56, height: 56 },
  text: { marginTop: 8, ...text('regular', 'small'), textAlign: 'center' },
  time: { marginTop: 2, ...text('bold', 'small'), textAlign: 'center' },
});
