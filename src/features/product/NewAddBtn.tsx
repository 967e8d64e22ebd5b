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
  const { item, addProduct, btnView, textStyle, bgColor, textColor, testIDs } = props;
  const store = useAppStore();
  const qty = useQuantity(item);
  if (qty) return <Qty {...props} qty={qty} />;
  return (
    <AddButton
      name={item.name}
      onPress={() => {
        if (!selectIsCartLocked(store.getState())) addProduct(item);
      }}
      color={bgColor}
      textColor={textColor}
      style={btnView}
      textStyle={textStyle}
      testID={testIDs?.add}
    />
  );
});

const Qty = memo(function Qty(props: NewAddBtnProps & { qty: number }) {
  const { qty, item, addProduct, removeProduct, btnView, textStyle, bgColor, textColor, testIDs } = props;
  return (
    <Stepper
      qty={qty}
      name={item.name}
      onMinus={() => removeProduct(item)}
      onPlus={() => addProduct(item)}
      testIDs={testIDs}
      color={bgColor}
      textColor={textColor}
      style={btnView}
      textStyle={textStyle}
    />
  );
});
