// What the pin stands on, and the step that takes it. The card is as high while it waits as when it is ready.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getFormattedLocationAddress } from '@/core/address';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { useAppSelector } from '@/store';
import type { Place } from '../lookup/place';
import { confirm } from './confirm';
import { isReady, type MapVisit } from './MapVisit';

export function PlaceCard({ visit }: { visit: MapVisit }) {
  // Undefined as soon as the map moves, although the state may still hold the last place. Heading,
  // address and button all follow this one value, so an old address can't be shown or confirmed
  // while the pin is elsewhere.
  const place = useWatched(visit.state, (state) => (isReady(state) ? state.place : undefined));
  const isConfirming = useWatched(visit.state, (state) => state.isConfirming);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Icon name="pin" size={24} color={Colors.cadmiumGreen} />
        <NoScaleText
          value={place ? place.society?.name || place.address?.area : 'Please wait...'}
          numberOfLines={1}
          role="status"
          style={styles.title}
        />
      </View>
      <View style={styles.text}>{place ? <Address place={place} /> : <Waiting visit={visit} />}</View>
      <Button
        text="Confirm"
        onPress={() => void confirm(visit)}
        disabled={!place}
        isBusy={isConfirming}
        testID="ConfirmClickAddress"
      />
    </View>
  );
}

/**
 * A society's description goes first. If that is empty or there is no society, the address is put
 * together by the configured flags.
 */
function Address({ place: { society, address } }: { place: Place }) {
  const flags = useAppSelector(({ appReducer }) => appReducer.appConfig?.address_flags);
  const text = society?.description || getFormattedLocationAddress(address, flags);
  return <NoScaleText value={text} numberOfLines={2} style={styles.address} />;
}

/** While the map is in the hand nothing is on its way yet, and a running light would take time from the map. */
function Waiting({ visit }: { visit: MapVisit }) {
  // Decides between still bars and running ones. Both have the same widths and heights, so nothing
  // jumps when the map comes to rest.
  const isMoving = useWatched(visit.state, (state) => state.isMoving);
  return ['100%' as const, '60%' as const].map((width) =>
    isMoving ? (
      <View key={width} style={[styles.bar, styles.still, { width }]} />
    ) : (
      <SkeltonComponent key={width} backgroundColor={GREY} style={[styles.bar, { width }]} />
    ),
  );
}

/**
 * Declared below its first use in the text, which works because `Waiting` reads it when it draws,
 * after the module has been evaluated.
 */
const GREY = Colors.lightgray;

/**
 * The card rises 16 over the map, so that the map shows behind its round corners. The text is 36
 * high, which holds two address lines of 18 or two bars of 12 with 4 above each, 32 in all; its
 * height is fixed, so a short address doesn't shrink the card. Its left margin of 34 is the icon's
 * 24 and the gap of 10, which puts it under the title.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: -16,
    paddingTop: 20,
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, ...text('bold', 'medium'), lineHeight: 24 },
  text: { height: 36, marginTop: 2, marginLeft: 34, marginBottom: 12 },
  address: { ...text('regular', 'small', Colors.greyishBrownFive), lineHeight: 18 },
  bar: { height: 12, marginTop: 4, borderRadius: 6 },
  still: { backgroundColor: GREY },
});
