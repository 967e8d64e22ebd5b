// The door that the service knows, line by line; what it doesn't know yet is named in grey.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getAddressNew, getFormattedLocationNew } from '@/core/address';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { ConsumerAddress } from '@/core/records/address';
import { Icon } from '@/platform/Icon';
import { useAppSelector } from '@/store';

interface AddressCardProps {
  address: ConsumerAddress;
  onEdit: () => void;
}

export function AddressCardComponent({ address, onEdit }: AddressCardProps) {
  const name = useAppSelector(({ appReducer }) => appReducer.drawerData?.consumer_info?.name);
  const flags = useAppSelector(({ appReducer }) => appReducer.appConfig?.address_flags);
  const isSociety = Boolean(address.society_name);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Icon name="home" size={24} color={Colors.cadmiumGreen} />
        <NoScaleText value="Your delivery address" style={styles.title} />
      </View>
      <Line text={name?.trim()} missing="Name:" />
      <Line
        text={isSociety ? getAddressNew(address, true) : address.flat_no?.trim()}
        missing="House No / Flat No:"
      />
      {!isSociety && (
        <Line text={address.block?.trim()} missing="Tower / Block / Society / Area / Locality" />
      )}
      <View style={styles.place}>
        <NoScaleText value={getFormattedLocationNew(address, flags)} style={[styles.line, styles.location]} />
        <Touchable onPress={onEdit} hitSlop={12} testID="changeClickAddressLabel" style={styles.change}>
          <Icon name="edit" size={18} color={Colors.frogGreen} />
          <NoScaleText value="Change" style={styles.link} />
        </Touchable>
      </View>
    </View>
  );
}

function Line({ text, missing }: { text?: string; missing: string }) {
  return <NoScaleText value={text || missing} style={[styles.line, !text && styles.missing]} />;
}

const styles = StyleSheet.create({
  card: { gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 4 },
  title: text('bold', 'medium'),
  line: paragraph('regular', 'regular', Colors.black),
  missing: { color: Colors.lightGrey },
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 6,
    padding: 12,
    borderRadius: 10,
    backgroundColor: Colors.whiteNine,
  },
  location: { flex: 1 },
  change: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  link: { ...text('bold', 'regular', Colors.frogGreen), textDecorationLine: 'underline' },
});
