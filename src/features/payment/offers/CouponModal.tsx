import { CodeSheet } from '@/components/overlays/CodeSheet';
import type { WalletCouponAnswer } from '@/core/records/payment';

interface CouponModalProps {
  couponCode: string;
  customCoupon: (code: string) => void;
  applyCoupon: (code: string) => void;
  removeCoupon: () => void;
  /** With false: close it. */
  showModal: (isOpen: boolean) => void;
  isChecking: boolean;
  /** What the service says of the code, if it refuses it. */
  couponResponse: WalletCouponAnswer | null;
}

export function CouponModal(props: CouponModalProps) {
  const { couponCode, customCoupon, applyCoupon, couponResponse } = props;
  return (
    <CodeSheet
      title="Apply other offer code"
      code={couponCode}
      onChange={customCoupon}
      apply="APPLY"
      onApply={() => couponCode && applyCoupon(couponCode)}
      isChecking={props.isChecking}
      refusal={couponResponse?.success ? undefined : couponResponse?.message}
      onRemove={props.removeCoupon}
      onClose={() => props.showModal(false)}
    />
  );
}
