// What app.json can't say: the shop's links open in the app, Android's maps get their key, and its texts stay whole.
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
 * React Native measures a text by how far each letter moves the next one. Since Android 15 a text also wants room for
 * what its letters draw beyond that: it would break into one more line than it was given, and lose its last word.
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
