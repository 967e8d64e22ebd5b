// What leads away from the login screen without signing in: looking around, and the terms.
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { onlyText } from '@/components/texts/onlyText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { getUUID, getVersionCode } from '@/core/api/headers';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { navigate } from '@/core/navigation';
import type { LoginData } from '@/core/records/session';
import { session } from '@/core/state/session';
import { Icon } from '@/platform/Icon';
import { selectUserLocation, useAppStore } from '@/store';

// `skipId` of the login configuration: how the login screen is left without signing in.
const LOGIN_CONSTANTS = { no_btn: 0, cross_btn: 1, skip_btn: 2 } as const;

export function SkipControl({ skipId, skip_txt }: Pick<LoginData, 'skipId' | 'skip_txt'>) {
  const store = useAppStore();

  const skipLogin = () => {
    reportEvent('Continue as Guest', { versionCode: getVersionCode(), uuid: getUUID() });
    // What can be bought depends on the place.
    if (!selectUserLocation(store.getState())) {
      return navigate('DeliveryLocationOptions', { mapProps: { isFromUpdateProfile: false } });
    }
    session.loginToHomeNav.isGuest = true;
    navigate('Home');
  };

  const crossButtonClicked = () => {
    reportEvent('On Cross Button Click', { skipId });
    skipLogin();
  };

  if (skipId === LOGIN_CONSTANTS.cross_btn) {
    return (
      <Touchable accessibilityLabel="Skip" onPress={crossButtonClicked} style={[styles.skip, styles.cross]}>
        <Icon name="close" size={20} />
      </Touchable>
    );
  }
  if (skipId === LOGIN_CONSTANTS.skip_btn) {
    return (
      <Touchable onPress={crossButtonClicked} style={[styles.skip, styles.pill]}>
        <NoScaleText value={skip_txt} style={styles.skipText} />
      </Touchable>
    );
  }
  return null;
}

/** Keeps its place until the text has come. */
export function TermsLine({ txt1, txt2 }: NonNullable<LoginData['image_bottem_text']>) {
  if (!txt2) return <View style={styles.terms} />;
  return (
    <Touchable onPress={() => navigate('Tnc')} style={styles.terms}>
      <Text allowFontScaling={false} style={styles.termsText}>
        {onlyText(txt1)} <Text style={styles.termsLink}>{onlyText(txt2)}</Text>
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  skip: {
    position: 'absolute',
    top: 12,
    right: 12,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  cross: { width: 40 },
  pill: { paddingHorizontal: 16, borderWidth: 1, borderColor: Colors.veryLightBlack },
  skipText: text('medium', 'regular'),
  terms: { height: 44, alignItems: 'center', justifyContent: 'center' },
  termsText: text('regular', 'small', Colors.grey),
  termsLink: { color: Colors.frogGreen },
});
