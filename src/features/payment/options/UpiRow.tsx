// Paying by UPI: a tile for each UPI app of the phone, and the way without one of them.
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { PAYMENT_ICON } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { InstalledUpiApp, PaymentOption, UpiAppIcon } from '@/core/records/payment';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { OfferTiles } from './OfferTiles';

interface UpiRowProps {
  option: PaymentOption;
  apps: InstalledUpiApp[];
  icons: UpiAppIcon[];
  tapped: PaymentOption | InstalledUpiApp | null;
  onPay: (option: PaymentOption, app?: InstalledUpiApp) => void;
}

export function UpiRow({ option, apps, icons, tapped, onPay }: UpiRowProps) {
  const { prefered, warning, offers, other_upi } = option;
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <View style={styles.mark}>
          <NoScaleText value="UPI" style={styles.markText} />
        </View>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.tiles}
        >
          {apps.map((app) => {
            const icon = icons.find(({ packageName }) => packageName === app.package);
            return (
              <Touchable
                key={app.package}
                accessibilityLabel={app.showName ? undefined : icon?.name}
                onPress={() => onPay(option, app)}
                style={styles.tile}
              >
                <View style={styles.card}>
                  {tapped === app ? (
                    <ActivityIndicator color={Colors.frogGreen} />
                  ) : (
                    <Picture source={PAYMENT_ICON + icon?.iconImage} fit="contain" style={styles.icon} />
                  )}
                </View>
                {app.title === prefered && (
                  <View style={styles.badge}>
                    <Icon name="starFilled" size={10} color={Colors.white} />
                  </View>
                )}
                {app.showName ? (
                  <NoScaleText value={icon?.name} numberOfLines={1} style={styles.name} />
                ) : null}
              </Touchable>
            );
          })}
        </ScrollView>
      </View>
      {warning ? <NoScaleText value={warning} numberOfLines={2} style={styles.warning} /> : null}
      <OfferTiles offers={offers} />
      {other_upi && (
        <Touchable testID="OtherUpiWithIntentClicked" onPress={() => onPay(other_upi)} style={styles.other}>
          <NoScaleText value={other_upi.title} style={styles.otherText} />
          {tapped === other_upi ? (
            <ActivityIndicator size="small" color={Colors.frogGreen} />
          ) : (
            <Icon name="right" size={16} color={Colors.lightGrey} />
          )}
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 14 },
  line: { flexDirection: 'row', paddingLeft: 16 },
  mark: {
    width: 40,
    height: 40,
    marginTop: 8,
    marginRight: 2,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.grey12,
  },
  markText: text('boldItalic', 'regular', Colors.cadmiumGreen),
  tiles: { paddingHorizontal: 4, paddingTop: 4 },
  tile: { width: 64, alignItems: 'center' },
  card: {
    width: 48,
    height: 48,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: Colors.borderGrey,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  icon: { width: 32, height: 32, borderRadius: 8 },
  badge: {
    position: 'absolute',
    top: -4,
    right: 2,
    width: 18,
    height: 18,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.frogGreen,
  },
  name: { marginTop: 6, ...text('regular', 'small') },
  warning: {
    marginTop: 8,
    marginLeft: 68,
    marginRight: 16,
    ...paragraph('regular', 'small', Colors.darkRed),
  },
  other: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    marginTop: 14,
    marginLeft: 68,
    marginRight: 16,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.borderGrey,
  },
  otherText: { flex: 1, ...text('medium', 'regular') },
});
