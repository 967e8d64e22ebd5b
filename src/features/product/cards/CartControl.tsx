// "Add", or the quantity once the product is in the cart. It follows the cart by itself.
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '@/core/look/Colors';
import type { ProductItem } from '@/core/records/product';
import { AddButton } from '../AddButton';
import { Stepper } from '../Stepper';
import { type CartTaps, useQuantity } from '../useCartTaps';

/** Where a list doesn't say what taps do, nothing is sold. */
interface CartControlProps extends Partial<CartTaps> {
  item: ProductItem;
  /** The product is promoted under another one's card. */
  isPromoBanner?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function CartControl(props: CartControlProps) {
  const { item, isPromoBanner = false, itemQtyAdded, itemQtyRemoved, style } = props;
  const qty = useQuantity(item);
  if (!itemQtyAdded || !itemQtyRemoved) return null;
  const add = () => itemQtyAdded(item, isPromoBanner);
  if (!qty) {
    return <AddButton name={item.name} onPress={add} style={style} testID={`AddProductLabel${item.id}`} />;
  }
  return (
    <Stepper
      qty={qty}
      name={item.name}
      onMinus={() => itemQtyRemoved(item, isPromoBanner)}
      onPlus={add}
      style={[style, isPromoBanner && styles.onPicture]}
    />
  );
}

const styles = StyleSheet.create({
  // The picture has a green corner for "Add", which would show around the signs.
  onPicture: { borderTopLeftRadius: 6, backgroundColor: Colors.white },
});
