// The button area of a product card: the way into the cart, or to a subscription.
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { NewAddBtn } from '@/features/product';
import { SubscribeBtn } from './SubscribeBtn';

/**
 * The subscription pair matters only in a subscription widget, and the cart pair only outside one.
 */
interface BtnComponentProps {
  item: ProductItem;
  isSubscriptionWd?: boolean;
  navToSubscription?: (item: ProductItem) => void;
  addProduct: (item: ProductItem) => void;
  removeProduct: (item: ProductItem) => void;
}

/**
 * Memoised, so a card that is redrawn with the same item and callbacks leaves its button alone.
 */
export const BtnComponent = memo(function BtnComponent(props: BtnComponentProps) {
  const { item, isSubscriptionWd, navToSubscription, addProduct, removeProduct } = props;
  // The subscription goes first: such a card never shows the cart's button. An item already
  // subscribed gets a wider, paler button with dark text.
  if (isSubscriptionWd) {
    return (
      <SubscribeBtn
        item={item}
        onPress={navToSubscription}
        btnView={[styles.button, Boolean(item.is_subscribed) && styles.subscribed]}
        textStyle={item.is_subscribed ? styles.subscribedText : styles.text}
      />
    );
  }
  return (
    <NewAddBtn
      item={item}
      addProduct={addProduct}
      removeProduct={removeProduct}
      textStyle={styles.bold}
      testIDs={testIDs}
    />
  );
});

/**
 * Kept outside the component, so that each draw passes the same object.
 */
const testIDs = {
  add: 'Category Add Button Click',
  minus: 'Category Remove Button Click',
  quantity: 'Category Quantity View',
  plus: 'Category Add Quantity Click',
};

/**
 * `subscribed` is laid over `button` and changes only the width, from 75 to 90, and the ground;
 * height and corners stay.
 */
const styles = StyleSheet.create({
  bold: { fontFamily: FontFamily.bold },
  button: { width: 75, height: 32, borderRadius: 8, backgroundColor: Colors.skyBlueDark },
  subscribed: { width: 90, backgroundColor: Colors.skyBlueLight },
  text: text('bold', 'small', Colors.white),
  subscribedText: text('bold', 'small', Colors.skyBlueDark),
});
