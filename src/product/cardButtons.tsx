// The controls of the product cards. A card shows the first while its product is not in the cart, else the second.
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Colors } from '@/core/Colors';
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
      style={[styleOfContainer, isPromoBanner && styles.onPicture]}
    />
  );
}

const styles = StyleSheet.create({
  // The picture has a green corner for "Add", which would show around the signs.
  onPicture: { borderTopLeftRadius: 6, backgroundColor: Colors.white },
});
