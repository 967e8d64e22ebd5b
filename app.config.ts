// What app.json can't know: Android and iOS open links to the shop's web site in the app.
import type { ConfigContext, ExpoConfig } from 'expo/config';

const host = process.env.EXPO_PUBLIC_WEB_LINK_HOST;

export default ({ config }: ConfigContext): Partial<ExpoConfig> => {
  if (!host) return config;
  const category = ['BROWSABLE', 'DEFAULT'];
  const links = { action: 'VIEW', autoVerify: true, category, data: [{ scheme: 'https', host }] };
  return {
    ...config,
    android: { ...config.android, intentFilters: [links] },
    ios: { ...config.ios, associatedDomains: [`applinks:${host}`] },
  };
};
