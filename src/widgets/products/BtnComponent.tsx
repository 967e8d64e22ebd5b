// The button area of a product card: the way into the cart, or to a subscription.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/NoScaleText';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import type { ProductItem } from '@/core/records/product';
import { NewAddBtn } from '@/product';

interface BtnComponentProps {
  item: ProductItem;
  isOOS?: boolean;
  isSubscriptionWd?: boolean;
  navToSubscription?: (item: ProductItem) => void;
  addProduct: (item: ProductItem) => void;
  removeProduct: (item: ProductItem) => void;
}

export const BtnComponent = memo(function BtnComponent(props: BtnComponentProps) {
  const { item, isOOS, isSubscriptionWd, navToSubscription, addProduct, removeProduct } = props;
  if (isOOS) return null;
  if (isSubscriptionWd) {
    const isSubscribed = Boolean(item.is_subscribed);
    return (
      <SubscribeBtn
        title={isSubscribed ? 'Subscribed' : 'Subscribe'}
        subscribed={isSubscribed}
        name={item.name}
        onClick={() => navToSubscription?.(item)}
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

const testIDs = {
  add: 'Category Add Button Click',
  minus: 'Category Remove Button Click',
  quantity: 'Category Quantity View',
  plus: 'Category Add Quantity Click',
};

interface SubscribeBtnProps {
  title: string;
  subscribed: boolean;
  /** Of the product. */
  name: string;
  onClick: () => void;
}

function SubscribeBtn({ title, subscribed, name, onClick }: SubscribeBtnProps) {
  const text = (
    <NoScaleText value={title} style={[styles.text, subscribed && { color: Colors.skyBlueDark }]} />
  );
  if (subscribed) return <View style={[styles.button, styles.subscribed]}>{text}</View>;
  return (
    <Touchable onPress={onClick} accessibilityLabel={`${title} to ${name}`} style={styles.button}>
      {text}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 75,
    height: 32,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.skyBlueDark,
  },
  bold: { fontFamily: FontFamily.bold },
  subscribed: { width: 90, backgroundColor: Colors.skyBlueLight },
  text: { fontFamily: FontFamily.bold, fontSize: FontSize.small, color: Colors.white },
});
