// The point on the map, in words.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getFormattedLocationAddress, getFormattedLocationTitle, type Place } from '@/core/address';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { useAppSelector } from '@/store';

export function PlaceBlock({ place, onChange }: { place: Place; onChange?: () => void }) {
  const flags = useAppSelector(({ appReducer }) => appReducer.appConfig?.address_flags);
  return (
    <View style={styles.block}>
      <Icon name="pin" size={24} color={Colors.cadmiumGreen} />
      <View style={styles.texts}>
        <NoScaleText value={getFormattedLocationTitle(place)} numberOfLines={2} style={styles.title} />
        <NoScaleText value={getFormattedLocationAddress(place, flags)} style={styles.address} />
      </View>
      {onChange && (
        <Touchable onPress={onChange} hitSlop={10} style={styles.change}>
          <NoScaleText value="CHANGE" style={styles.changeText} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  texts: { flex: 1, gap: 2 },
  title: { ...text('bold', 'medium'), lineHeight: 24 },
  address: paragraph('regular', 'regular', Colors.greyishBrownFive),
  change: {
    height: 28,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.frogGreen,
  },
  changeText: text('bold', 'small', Colors.cadmiumGreen),
});
