// The customer's own page: name, address, delivery preferences, and the ways out.
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { createBar } from '@/components/pages/BarOverPicture';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ScreenProps } from '@/core/navigation';
import { PREFERENCE_SCREEN } from '@/core/records/cart';
import { useWatched } from '@/core/state/watched';
import { DeliveryPreferenceUpdateModal } from '@/features/cart/preferences';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { ActionCreators, selectAccessToken, selectName, useAppSelector, useAppStore } from '@/store';
import { DeliveryAddress } from './DeliveryAddress';
import { LogoutSheet } from './LogoutSheet';
import { PersonalDetails } from './PersonalDetails';
import { Preferences } from './Preferences';
import { ProfileHeader } from './ProfileHeader';
import {
  askWhetherToOfferDeletion,
  createProfileVisit,
  fetchMissingAddress,
  loadPreferences,
  openEditor,
  takeName,
} from './ProfileVisit';

/**
 * Holds the one visit that the sections below read and change, so the name field, the menu, the
 * logout sheet and the editor can close one another without callbacks passed between them.
 */
export function Profile({ navigation }: ScreenProps<'Profile'>) {
  const store = useAppStore();
  // One visit for as long as the screen is mounted. A new one on each render would lose what was
  // typed and start the effects below again, as they depend on it.
  const [visit] = useState(() => createProfileVisit(store, navigation));
  const [bar] = useState(() => createBar(100));
  const name = useAppSelector(selectName);
  // The whole answer, compared by reference: a new object sets off the loading below even when the
  // address in it reads the same.
  const address = useAppSelector(({ appReducer }) => appReducer.addressDetail);
  const asksPreferences = useAppSelector(
    ({ appReducer }) => appReducer.saveAddressCalled && appReducer.isPrefrenceVisible,
  );
  const pictures = useAppSelector(({ appReducer }) => appReducer.drawerData?.profile_data);
  const isSignedIn = Boolean(useAppSelector(selectAccessToken));
  const { isEditorOpen, isLogoutAsked } = useWatched(visit.state, (now) => now);

  // fetchMissingAddress does nothing for a guest or when an address is already there; otherwise,
  // once its answer changes addressDetail, the loading below runs again.
  useEffect(() => {
    void askWhetherToOfferDeletion(visit);
    fetchMissingAddress(visit);
  }, [visit]);
  // The name may come after the customer has begun typing. takeName then replaces the shown name
  // but keeps the typed text: with 'An' in the field, an answer of 'Anna' leaves 'An' there.
  useEffect(() => takeName(visit, name), [visit, name]);

  // Another address has its own preferences, and its own menu.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer counts
  useEffect(() => {
    void loadPreferences(visit);
    // Asked for guests too, with null for the token, unlike the preferences. The pictures, the
    // heading under the name and the unserviceable mark are read from drawerData.
    store.dispatch(ActionCreators.drawerDataRequest(selectAccessToken(store.getState()) ?? null));
  }, [visit, store, address]);

  const hasAddress = Boolean(address?.address?.flat_no || address?.address?.block);
  // Opens once the two flags and the address are all there, in whatever order they come.
  // openEditor lowers the flags, so the effect's next run does nothing and closing the editor
  // leaves it closed.
  useEffect(() => {
    if (asksPreferences && hasAddress) openEditor(visit);
  }, [visit, asksPreferences, hasAddress]);

  // Without a ratio 2.5 is used: a screen 400 wide gets a picture 160 high. The empty View in the
  // scroll has the same ratio, so the sheet would start at 160, and its margin of -20 lifts it to
  // 140, over the picture's lower edge.
  const { bg_img, bg_img_aspect_ratio: aspectRatio = 2.5, profile_img } = pictures ?? {};
  return (
    <View style={styles.screen}>
      {bg_img ? <Picture source={bg_img} style={[styles.ground, { aspectRatio }]} /> : null}
      <ScrollView
        onScroll={({ nativeEvent }) => {
          bar.scrolled(nativeEvent.contentOffset.y);
          // The menu is drawn outside the scroll and would hang in place while the page moved
          // under it.
          visit.state.set({ isMenuOpen: false });
        }}
        scrollEventThrottle={16}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <View style={{ aspectRatio }} />
        <View style={[styles.sheet, profile_img ? styles.belowFace : null]}>
          {profile_img ? <Picture source={profile_img} placeholder={false} style={styles.face} /> : null}
          <PersonalDetails visit={visit} />
          <DeliveryAddress visit={visit} />
          <Preferences visit={visit} />
          {isSignedIn && (
            <Touchable
              onPress={() => visit.state.set({ isMenuOpen: false, isLogoutAsked: true })}
              style={styles.logout}
            >
              <Icon name="logout" size={20} color={Colors.greyishBrownFive} />
              <NoScaleText value="Logout" style={styles.logoutText} />
            </Touchable>
          )}
        </View>
      </ScrollView>
      <ProfileHeader visit={visit} navigation={navigation} bar={bar} />
      {isLogoutAsked && <LogoutSheet visit={visit} navigation={navigation} />}
      {isEditorOpen && (
        <DeliveryPreferenceUpdateModal
          screenType={PREFERENCE_SCREEN.ProfileScreenEdit}
          hidePreference={() => visit.state.set({ isEditorOpen: false })}
          updatePreferenceData={() => void loadPreferences(visit)}
        />
      )}
    </View>
  );
}

/**
 * The face is 100 high and starts 50 above the sheet, so 50 of it lies inside; belowFace pads 66
 * to leave 16 under it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.paleGrey },
  ground: { position: 'absolute', top: 0, width: '100%' },
  content: { flexGrow: 1 },
  sheet: {
    flexGrow: 1,
    gap: 16,
    marginTop: -20,
    paddingTop: 20,
    paddingHorizontal: 16,
    paddingBottom: 24,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.paleGrey,
  },
  belowFace: { paddingTop: 66 },
  face: {
    position: 'absolute',
    top: -50,
    alignSelf: 'center',
    width: 100,
    height: 100,
    borderWidth: 3,
    borderRadius: 50,
    borderColor: Colors.white,
    backgroundColor: Colors.white,
  },
  logout: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 24,
  },
  logoutText: { ...text('medium', 'regular', Colors.greyishBrownFive), textDecorationLine: 'underline' },
});
