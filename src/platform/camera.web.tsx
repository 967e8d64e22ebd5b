import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Camera as PhoneCamera, TakenPhoto } from './camera';

const LARGEST = 500;
const QUALITY = 0.4;

const openCamera = () => navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });

function close(stream: MediaStream): void {
  for (const track of stream.getTracks()) track.stop();
}

/** A browser asks by itself, and only once. */
export async function askForCamera(): Promise<'granted' | 'blocked' | 'missing'> {
  try {
    close(await openCamera());
    return 'granted';
  } catch (failure) {
    return failure instanceof DOMException && failure.name === 'NotAllowedError' ? 'blocked' : 'missing';
  }
}

export const openCameraSettings: (() => void) | undefined = undefined;

export function Camera({ ref, onError, style }: Parameters<typeof PhoneCamera>[0]) {
  const element = useRef<HTMLVideoElement>(null);
  const fail = useEffectEvent(onError);

  useEffect(() => {
    let isGone = false;
    let stop = () => {};
    openCamera().then((stream) => {
      stop = () => close(stream);
      if (isGone) stop();
      else if (element.current) element.current.srcObject = stream;
    }, fail);
    return () => {
      isGone = true;
      stop();
    };
  }, []);

  useImperativeHandle(ref, () => ({
    async take() {
      const video = element.current;
      // Whoever taps before the picture shows gets the first one.
      if (video && video.readyState < video.HAVE_CURRENT_DATA) {
        await new Promise((shown) => video.addEventListener('loadeddata', shown));
      }
      return pictureOf(video);
    },
  }));

  return (
    <View style={style}>
      <video ref={element} autoPlay muted playsInline style={fill} />
    </View>
  );
}

function pictureOf(video: HTMLVideoElement | null): TakenPhoto | undefined {
  if (!video?.videoWidth) return undefined;
  const scale = Math.min(1, LARGEST / Math.max(video.videoWidth, video.videoHeight));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(video.videoWidth * scale);
  canvas.height = Math.round(video.videoHeight * scale);
  canvas.getContext('2d')?.drawImage(video, 0, 0, canvas.width, canvas.height);
  const [, base64 = ''] = canvas.toDataURL('image/jpeg', QUALITY).split(',');
  return base64 ? { fileName: `${Date.now()}.jpg`, base64 } : undefined;
}

/** A browser has kept nothing. */
export function deletePhoto(_fileName: string): void {}

const fill = {
  ...StyleSheet.flatten(StyleSheet.absoluteFill),
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;
