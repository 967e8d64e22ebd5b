// "Add", or the stepper once the product is in the cart. It follows the cart by itself, and only its own line.
import { memo } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { ProductItem } from '@/core/records/product';
import { selectIsCartLocked, useAppStore } from '@/store';
import { AddButton } from './AddButton';
import { Stepper, type StepperTestIDs } from './Stepper';
import { useQuantity } from './useCartTaps';

interface NewAddBtnProps {
  item: ProductItem;
  addProduct: (item: ProductItem) => void;
  removeProduct: (item: ProductItem) => void;
  btnView?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  bgColor?: string;
  textColor?: string;
  testIDs?: StepperTestIDs & { add: string };
}

export const NewAddBtn = memo(function NewAddBtn(props: NewAddBtnProps) {
  const { item, addProduct, removeProduct, btnView, textStyle, bgColor, textColor, testIDs } = props;
  const store = useAppStore();
  const qty = useQuantity(item);
  const look = { name: item.name, color: bgColor, textColor, style: btnView, textStyle };
  if (qty) {
    return (
      <Stepper
        {...look}
        qty={qty}
        onMinus={() => removeProduct(item)}
        onPlus={() => addProduct(item)}
        testIDs={testIDs}
      />
    );
  }
  const add = () => {
    if (!selectIsCartLocked(store.getState())) addProduct(item);
  };
  return <AddButton {...look} onPress={add} testID={testIDs?.add} />;
});
