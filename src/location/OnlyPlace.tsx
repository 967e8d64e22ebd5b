// Stands in for the search and the maps until they are built: there is one place to choose, so that the way to the
// shop doesn't end here.
import { View } from 'react-native';
import { CommonHeader } from '@/components/CommonHeader';
import { EmptyState } from '@/components/EmptyState';
import { DELIVERYLOCATION_TEXTS } from '@/core/AppTexts';
import { saveUserLocation } from '@/core/api/location';
import { navigate, type RouteName, type ScreenProps } from '@/core/navigation';
import { session } from '@/core/session';
import pin from '@/res/images/pin.webp';
import { ActionCreators, selectAccessToken, useAppStore } from '@/store';

/**
 * These four constants describe one place and have to change together, along with the text on the
 * screen, which names street, sector and city by itself.
 */
const POINT = { latitude: 28.4207, longitude: 77.0949 };
const STREET = { lane: 'Golf Course Road', city: 'Gurugram', state: 'Haryana', pincode: '122011' };
const AREA = 'Sector 54';
const PLACE_ID = 'sector-54';

/**
 * Typed for any route name, since several routes load this one screen. From each of them the way
 * on is Home.
 */
export function OnlyPlace({ navigation }: ScreenProps<RouteName>) {
  const { dispatch, getState } = useAppStore();

  const choose = async () => {
    // The store has the place before the request goes out, and a guest's choice is kept there too.
    dispatch(ActionCreators.setUserLocation({ ...POINT, ...STREET, area: AREA, placeId: PLACE_ID }));
    const accessToken = selectAccessToken(getState());
    if (accessToken) {
      // The request has its own names for two fields: `area` goes as `locality`, `placeId` as
      // `google_place_id`.
      const body = { ...POINT, ...STREET, locality: AREA, google_place_id: PLACE_ID };
      // A customer gets to Home after this answer; a guest has nothing to wait for.
      dispatch(ActionCreators.saveUserLocResponse(await saveUserLocation({ accessToken, body })));
    } else {
      session.loginToHomeNav.isGuest = true;
    }
    navigate('Home');
  };

  return (
    <View style={{ flex: 1 }}>
      <CommonHeader navigation={navigation} screenName={DELIVERYLOCATION_TEXTS.loc_header} />
      <EmptyState
        picture={pin}
        title="Our map is on its way"
        text="Until then, we deliver to Golf Course Road in Sector 54, Gurugram."
        button="Deliver there"
        onPress={choose}
      />
    </View>
  );
}
