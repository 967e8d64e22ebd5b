/*
 * Shows where the delivery goes: the customer's name and two lines of address beside a pin. It
 * takes no props and reads all of it from the store, so it follows the address in force there
 * rather than one kept with an order. The shared helpers turn the address record into text.
 */
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '@/components/DashedLine';
import { NoScaleText } from '@/components/NoScaleText';
import { getAddressNew, getFormattedLocationNew } from '@/core/address';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import { Icon } from '@/platform/Icon';
import { selectAddress, useAppSelector } from '@/store';

export function AddressSection() {
  const address = useAppSelector(selectAddress);
  // Config and drawer data may not be there yet, hence the optional steps: flags and name are then
  // undefined, and the section is drawn all the same. Picking single values keeps other changes in
  // the store from drawing it again.
  const flags = useAppSelector(({ appReducer }) => appReducer.appConfig?.address_flags);
  const name = useAppSelector(({ appReducer }) => appReducer.drawerData?.consumer_info?.name);
  return (
    <View style={styles.section}>
      <NoScaleText value="Delivery Address" style={styles.caption} />
      <DashedLine
        dashLength={3}
        dashGap={3}
        dashThickness={1}
        dashColor={Colors.greyborder1}
        style={styles.rule}
      />
      <View style={styles.row}>
        <Icon name="pin" size={20} color={Colors.frogGreen} />
        <View style={styles.lines}>
          <NoScaleText value={name} style={styles.name} />
          <NoScaleText value={getAddressNew(address, Boolean(address?.society_name))} style={styles.text} />
          <NoScaleText value={getFormattedLocationNew(address, flags)} style={styles.text} />
        </View>
      </View>
    </View>
  );
}

/**
 * There is no padding at the bottom, so what comes next has to bring its own space. The lines take
 * the width left by the pin, which makes a long address wrap beside it instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  section: { gap: 12, padding: 16, paddingBottom: 0 },
  caption: { fontFamily: FontFamily.medium, fontSize: FontSize.regular, color: Colors.black6 },
  rule: { overflow: 'hidden' },
  row: { flexDirection: 'row', gap: 10 },
  lines: { flex: 1, gap: 2 },
  name: { fontFamily: FontFamily.medium, fontSize: FontSize.regular, color: Colors.black6 },
  text: {
    fontFamily: FontFamily.regular,
    fontSize: FontSize.small,
    lineHeight: 18,
    color: Colors.greyishBrownFive,
  },
});
