// Offers on recharges, for the screens that add money: they keep the code, and have it checked. The sheets are fetched
// when they first open, and are open for as long as they are mounted.
import { useLater } from '@/components/useLater';
import type { BenefitModalProps } from './BenefitModal';
import type { CouponModalProps } from './CouponModal';

export { CouponComponent } from './CouponComponent';

const fetchCouponModal = async () => (await import('./CouponModal')).CouponModal;
const fetchBenefitModal = async () => (await import('./BenefitModal')).BenefitModal;

/** Where a code is typed. */
export function CouponModal(props: CouponModalProps) {
  const Modal = useLater(true, fetchCouponModal);
  return Modal && <Modal {...props} />;
}

/** What an offer is good for; without one, what reward money is. */
export function BenefitModal(props: BenefitModalProps) {
  const Modal = useLater(true, fetchBenefitModal);
  return Modal && <Modal {...props} />;
}
