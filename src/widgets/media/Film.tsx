import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLater } from '@/components/useLater';
import type { VideoWrapper } from '@/components/VideoWrapper';
import { Picture } from '@/platform/Picture';

// Imported as usual, it would become a part of the first screen: that is where the bundler puts what many share.
const fetchPlayer = async () => (await import('@/components/VideoWrapper')).VideoWrapper;

/** A video. Until it first plays, its picture is all there is. */
export function Film(props: ComponentProps<typeof VideoWrapper> & { imgUrl: string }) {
  const { imgUrl, resizeMode = 'contain', isVisible = false, showUnmuteBtn = false, style } = props;
  const Player = useLater(isVisible || showUnmuteBtn, fetchPlayer);
  if (Player) return <Player {...props} />;
  return (
    <View style={style}>
      <Picture source={imgUrl} fit={resizeMode} style={StyleSheet.absoluteFill} />
    </View>
  );
}
