// "Add", or the quantity once the product is in the cart. It follows the cart by itself.
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '@/core/look/Colors';
import type { ProductItem } from '@/core/records/product';
import { AddButton } from '../AddButton';
import { Stepper } from '../Stepper';
import { type CartTap, useQuantity } from '../useCartTaps';

export interface CartTaps {
  itemQtyAdded: CartTap;
  itemQtyRemoved: CartTap;
}

interface CartControlProps extends CartTaps {
  item: ProductItem;
  /** The product is promoted under another one's card. */
  isPromoBanner?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function CartControl(props: CartControlProps) {
  const qty = useQuantity(props.item);
  return qty > 0 ? <NewQtyComponent {...props} qty={qty} /> : <AddBtnWithIconComponent {...props} />;
}

function AddBtnWithIconComponent({ item, isPromoBanner = false, itemQtyAdded, style }: CartControlProps) {
  return (
    <AddButton
      name={item.name}
      onPress={() => itemQtyAdded(item, isPromoBanner)}
      style={style}
      testID={`AddProductLabel${item.id}`}
    />
  );
}

function NewQtyComponent(props: CartControlProps & { qty: number }) {
  const { item, qty, isPromoBanner = false, itemQtyAdded, itemQtyRemoved, style } = props;
  return (
    <Stepper
      qty={qty}
      name={item.name}
      onMinus={() => itemQtyRemoved(item, isPromoBanner)}
      onPlus={() => itemQtyAdded(item, isPromoBanner)}
      style={[style, isPromoBanner && styles.onPicture]}
    />
  );
}

const styles = StyleSheet.create({
  // The picture has a green corner for "Add", which would show around the signs.
  onPicture: { borderTopLeftRadius: 6, backgroundColor: Colors.white },
});
