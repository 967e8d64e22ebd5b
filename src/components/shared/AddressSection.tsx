// Who gets the delivery, and where.
import { StyleSheet, View } from 'react-native';
import { addressLines } from '@/core/address';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { selectAddress, useAppSelector } from '@/store';
import { DashedRule } from '../marks/DashedRule';
import { NoScaleText } from '../texts/NoScaleText';

/**
 * Reads the address and the name from the store itself, so a caller passes at most a title. The
 * default stands in only for a title left out; an empty string stays empty.
 */
export function AddressSection({ title = 'Delivery Address' }: { title?: string }) {
  const address = useAppSelector(selectAddress);
  // Undefined as long as the config hasn't come; `addressLines` gets it as it is. The name below
  // is read in the same way, and the section is drawn without waiting for either.
  const flags = useAppSelector(({ appReducer }) => appReducer.appConfig?.address_flags);
  const name = useAppSelector(({ appReducer }) => appReducer.drawerData?.consumer_info?.name);
  // Two lines, drawn in this order under the name.
  const [home, place] = addressLines(address, flags);
  return (
    <View style={styles.section}>
      <NoScaleText value={title} style={styles.caption} />
      <DashedRule />
      <View style={styles.row}>
        <Icon name="pin" size={20} color={Colors.frogGreen} />
        <View style={styles.lines}>
          <NoScaleText value={name} style={styles.name} />
          <NoScaleText value={home} style={styles.text} />
          <NoScaleText value={place} style={styles.text} />
        </View>
      </View>
    </View>
  );
}

/**
 * `paddingBottom` overrules the general 16, so the space below is left to whatever follows.
 */
const styles = StyleSheet.create({
  section: { gap: 12, padding: 16, paddingBottom: 0 },
  caption: text('medium', 'regular'),
  row: { flexDirection: 'row', gap: 10 },
  lines: { flex: 1, gap: 2 },
  name: text('medium', 'regular'),
  text: { ...text('regular', 'small', Colors.greyishBrownFive), lineHeight: 18 },
});
