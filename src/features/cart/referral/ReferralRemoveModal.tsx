// Asks before a free item leaves the cart.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import type { ProductItem } from '@/core/records/product';

interface ReferralRemoveModalProps {
  item: ProductItem;
  removeReferralItem: () => void;
  closeModal: () => void;
}

/**
 * Yes only reports the answer and No only asks to be closed; the sheet stays until the parent
 * stops drawing it. A tap outside doesn't count as an answer, so the item isn't kept or removed by
 * accident.
 */
export function ReferralRemoveModal({ item, removeReferralItem, closeModal }: ReferralRemoveModalProps) {
  // Both texts come with the item. If the heading is missing, the sheet's label is empty.
  const { referral_modal_heading: heading, referral_modal_text: text } = item;
  return (
    <ClosableSheet label={heading ?? ''} onClose={closeModal} staysOnOutsideTap>
      <NoScaleText value={heading} style={centredTexts.title} />
      <NoScaleText value={text} style={[centredTexts.text, styles.text]} />
      <View style={styles.buttons}>
        <Button outlined text="Yes" onPress={removeReferralItem} style={styles.button} />
        <Button text="No" onPress={closeModal} style={styles.button} />
      </View>
    </ClosableSheet>
  );
}

/**
 * Equal `flex` gives both buttons the same width, whatever their words.
 */
const styles = StyleSheet.create({
  text: { marginTop: 8 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 20 },
  button: { flex: 1 },
});
