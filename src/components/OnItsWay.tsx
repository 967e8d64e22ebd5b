import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/Colors';
import { FontFamily } from '@/core/Fonts';
import type { RouteName, ScreenProps } from '@/core/navigation';
import { Icon } from '@/platform/Icon';
import { CommonHeader } from './CommonHeader';
import { NoScaleText } from './NoScaleText';

/** Stands behind a route until its feature is built. */
export function OnItsWay({ navigation, route }: ScreenProps<RouteName>) {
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
});
