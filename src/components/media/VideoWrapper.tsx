// A short video in a feed, a gallery or a carousel. Its picture shows until the video does, and when it can't be played.
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { screenWidth } from '@/core/look/sizes';
import { deleteVideoFile, downloadVideoFile, getCacheUrl, type VideoDetails } from '@/core/videoCache';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { Video, type VideoProps } from '@/platform/Video';
import { ActionCreators, useAppStore } from '@/store';
import { Touchable } from '../buttons/Touchable';
import { PercentageBar } from '../marks/PercentageBar';

interface VideoWrapperProps
  extends Pick<VideoProps, 'repeat' | 'keepsAwake' | 'onLoadStart' | 'onLoad' | 'onEnd' | 'onError'> {
  videoUri?: string;
  imgUrl?: string;
  resizeMode?: 'contain' | 'cover';
  /** The video plays while both are true: it is the one in sight, and its screen is in front. */
  isVisible?: boolean;
  isInFocus?: boolean;
  /** Without the button, there is no sound. */
  showUnmuteBtn?: boolean;
  ismuted?: boolean;
  btnPressed?: () => void;
  /** The line of the time passed, under the item in front. */
  showVideotimeline?: boolean;
  i?: number;
  currentIndex?: number;
  style?: StyleProp<ViewStyle>;
}

const LINE_WIDTH = screenWidth - 35;

export function VideoWrapper(props: VideoWrapperProps) {
  const { videoUri = '', imgUrl, resizeMode = 'contain', isVisible = false } = props;
  const { isInFocus = false, showUnmuteBtn = false, ismuted = false, showVideotimeline = false } = props;
  const [drawn, setDrawn] = useState<string>();
  const [playedWidth, setPlayedWidth] = useState(0);

  // A player costs a phone much: it comes when it's first to play, and goes when it's out of sight.
  const [hasPlayer, setHasPlayer] = useState(false);
  const needsPlayer = isVisible && (isInFocus || hasPlayer);
  if (hasPlayer !== needsPlayer) {
    setHasPlayer(needsPlayer);
    setDrawn(undefined);
  }

  function showTime(time: number, duration: number) {
    if (showVideotimeline && time > 0) setPlayedWidth((time * LINE_WIDTH) / duration);
  }

  return (
    <View style={props.style}>
      {needsPlayer && (
        <KeptVideo
          key={videoUri}
          source={videoUri}
          paused={!isInFocus}
          muted={!isInFocus || !showUnmuteBtn || ismuted}
          repeat={props.repeat}
          keepsAwake={props.keepsAwake}
          fit={resizeMode}
          onLoadStart={props.onLoadStart}
          onLoad={props.onLoad}
          onFirstFrame={() => setDrawn(videoUri)}
          onProgress={showTime}
          onEnd={props.onEnd}
          onError={() => {
            setDrawn(undefined);
            props.onError?.();
          }}
          style={StyleSheet.absoluteFill}
        />
      )}
      {imgUrl ? (
        <Picture
          source={imgUrl}
          fit={resizeMode}
          style={[StyleSheet.absoluteFill, drawn === videoUri && styles.hidden]}
        />
      ) : null}
      {showVideotimeline && props.i === props.currentIndex && playedWidth > 0 && (
        <View style={styles.line}>
          <PercentageBar
            width={LINE_WIDTH}
            percentage={playedWidth}
            height={2}
            backgroundColor={Colors.indicatorGrey}
            completedColor={Colors.frogGreen}
          />
        </View>
      )}
      {showUnmuteBtn && (
        <Touchable
          accessibilityLabel={ismuted ? 'Sound on' : 'Sound off'}
          hitSlop={12}
          onPress={props.btnPressed}
          style={styles.sound}
        >
          <Icon name={ismuted ? 'mute' : 'sound'} size={18} color={Colors.white} />
        </Touchable>
      )}
    </View>
  );
}

/** Plays the copy on the phone. Without one it plays the stream, and makes a copy for the next time. */
function KeptVideo({ source, onError, ...props }: VideoProps) {
  const store = useAppStore();
  const [kept] = useState(() => getCacheUrl(source));
  const [isCopyBroken, setCopyBroken] = useState(false);
  const playsCopy = kept && !isCopyBroken;

  useEffect(() => {
    if (kept) list(kept);
    else if (source.includes('.mp4')) downloadVideoFile(source).then((video) => video && list(video));

    function list(video: VideoDetails) {
      const isListed = store
        .getState()
        .appReducer.videoDetails.some(({ videoFileName }) => videoFileName === video.videoFileName);
      if (!isListed) store.dispatch(ActionCreators.setVdoCacheDetails({ data: [video], isFromdel: false }));
    }
  }, [store, kept, source]);

  function failed() {
    if (!playsCopy) return onError?.();
    // It may have been deleted meanwhile, or be damaged.
    deleteVideoFile([kept], 0, true);
    setCopyBroken(true);
  }

  return (
    <Video
      key={playsCopy ? 'copy' : 'stream'}
      {...props}
      source={playsCopy ? kept.localPath : source}
      onError={failed}
    />
  );
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  line: { position: 'absolute', right: 0, bottom: 5, left: 0, alignItems: 'center' },
  sound: {
    position: 'absolute',
    top: 8,
    right: 12,
    padding: 5,
    borderRadius: 14,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
