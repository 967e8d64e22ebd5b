// Asks before a free item leaves the cart.
import { StyleSheet } from 'react-native';
import { ClosableSheet } from '@/components/ClosableSheet';
import { NoScaleText } from '@/components/NoScaleText';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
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
      <NoScaleText value={heading} style={styles.heading} />
      <NoScaleText value={text} style={styles.text} />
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
  heading: {
    fontFamily: FontFamily.bold,
    fontSize: FontSize.large,
    lineHeight: 24,
    textAlign: 'center',
    color: Colors.black6,
  },
  text: {
    marginTop: 8,
    marginBottom: 12,
    fontFamily: FontFamily.regular,
    fontSize: FontSize.regular,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.greyishBrownFive,
  },
});
