// The controls of the product cards. A card shows the first while its product is not in the cart, else the second.
import type { StyleProp, ViewStyle } from 'react-native';
import type { ProductItem } from '@/core/records/product';
import { AddButton } from './AddButton';
import { Stepper } from './Stepper';
import type { CartTap } from './useCartTaps';

interface CardButtonProps {
  item: ProductItem;
  /** The product is promoted under another one's card. */
  isPromoBanner: boolean;
  itemQtyAdded: CartTap;
  styleOfContainer?: StyleProp<ViewStyle>;
}

export function AddBtnWithIconComponent(props: CardButtonProps & { text: string }) {
  const { item, isPromoBanner, itemQtyAdded, styleOfContainer, text } = props;
  return (
    <AddButton
      name={item.name}
      text={text}
      onPress={() => itemQtyAdded(item, isPromoBanner)}
      style={styleOfContainer}
      testID={`AddProductLabel${item.id}`}
    />
  );
}

export function NewQtyComponent(props: CardButtonProps & { qty: number; itemQtyRemoved: CartTap }) {
  const { item, qty, isPromoBanner, itemQtyAdded, itemQtyRemoved, styleOfContainer } = props;
  return (
    <Stepper
      qty={qty}
      name={item.name}
      onMinus={() => itemQtyRemoved(item, isPromoBanner)}
      onPlus={() => itemQtyAdded(item, isPromoBanner)}
      style={styleOfContainer}
    />
  );
}
