// One way to pay: its picture and name, what to know about it, and what it brings.
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { PAYMENT_ICON } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { isNarrow } from '@/core/look/sizes';
import type { PaymentOption } from '@/core/records/payment';
import { Icon } from '@/platform/Icon';
import { OfferTiles } from './OfferTiles';

interface PaymentOptionRowProps {
  option: PaymentOption;
  /** Its checkout is being opened. */
  isBusy: boolean;
  onPress: () => void;
}

export function PaymentOptionRow({ option, isBusy, onPress }: PaymentOptionRowProps) {
  const { icon, title, warning, prefered, prefered_icon, offers, payment_method_id } = option;
  return (
    <>
      <Touchable
        onPress={onPress}
        accessibilityLabel={payment_method_id === undefined ? title : undefined}
        style={styles.row}
      >
        <View style={styles.picture}>
          {icon ? <Drawing source={PAYMENT_ICON + icon} style={styles.icon} /> : null}
          {prefered === true && prefered_icon ? (
            <Drawing source={PAYMENT_ICON + prefered_icon} style={styles.badge} />
          ) : null}
        </View>
        <View style={styles.texts}>
          {payment_method_id === undefined ? null : <NoScaleText value={title} style={styles.title} />}
          {warning ? (
            <NoScaleText value={warning} numberOfLines={isNarrow ? 3 : 2} style={styles.warning} />
          ) : null}
        </View>
        {isBusy ? (
          <ActivityIndicator color={Colors.frogGreen} />
        ) : (
          <Icon name="right" size={18} color={Colors.lightGrey} />
        )}
      </Touchable>
      <OfferTiles offers={offers} onPress={onPress} />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 68,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  picture: {
    width: 40,
    height: 40,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.grey12,
  },
  icon: { width: 28, height: 28 },
  badge: { position: 'absolute', top: -6, left: -6, width: 18, height: 18 },
  texts: { flex: 1, gap: 2 },
  title: text('medium', 15),
  warning: paragraph('regular', 'small', Colors.darkRed),
});
