// Asks before a free item leaves the cart.
import { StyleSheet } from 'react-native';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import type { ProductItem } from '@/core/records/product';
import { TwoButtonComponent } from '../popups/CommonModal';

interface ReferralRemoveModalProps {
  item: ProductItem;
  removeReferralItem: () => void;
  closeModal: () => void;
}

export function ReferralRemoveModal({ item, removeReferralItem, closeModal }: ReferralRemoveModalProps) {
  const { referral_modal_heading: heading, referral_modal_text: text } = item;
  return (
    <ClosableSheet label={heading ?? ''} onClose={closeModal} staysOnOutsideTap>
      <NoScaleText value={heading} style={centredTexts.title} />
      <NoScaleText value={text} style={[centredTexts.text, styles.text]} />
      <TwoButtonComponent
        firstButton="Yes"
        onFirstBtnClick={removeReferralItem}
        secondButton="No"
        onSecondBtnClick={closeModal}
      />
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 8, marginBottom: 12 },
});
