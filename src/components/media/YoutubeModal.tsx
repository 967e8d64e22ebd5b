// A film of the shop, played at once and without sound.
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { screenHeight } from '@/core/look/sizes';
import { Icon } from '@/platform/Icon';
import { isIos } from '@/platform/os';
import { Touchable } from '../buttons/Touchable';
import { Overlay } from '../overlays';
import { FilmPage } from './FilmPage';

const PLAYER_HEIGHT = isIos ? 190 : screenHeight > 810 ? 200 : 180;

interface YoutubeModalProps {
  videoId: string;
  /** Called with false by the cross, the only way out. */
  playVideo: (play: boolean) => void;
}

export function YoutubeModal({ videoId, playVideo }: YoutubeModalProps) {
  return (
    <Overlay label="Film">
      <View style={styles.box}>
        <Touchable
          accessibilityLabel="Close"
          hitSlop={8}
          onPress={() => playVideo(false)}
          style={styles.close}
        >
          <Icon name="close" size={16} color={Colors.black6} />
        </Touchable>
        <View style={styles.player}>{videoId ? <FilmPage videoId={videoId} staysSmall /> : null}</View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center', width: '100%', height: 235, justifyContent: 'space-between' },
  close: {
    alignSelf: 'flex-end',
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  player: { height: PLAYER_HEIGHT, borderRadius: 8, backgroundColor: Colors.black6, overflow: 'hidden' },
});
