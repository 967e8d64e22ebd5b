// The sheets about offers, fetched when they first open: where a code is typed, and what an offer is good for.
import { useLater } from '@/components/pages/useLater';
import { useWatched } from '@/core/state/watched';
import { type OfferVisit, typeCode } from './codes';

const fetchCouponModal = async () => (await import('./CouponModal')).CouponModal;
const fetchBenefitModal = async () => (await import('./BenefitModal')).BenefitModal;

interface OfferSheetsProps {
  visit: OfferVisit;
  /** Has the typed code checked. */
  onApply: () => void;
  onRemove: () => void;
  /** With false: close the sheet for typing a code. */
  showModal: (isOpen: boolean) => void;
  /** Closes the explanation. */
  onExplain: () => void;
}

export function OfferSheets({ visit, onApply, onRemove, showModal, onExplain }: OfferSheetsProps) {
  const { toggleModal, benefitModalVisible, couponCode, isChecking, walletCoupon } = useWatched(
    visit.state,
    (now) => now,
  );
  const CouponModal = useLater(toggleModal, fetchCouponModal);
  const BenefitModal = useLater(benefitModalVisible, fetchBenefitModal);
  return (
    <>
      {toggleModal && CouponModal && (
        <CouponModal
          couponCode={couponCode}
          customCoupon={(code) => typeCode(visit, code)}
          applyCoupon={onApply}
          removeCoupon={onRemove}
          showModal={showModal}
          isChecking={isChecking}
          couponResponse={walletCoupon}
        />
      )}
      {benefitModalVisible && BenefitModal && (
        <BenefitModal data={walletCoupon?.info} showBenefitModal={onExplain} />
      )}
    </>
  );
}
