// What app.json can't know: Android and iOS open links to the shop's web site in the app, and Android's maps need a key.
import type { ConfigContext, ExpoConfig } from 'expo/config';

const host = process.env.EXPO_PUBLIC_WEB_LINK_HOST;
const mapsKey = process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_ANDROID;

export default ({ config }: ConfigContext): Partial<ExpoConfig> => withLinks(withMaps(config));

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
