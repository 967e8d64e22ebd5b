// Celebrates what neighbours have brought.
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/components/buttons/CloseButton';
import { Overlay } from '@/components/overlays';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { useAnimation } from '@/core/look/animations';
import { Colors } from '@/core/look/Colors';
import { FontFamily, paragraph } from '@/core/look/Fonts';
import type { ReferralEarnings } from '@/core/records/cart';
import { Lottie } from '@/platform/Lottie';
import { Picture } from '@/platform/Picture';
import Face_Popper from '@/res/images/face_popper.webp';
import { SavingsListItem, SavingsListSingleItem } from './SavingsListItem';

/**
 * Draws the earnings it is given and keeps no state. The close button and the overlay share the
 * same `close`, so the caller has one place in which to drop the data.
 */
export function ReferralEarningModal({ data, close }: { data: ReferralEarnings; close: () => void }) {
  // May be empty at first. The modal doesn't wait for it: the card is drawn at once, and the
  // confetti joins when there is an animation to play, once through.
  const confetti = useAnimation('orderSuccessReferLottieJson');
  // Without a list the card shows its texts and no entries. A single entry gets the wide card with
  // the clock and expiry, while several get narrow ones without. Index keys suffice, as the
  // entries hold no state of their own.
  const savings = data.savings_list ?? [];
  // The confetti comes before the card and so lies beneath it.
  return (
    <Overlay label={data.heading ?? ''} onClose={close} placement="full">
      {confetti && (
        <View aria-hidden style={styles.confetti}>
          <Lottie source={confetti} loop={false} style={StyleSheet.absoluteFill} />
        </View>
      )}
      <View style={styles.place}>
        <CloseButton onPress={close} />
        <View style={styles.card}>
          <View style={styles.headingRow}>
            <NoScaleText value={data.heading} style={styles.heading} />
            <Picture source={Face_Popper} placeholder={false} style={styles.face} />
          </View>
          <NoScaleText value={data.sub_heading} style={[centredTexts.text, styles.text]} />
          <NoScaleText value={data.savings_text} style={[centredTexts.text, styles.text, styles.savings]} />
          <View style={styles.list}>
            {savings.length === 1 ? (
              <SavingsListSingleItem item={savings[0]} clockIcon={data.clock_icon} />
            ) : (
              savings.map((item, index) => <SavingsListItem key={index} item={item} />)
            )}
          </View>
        </View>
      </View>
    </Overlay>
  );
}

/**
 * Both layers let touches through: the confetti takes none, and `box-none` takes them only on the
 * button and the card, not on the space around them. In the list, two narrow cards of 130 with the
 * gap of 10 are 270 wide, just like the single card. A third wraps onto the next row, centred,
 * where there is no room for it.
 */
const styles = StyleSheet.create({
  confetti: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  place: { marginHorizontal: 16, pointerEvents: 'box-none' },
  card: { padding: 20, borderRadius: 20, backgroundColor: Colors.white },
  headingRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  heading: { flexShrink: 1, ...paragraph('bold', 'large', Colors.greenBilling), textAlign: 'center' },
  face: { width: 22, height: 22 },
  text: { marginTop: 6 },
  savings: { fontFamily: FontFamily.medium, color: Colors.black6 },
  list: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 10,
    rowGap: 12,
    marginTop: 16,
  },
});
