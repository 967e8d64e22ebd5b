// The button area of a product card: the way into the cart, or to a subscription.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { NewAddBtn } from '@/features/product';

interface BtnComponentProps {
  item: ProductItem;
  isSubscriptionWd?: boolean;
  navToSubscription?: (item: ProductItem) => void;
  addProduct: (item: ProductItem) => void;
  removeProduct: (item: ProductItem) => void;
}

export const BtnComponent = memo(function BtnComponent(props: BtnComponentProps) {
  const { item, isSubscriptionWd, navToSubscription, addProduct, removeProduct } = props;
  if (isSubscriptionWd) return <SubscribeBtn item={item} onPress={() => navToSubscription?.(item)} />;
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

function SubscribeBtn({ item, onPress }: { item: ProductItem; onPress: () => void }) {
  if (item.is_subscribed) {
    return (
      <View style={[styles.button, styles.subscribed]}>
        <NoScaleText value="Subscribed" style={[styles.text, styles.subscribedText]} />
      </View>
    );
  }
  return (
    <Touchable onPress={onPress} accessibilityLabel={`Subscribe to ${item.name}`} style={styles.button}>
      <NoScaleText value="Subscribe" style={styles.text} />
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
  text: text('bold', 'small', Colors.white),
  subscribedText: { color: Colors.skyBlueDark },
});
