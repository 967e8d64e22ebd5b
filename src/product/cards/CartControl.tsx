// "Add", or the quantity once the product is in the cart. It follows the cart by itself.
import type { StyleProp, ViewStyle } from 'react-native';
import type { ProductItem } from '@/core/records/product';
import { AddBtnWithIconComponent, NewQtyComponent } from '../cardButtons';
import { type CartTap, useQuantity } from '../useCartTaps';

export interface CartTaps {
  itemQtyAdded: CartTap;
  itemQtyRemoved: CartTap;
}

interface CartControlProps extends CartTaps {
  item: ProductItem;
  isPromoBanner?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function CartControl(props: CartControlProps) {
  const { item, isPromoBanner = false, itemQtyAdded, itemQtyRemoved, style } = props;
  const qty = useQuantity(item);
  const control = { item, isPromoBanner, itemQtyAdded, styleOfContainer: style };
  return qty > 0 ? (
    <NewQtyComponent {...control} qty={qty} itemQtyRemoved={itemQtyRemoved} />
  ) : (
    <AddBtnWithIconComponent {...control} text="Add" />
  );
}
