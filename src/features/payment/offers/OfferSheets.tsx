// The sheets about offers, fetched when they first open: where a code is typed, and what an offer is good for.
import { useLater } from '@/components/pages/useLater';
import { useWatched } from '@/core/state/watched';
import { type OfferVisit, typeCode } from './codes';

const fetchCodeSheet = async () => (await import('@/components/overlays/CodeSheet')).CodeSheet;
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
  const CodeSheet = useLater(toggleModal, fetchCodeSheet);
  const BenefitModal = useLater(benefitModalVisible, fetchBenefitModal);
  return (
    <>
      {toggleModal && CodeSheet && (
        <CodeSheet
          title="Apply other offer code"
          code={couponCode}
          onChange={(code) => typeCode(visit, code)}
          apply="APPLY"
          onApply={() => couponCode && onApply()}
          isChecking={isChecking}
          refusal={walletCoupon?.success ? undefined : walletCoupon?.message}
          onRemove={onRemove}
          onClose={() => showModal(false)}
        />
      )}
      {benefitModalVisible && BenefitModal && (
        <BenefitModal data={walletCoupon?.info} showBenefitModal={onExplain} />
      )}
    </>
  );
}
