// The stepper of a line. Deals and free items can only be taken out, and the free ones not before a question.
import { StyleSheet } from 'react-native';
import type { ProductItem } from '@/core/records/product';
import { Stepper } from '@/features/product';
import { selectIsCartLocked, useAppSelector } from '@/store';
import type { CartVisit } from '../visit/CartVisit';
import { newItemQtyAdded, newItemQtyRemoved } from '../visit/lineChanges';
import { referralItemRemovedClick } from '../visit/referral';

interface QuantityComponentProps {
  visit: CartVisit;
  item: ProductItem;
  qty: number;
}

export function QuantityComponent({ visit, item, qty }: QuantityComponentProps) {
  const isLocked = useAppSelector(selectIsCartLocked);
  const isReferralItem = Boolean(item.is_referral_item);
  const isFlashDeal = Boolean(item.flashIcon);
  const canGrow = !isReferralItem && !isFlashDeal;
  const remove = isReferralItem ? referralItemRemovedClick : newItemQtyRemoved;
  return (
    <Stepper
      qty={qty}
      name={item.name}
      onMinus={() => remove(visit, item)}
      onPlus={canGrow ? () => newItemQtyAdded(visit, item) : undefined}
      removes={isReferralItem || (isFlashDeal && qty === 1)}
      disabled={isLocked}
      style={[styles.place, item.reward_amount === 0 && styles.higher, !canGrow && styles.narrow]}
    />
  );
}

const styles = StyleSheet.create({
  place: { position: 'relative', bottom: 8 },
  higher: { bottom: 12 },
  narrow: { width: 58 },
});
