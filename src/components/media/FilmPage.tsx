import type { StyleProp, ViewStyle } from 'react-native';
import { settings } from '@/core/config/settings';
import { WebPage } from '@/platform/WebPage';

interface FilmPageProps {
  videoId: string;
  /** It offers no full screen. */
  staysSmall?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A film of the shop inside a page. It begins at once, without sound. */
export function FilmPage({ videoId, staysSmall, style }: FilmPageProps) {
  // In the words that the vendor's player knows.
  const manner = `autoplay=1&mute=1&playsinline=1${staysSmall ? '&fs=0' : ''}`;
  const address = `${settings.videoPages}${encodeURIComponent(videoId)}?${manner}`;
  return <WebPage address={address} label="Film" style={style} />;
}
