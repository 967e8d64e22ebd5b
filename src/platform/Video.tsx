import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { watchAppState } from './appState';

export interface VideoProps {
  source: string;
  paused?: boolean;
  muted?: boolean;
  repeat?: boolean;
  fit?: 'contain' | 'cover';
  /** While it plays, the phone's display doesn't go dark. */
  keepsAwake?: boolean;
  onLoadStart?: () => void;
  onLoad?: () => void;
  /** From now on the video itself is to be seen. */
  onFirstFrame?: () => void;
  /** Twice a second or more often, in seconds. */
  onProgress?: (time: number, duration: number) => void;
  onEnd?: () => void;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A short video without controls. It stops while the app is in the background. */
export function Video({
  source,
  paused = false,
  muted = false,
  repeat = false,
  keepsAwake = false,
  fit,
  ...props
}: VideoProps) {
  const player = useVideoPlayer(source, (created) => {
    created.timeUpdateEventInterval = 0.5;
    created.keepScreenOnWhilePlaying = keepsAwake;
    // Somebody may be listening to music.
    created.audioMixingMode = 'mixWithOthers';
  });
  const now = useRef(props);
  now.current = props;

  useEffect(() => {
    now.current.onLoadStart?.();
    const listeners = [
      player.addListener('sourceLoad', () => now.current.onLoad?.()),
      player.addListener('timeUpdate', ({ currentTime }) =>
        now.current.onProgress?.(currentTime, player.duration),
      ),
      player.addListener('playToEnd', () => now.current.onEnd?.()),
      player.addListener('statusChange', ({ status }) => {
        if (status === 'error') now.current.onError?.();
      }),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [player]);

  useEffect(() => {
    player.muted = muted;
    player.loop = repeat;
  }, [player, muted, repeat]);

  useEffect(() => {
    if (paused) {
      player.pause();
      return;
    }
    player.play();
    // A phone stops it when the app goes to the background, and leaves it so.
    return watchAppState((now) => now === 'active' && player.play());
  }, [player, paused]);

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit={fit}
      // The other kind would lie above round corners and whatever is drawn over it.
      surfaceType="textureView"
      onFirstFrameRender={props.onFirstFrame}
      style={props.style}
    />
  );
}
