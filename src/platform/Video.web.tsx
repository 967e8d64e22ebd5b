import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VideoProps } from './Video';

/** A short video without controls. A browser stops it by itself while the page is hidden. */
export function Video({ source, paused = false, muted = false, repeat = false, fit, ...props }: VideoProps) {
  const { onLoadStart, onLoad, onFirstFrame, onProgress, onEnd, onError, style } = props;
  const element = useRef<HTMLVideoElement>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another source has to be started, too
  useEffect(() => {
    const video = element.current;
    if (!video) return;
    video.muted = muted;
    if (paused) video.pause();
    else play(video);
  }, [source, paused, muted]);

  return (
    <View style={style}>
      <video
        ref={element}
        src={source}
        muted
        playsInline
        loop={repeat}
        preload="auto"
        style={{ ...fill, objectFit: fit }}
        onLoadStart={onLoadStart}
        onLoadedData={() => {
          onLoad?.();
          onFirstFrame?.();
        }}
        onTimeUpdate={({ currentTarget: { currentTime, duration } }) => onProgress?.(currentTime, duration)}
        onEnded={onEnd}
        onError={onError}
      />
    </View>
  );
}

/** Before the customer has touched the page, a browser plays only silent videos. */
async function play(video: HTMLVideoElement): Promise<void> {
  try {
    await video.play();
  } catch (refusal) {
    if (!(refusal instanceof DOMException) || refusal.name !== 'NotAllowedError' || video.muted) return;
    video.muted = true;
    play(video);
  }
}

const fill = { ...StyleSheet.flatten(StyleSheet.absoluteFill), width: '100%', height: '100%' } as const;
