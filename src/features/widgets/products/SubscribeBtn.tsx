// "Subscribe"; once the customer has, only a label, and a tap on it is a tap on the card.
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import type { ProductItem } from '@/core/records/product';

interface SubscribeBtnProps {
  item: ProductItem;
  onPress?: (item: ProductItem) => void;
  /** Colours in these two go before those of the product. */
  btnView: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

export function SubscribeBtn({ item, onPress, btnView, textStyle }: SubscribeBtnProps) {
  const { is_subscribed, subscribed_bg_color, subs_button_bg_color, subs_button_color } = item;
  if (is_subscribed) {
    return (
      <View style={[styles.box, { backgroundColor: subscribed_bg_color || Colors.waterBlue }, btnView]}>
        <NoScaleText value="Subscribed" style={[{ color: Colors.skyBlueDark }, textStyle]} />
      </View>
    );
  }
  return (
    <Touchable
      onPress={() => onPress?.(item)}
      accessibilityLabel={`Subscribe to ${item.name}`}
      style={[styles.box, { backgroundColor: subs_button_bg_color || Colors.skyBlueDark }, btnView]}
    >
      <NoScaleText value="Subscribe" style={[{ color: subs_button_color || Colors.white }, textStyle]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
