// The stepper of a row in the cart, and of the help centre's lists, which count what is missing.
import type { StyleProp, ViewStyle } from 'react-native';
import type { Flag, ProductItem } from '@/core/records/product';
import { selectIsCartLocked, useAppSelector } from '@/store';
import { Stepper } from './Stepper';

interface QuantityComponentProps<Item> {
  qty: number;
  /** The help centre's lists have none. */
  item?: Item;
  itemQtyAdded: (item: Item) => void;
  itemQtyRemoved: (item: Item) => void;
  styleOfContainer?: StyleProp<ViewStyle>;
  /** Deals and free referral items can only be taken out. */
  isFlashDeal?: boolean;
  isReferralItem?: Flag;
  isFromCart?: boolean;
  /** Asks before a free item goes. */
  referralItemRemovedClick?: (item: Item) => void;
}

export function QuantityComponent<Item extends ProductItem>(props: QuantityComponentProps<Item>) {
  const { qty, itemQtyAdded, itemQtyRemoved, isFlashDeal, isReferralItem } = props;
  const item = props.item as Item;
  const isLocked = useAppSelector(selectIsCartLocked);
  const isFixed = Boolean(isFlashDeal || isReferralItem);
  const remove = isReferralItem ? (props.referralItemRemovedClick ?? itemQtyRemoved) : itemQtyRemoved;
  return (
    <Stepper
      qty={qty}
      name={item?.name}
      onMinus={() => remove(item)}
      onPlus={isFixed ? undefined : () => itemQtyAdded(item)}
      removes={props.isFromCart && (Boolean(isReferralItem) || (isFlashDeal && qty === 1))}
      disabled={isLocked}
      style={[props.styleOfContainer, isFixed && { width: 58 }]}
    />
  );
}
