// The sheet for a coupon that has no card. It closes once its code is on the bill.
import { useState } from 'react';
import { CodeSheet } from '@/components/overlays/CodeSheet';
import { useWatched } from '@/core/state/watched';
import type { CartVisit } from '../visit/CartVisit';
import { applyTypedCode, customCoupon, showModal } from '../visit/coupons';

export function NewModal({ visit }: { visit: CartVisit }) {
  const [code, setCode] = useState('');
  const { cartCouponList, couponRefusal, wish } = useWatched(visit.state, (all) => all);
  const type = (typed: string) => {
    setCode(typed);
    customCoupon(visit);
  };
  return (
    <CodeSheet
      title={cartCouponList?.title_text}
      code={code}
      onChange={type}
      apply="Apply"
      onApply={() => applyTypedCode(visit, code)}
      isChecking={code !== '' && wish.couponCode === code}
      refusal={couponRefusal?.message}
      onRemove={() => type('')}
      onClose={() => showModal(visit, false)}
    />
  );
}
