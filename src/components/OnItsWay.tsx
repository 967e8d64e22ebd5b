import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/Colors';
import { FontFamily } from '@/core/Fonts';
import { navigate, type RouteName, type ScreenProps } from '@/core/navigation';
import { session } from '@/core/session';
import { Icon } from '@/platform/Icon';
import { selectAccessToken, useAppStore } from '@/store';
import { CommonHeader } from './CommonHeader';
import { NoScaleText } from './NoScaleText';
import { Touchable } from './Touchable';

/** Stands behind a route until its feature is built. */
export function OnItsWay({ navigation, route }: ScreenProps<RouteName>) {
  const store = useAppStore();

  const goHome = () => {
    // Whom the way to a delivery place has led here may look around without one.
    if (!selectAccessToken(store.getState())) session.loginToHomeNav.isGuest = true;
    navigate('Home');
  };

  return (
    <View style={styles.screen}>
      <CommonHeader
        navigation={navigation}
        screenName={wordsOf(route.name)}
        hideBackBtn={route.name === 'Home'}
      />
      <View style={styles.body}>
        <View style={styles.sign}>
          <Icon name="leaf" size={36} color={Colors.frogGreen} />
        </View>
        <NoScaleText value="This page is on its way." style={styles.text} />
        {route.name !== 'Home' && (
          <Touchable onPress={goHome} style={styles.button}>
            <NoScaleText value="Go to the shop" style={styles.buttonText} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/** "MySavings" → "My Savings" */
function wordsOf(name: string): string {
  return name.replace(/([a-z])([A-Z])/g, '$1 $2');
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  sign: { padding: 22, borderRadius: 40, backgroundColor: Colors.greenBackground },
  text: { fontFamily: FontFamily.medium, fontSize: 16, color: Colors.black6 },
  button: {
    height: 46,
    paddingHorizontal: 28,
    borderRadius: 23,
    justifyContent: 'center',
    backgroundColor: Colors.frogGreen,
  },
  buttonText: { fontFamily: FontFamily.bold, fontSize: 14, color: Colors.white },
});
