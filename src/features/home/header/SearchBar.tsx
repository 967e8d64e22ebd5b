// Beside the menu: the search box, and for a customer both wallets and the inbox. A guest without a delivery partner
// is asked for a place.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { openSearch } from '@/components/shared/openSearch';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { isPartnerAvailable } from '@/core/deliveryPoint';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { isNarrow } from '@/core/look/sizes';
import { currentRouteName, navigate } from '@/core/navigation';
import { Icon } from '@/platform/Icon';
import { selectAccessToken, selectAddress, selectUserLocation, useAppSelector } from '@/store';
import type { HomeVisit } from '../HomeVisit';
import { HeaderIcons } from './HeaderIcons';
import { SearchHints } from './SearchHints';

export function SearchBar({ home }: { home: HomeVisit }) {
  const isSignedIn = useAppSelector((state) => Boolean(selectAccessToken(state)));
  const hasPartner = useAppSelector(({ appReducer }) =>
    Boolean(isPartnerAvailable(appReducer.agentDetail, appReducer.locationResponse)),
  );
  // A finger opens the search as it comes down; a keyboard or a screen reader only presses.
  const search = () => {
    if (currentRouteName() === 'Search') return;
    const { latitude, longitude } = selectAddress(home.store.getState()) ?? {};
    openSearch(home.store, { latitude: Number(latitude) || 0, longitude: Number(longitude) || 0 });
  };

  return (
    <View style={[styles.bar, !isSignedIn && styles.barOfGuest]}>
      <View style={styles.row}>
        <Touchable
          accessibilityLabel="Search"
          testID="SearchBoxTouchable"
          onPressIn={search}
          onPress={search}
          style={styles.box}
        >
          <SearchHints home={home} />
          {/* Beside the wallets a narrow phone has no room for more than the hint. */}
          {!(isNarrow && isSignedIn) && <Icon name="search" size={18} color={Colors.frogGreen} />}
        </Touchable>
        {isSignedIn && <HeaderIcons home={home} />}
      </View>
      {!isSignedIn && !hasPartner && <GuestLocation />}
    </View>
  );
}

function GuestLocation() {
  const location = useAppSelector(selectUserLocation);
  const choose = () => {
    if (currentRouteName() !== 'Home') return;
    navigate('DeliveryLocationOptions', { mapProps: { isFromUpdateProfile: true } });
  };
  return (
    <Touchable onPressIn={choose} onPress={choose} style={styles.place}>
      <Icon name="pin" size={18} color={Colors.white} />
      <View style={styles.placeTexts}>
        <NoScaleText value="Delivery Location" style={styles.placeTitle} />
        <NoScaleText
          value={location?.societyName || location?.area || location?.city || 'Click here'}
          numberOfLines={1}
          style={styles.placeName}
        />
      </View>
      <Icon name="down" size={16} color={Colors.white} />
    </Touchable>
  );
}

/** Of the whole green row. */
export const HEADER_HEIGHT = 64;

const styles = StyleSheet.create({
  bar: { flex: 1, paddingRight: 4 },
  barOfGuest: { paddingRight: 14 },
  row: { flexDirection: 'row', alignItems: 'center', height: HEADER_HEIGHT, gap: 2 },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 42,
    gap: 6,
    marginRight: 2,
    paddingHorizontal: isNarrow ? 8 : 12,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  place: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingBottom: 10 },
  placeTexts: { flexShrink: 1 },
  placeTitle: text('regular', 'small', Colors.white),
  placeName: text('medium', 'regular', Colors.white),
});
