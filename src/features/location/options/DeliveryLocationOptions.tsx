// Where a customer first says where to deliver: around the phone, or at a place that is searched for.
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { DashedLine } from '@/components/marks/DashedLine';
import { Drawing } from '@/components/media/Drawing';
import { useLater } from '@/components/pages/useLater';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { goBack, type ScreenProps } from '@/core/navigation';
import { session } from '@/core/state/session';
import { Behind } from '@/platform/Behind';
import { onBack } from '@/platform/back';
import { Icon } from '@/platform/Icon';
import { wantsLessMotion } from '@/platform/lessMotion';
import pin from '@/res/images/map_pin.webp';
import { type RootState, selectAccessToken, selectUserLocation, useAppSelector, useAppStore } from '@/store';
import { SearchBox } from '../search/SearchBox';
import { useTexts } from '../texts';
import { END_PIN, Intro, PIN_TOP } from './Intro';
import { usePhone } from './usePhone';

const fetchSheet = async () => (await import('../search/SearchSheet')).SearchSheet;

export function DeliveryLocationOptions({ navigation, route }: ScreenProps<'DeliveryLocationOptions'>) {
  const { getState } = useAppStore();
  const [isChange] = useState(Boolean(route.params?.mapProps?.isFromUpdateProfile));
  const { phone, isLocating, goToPhone, stopLocating, showMap } = usePhone(isChange);
  const texts = useTexts();
  const hasLocation = useAppSelector((state) => Boolean(selectUserLocation(state)?.latitude));
  const [isSearching, setSearching] = useState(false);
  // One of the two ways on: it is here by the time that it is tapped.
  const SearchSheet = useLater(true, fetchSheet);
  const [isIntro, setIntro] = useState(() => hasSplashed(getState()) && !wantsLessMotion());
  useWayBack(navigation, isChange, isIntro);

  const search = () => {
    // A phone that is found late would open the map over what is being typed.
    stopLocating();
    setSearching(true);
  };

  return (
    <View style={styles.screen}>
      <Behind covered={isIntro}>
        <ScrollView contentContainerStyle={styles.page}>
          <Drawing source={pin} style={styles.pin} />
          <NoScaleText value={texts.loc_header} role="heading" style={styles.title} />
          <NoScaleText value={texts.loc_msg} style={[centredTexts.text, styles.message]} />
          <Button
            icon="locate"
            text={texts.current_loc}
            onPress={goToPhone}
            isBusy={isLocating}
            testID="CurrentLocationUsingGPSLabel"
            style={styles.button}
          />
          <View style={styles.or}>
            <DashedLine dashColor={Colors.bordere3} style={styles.rule} />
            <NoScaleText value="OR" style={styles.orText} />
          </View>
          <SearchBox onPress={search} style={styles.search} />
          <View style={styles.footer}>
            <NoScaleText value={texts.loc_footer} style={styles.footerText} />
            <View style={styles.logo}>
              <Icon name="leaf" size={18} color={Colors.frogGreen} />
              <NoScaleText value="Kelvo" style={styles.name} />
            </View>
          </View>
        </ScrollView>
        {hasLocation && (
          <Touchable
            accessibilityLabel="Close"
            testID="crossIconAddressScreenViewlabel"
            hitSlop={12}
            onPress={goBack}
            style={styles.close}
          >
            <Icon name="close" size={22} color={Colors.black6} />
          </Touchable>
        )}
      </Behind>
      {isIntro && <Intro onEnd={() => setIntro(false)} />}
      {isSearching && SearchSheet && (
        <SearchSheet phone={phone} onPick={showMap} onPhone={goToPhone} onClose={() => setSearching(false)} />
      )}
    </View>
  );
}

/** Two animations would be too many. */
const hasSplashed = ({ appReducer }: RootState) => appReducer.loginType === 0 || session.isVideoFinished;

/** A customer without a place stays, since the shop is of no use without one. */
function useWayBack(
  { isFocused }: ScreenProps<'DeliveryLocationOptions'>['navigation'],
  isChange: boolean,
  isIntro: boolean,
): void {
  const store = useAppStore();
  const back = useEffectEvent(() => {
    if (!isFocused()) return false;
    const isGuest = !selectAccessToken(store.getState());
    if (isGuest) session.loginToHomeNav.isGuest = false;
    if (isGuest || isChange) goBack();
    return true;
  });
  // The intro takes Back for itself.
  useEffect(() => (isIntro ? undefined : onBack(() => back())), [isIntro]);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { flexGrow: 1, alignItems: 'center', paddingTop: PIN_TOP, paddingHorizontal: 24, paddingBottom: 16 },
  pin: { width: END_PIN, height: END_PIN },
  title: { marginTop: 16, ...paragraph('bold', 'xxLarge') },
  message: { marginTop: 8, marginBottom: 32 },
  button: { alignSelf: 'stretch' },
  or: { alignSelf: 'stretch', height: 56, alignItems: 'center', justifyContent: 'center' },
  rule: { position: 'absolute', left: 0, right: 0 },
  orText: {
    paddingHorizontal: 12,
    ...text('medium', 'small', Colors.warmGrey),
    backgroundColor: Colors.white,
  },
  search: { alignSelf: 'stretch' },
  footer: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 12, paddingTop: 32 },
  // In two even lines.
  footerText: { maxWidth: 215, textAlign: 'center', ...text('regular', 'small', Colors.warmGrey) },
  logo: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: text('bold', 'medium', Colors.cadmiumGreen),
  close: {
    position: 'absolute',
    top: 16,
    right: 16,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
