// What a way to pay brings back, under its row.
import { ScrollView, StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { PaymentOption } from '@/core/records/payment';

interface OfferTilesProps {
  offers: PaymentOption['offers'];
  /** Without it the tiles only tell. */
  onPress?: () => void;
}

export function OfferTiles({ offers, onPress }: OfferTilesProps) {
  if (!offers?.length) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.strip}
    >
      {offers.map(({ title, description }) => (
        <Touchable key={title} disabled={!onPress} onPress={onPress} style={styles.tile}>
          <NoScaleText value={title} style={styles.title} />
          <NoScaleText value={description} numberOfLines={onPress ? undefined : 2} style={styles.text} />
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 10, paddingLeft: 68, paddingRight: 16, paddingBottom: 14 },
  tile: { width: 168, borderRadius: 10, backgroundColor: Colors.veryLightPink1, overflow: 'hidden' },
  title: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    ...text('bold', 'small', Colors.brownish),
    backgroundColor: Colors.newLightOrange,
  },
  text: {
    paddingHorizontal: 10,
    paddingVertical: 8,
    ...paragraph('regular', 'small', Colors.greyishBrownFive),
  },
});
