// What app.json can't know: Android and iOS open links to the shop's web site in the app, and Android's maps need a key.
import type { ConfigContext, ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidStyles } from 'expo/config-plugins';

const host = process.env.EXPO_PUBLIC_WEB_LINK_HOST;
const mapsKey = process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_ANDROID;

export default ({ config }: ConfigContext): ExpoConfig => withWholeTexts(withLinks(withMaps(config)));

function withLinks(config: Partial<ExpoConfig>): Partial<ExpoConfig> {
  if (!host) return config;
  const category = ['BROWSABLE', 'DEFAULT'];
  const links = { action: 'VIEW', autoVerify: true, category, data: [{ scheme: 'https', host }] };
  return {
    ...config,
    android: { ...config.android, intentFilters: [links] },
    ios: { ...config.ios, associatedDomains: [`applinks:${host}`] },
  };
}

function withMaps(config: Partial<ExpoConfig>): Partial<ExpoConfig> {
  if (!mapsKey) return config;
  const maps: [string, object] = ['react-native-maps', { androidGoogleMapsApiKey: mapsKey }];
  return { ...config, plugins: [...(config.plugins ?? []), maps] };
}

/**
 * React Native makes a text as wide as its letters count. Since Android 15 a letter also takes the room that it reaches
 * beyond that, and such a text would lose its last word.
 */
function withWholeTexts(config: Partial<ExpoConfig>): ExpoConfig {
  return withAndroidStyles(config as ExpoConfig, (styles) => {
    styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return styles;
  });
}
