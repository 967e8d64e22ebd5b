// Offers a subscription, or says that the customer has one.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontSize, text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';

interface SubscribeChipProps {
  item: ProductItem;
  onPress: () => void;
  /**
   * Counts for the offer only; "Subscribed" can't be tapped anyway.
   */
  disabled?: boolean;
  /** The title stands alone, whatever else the offer says. */
  isShort?: boolean;
}

export function SubscribeChip({ item, onPress, disabled, isShort }: SubscribeChipProps) {
  if (!item.is_subscriptable) return null;
  // A plain view without `onPress`: once there is a subscription, the chip only informs.
  if (item.is_subscribed) {
    return (
      <View style={[styles.chip, styles.subscribed]}>
        <NoScaleText value="Subscribed" style={[styles.title, styles.subscribedText]} />
      </View>
    );
  }
  // An empty string means one line. With the flag set, the text "10% off" and no `isShort`, the
  // chip has two lines; if any of the three is lacking, the title stands alone.
  const offer = !isShort && item.should_show_subscribed_offer_text ? item.subscribed_offer_text : '';
  // The label adds the product's name, because the chips of a list may all bear the same title,
  // and falls back to "Subscribe" if there is none.
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      accessibilityLabel={`${item.subscribed_offer_title || 'Subscribe'} ${item.name.trim()}`}
      hitSlop={{ top: 6, bottom: 0, left: 7, right: 7 }}
      style={styles.chip}
    >
      <NoScaleText
        value={item.subscribed_offer_title}
        numberOfLines={1}
        style={[styles.title, offer ? styles.aboveOffer : null]}
      />
      {offer ? <NoScaleText value={offer} numberOfLines={1} style={styles.offer} /> : null}
    </Touchable>
  );
}

/**
 * The fixed 75 by 32 keeps the chip's size the same before and after subscribing. With an offer
 * below it the title drops to the smallest size here, so that two lines fit the height.
 */
const styles = StyleSheet.create({
  chip: {
    width: 75,
    height: 32,
    paddingHorizontal: 2,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.skyBlueDark,
  },
  title: text('bold', 'small', Colors.white),
  aboveOffer: { fontSize: FontSize.xSmall },
  offer: text('regular', 'xSmall', Colors.white),
  subscribed: { backgroundColor: Colors.skyBlueLight },
  subscribedText: { color: Colors.skyBlueDark },
});
