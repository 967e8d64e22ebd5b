import type { StyleProp, ViewStyle } from 'react-native';
import { settings } from '@/core/settings';
import { WebPage } from '@/platform/WebPage';

/** A film of the shop inside a page. It begins at once, without sound. */
export function FilmPage({ videoId, style }: { videoId: string; style?: StyleProp<ViewStyle> }) {
  const address = `${settings.videoPages}${encodeURIComponent(videoId)}?autoplay=1&mute=1&playsinline=1`;
  return <WebPage address={address} label="Film" style={style} />;
}
