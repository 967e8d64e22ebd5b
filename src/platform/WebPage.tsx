import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { settings } from '@/core/config/settings';

export interface WebPageProps {
  /** A web address; the caller has made sure of that. */
  address: string;
  /** What a screen reader calls it. */
  label: string;
  /** Called with every address that the page goes to, the first one included. */
  onAddress?: (address: string) => void;
  onLoading?: (isLoading: boolean) => void;
  /** The page can't be had. */
  onError?: () => void;
  /** The page isn't told which app shows it: a payment partner may refuse one that it doesn't know. */
  isAnonymous?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A browser says which site shows a page. Film vendors play nothing for an app that doesn't. */
const SENDER = { Referer: `https://${settings.androidApplicationId}` };

/** A page of the web inside a screen. It can't open other apps. */
export function WebPage(props: WebPageProps) {
  const { address, label, onAddress, onLoading, onError, isAnonymous, style } = props;
  return (
    <WebView
      source={isAnonymous ? { uri: address } : { uri: address, headers: SENDER }}
      accessibilityLabel={label}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => /^(https?|about):/i.test(url)}
      setSupportMultipleWindows={false}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      onLoadStart={() => onLoading?.(true)}
      onLoadEnd={() => onLoading?.(false)}
      onError={onError}
      style={[styles.page, style]}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
