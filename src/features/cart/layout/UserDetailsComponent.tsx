// Where the order goes.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { addressLines } from '@/core/address';
import { Colors } from '@/core/look/Colors';
import { FontFamily, paragraph, text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { selectAddress, useAppSelector } from '@/store';

export function UserDetailsComponent({ editDetails }: { editDetails: () => void }) {
  const consumer = useAppSelector(({ appReducer }) => appReducer.drawerData?.consumer_info);
  const address = useAppSelector(selectAddress);
  const flags = useAppSelector(({ appReducer }) => appReducer.appConfig?.address_flags);
  const [home, place] = addressLines(address, flags);
  return (
    <View style={styles.block}>
      <View style={styles.line}>
        <View style={styles.sign}>
          <Icon name="home" size={26} color={Colors.cadmiumGreen} />
        </View>
        <NoScaleText value="Your delivery address" style={styles.title} />
      </View>
      {consumer?.name ? (
        <View style={styles.who}>
          <NoScaleText value={consumer.name} testID="CartConsumerNameLabel" style={styles.text} />
          {consumer.phone ? (
            <NoScaleText
              value={`(${consumer.phone})`}
              testID="CartConsumerPhoneLabel"
              style={[styles.text, styles.bold]}
            />
          ) : null}
        </View>
      ) : null}
      {home ? <NoScaleText value={home} testID="CartConsumerAddressLabel" style={styles.text} /> : null}
      {address && (
        <View style={styles.place}>
          <NoScaleText value={place} style={[styles.text, styles.location]} />
          <Touchable
            onPress={editDetails}
            hitSlop={12}
            testID="CartEditUserDetailsTouchable"
            style={styles.change}
          >
            <Icon name="edit" size={20} color={Colors.darkSkyBlueTwo} />
            <NoScaleText value="Change" style={styles.link} />
          </Touchable>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 6, paddingHorizontal: 16, paddingVertical: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sign: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.greenBackGround,
  },
  title: { flex: 1, ...text('bold', 'medium') },
  who: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  text: paragraph('regular', 'regular', Colors.greyishBrownFive),
  bold: { fontFamily: FontFamily.bold, color: Colors.black6 },
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 4,
    padding: 12,
    borderRadius: 10,
    backgroundColor: Colors.whiteNine,
  },
  location: { flex: 1 },
  change: { alignItems: 'center', gap: 2 },
  link: text('medium', 'small', Colors.darkSkyBlueTwo),
});
