// Takes photos inside the app.
import { CameraView, Camera as permissions } from 'expo-camera';
import { File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Linking, type StyleProp, type ViewStyle } from 'react-native';

/** A JPEG, small enough for a slow line. */
export interface TakenPhoto {
  fileName: string;
  base64: string;
}

export interface CameraHandle {
  /** Nothing when the camera gave no picture. */
  take(): Promise<TakenPhoto | undefined>;
}

interface CameraProps {
  ref: Ref<CameraHandle>;
  /** There is no picture to see. */
  onError: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Both ways at most, in points of the picture. */
const LARGEST = 500;
const QUALITY = 0.4;

/** Asks the customer for as long as that is possible. */
export async function askForCamera(): Promise<'granted' | 'blocked' | 'missing'> {
  let answer = await permissions.getCameraPermissionsAsync();
  if (!answer.granted) {
    // After "Ask every time" Android says that it can't ask again, and does.
    do answer = await permissions.requestCameraPermissionsAsync();
    while (!answer.granted && answer.canAskAgain);
  }
  return answer.granted ? 'granted' : 'blocked';
}

/** Where the customer can still allow it; a browser has no such way. */
export const openCameraSettings: (() => void) | undefined = () => void Linking.openSettings();

export function Camera({ ref, onError, style }: CameraProps) {
  const view = useRef<CameraView>(null);
  const [ready] = useState(() => {
    let tell = () => {};
    const promise = new Promise<void>((done) => {
      tell = done;
    });
    return { promise, tell };
  });
  useImperativeHandle(ref, () => ({
    async take() {
      // Android's camera never answers whoever asks before it is open.
      await ready.promise;
      const taken = await view.current?.takePictureAsync();
      if (!taken?.uri) return undefined;
      const side = taken.width > taken.height ? 'width' : 'height';
      const small = await ImageManipulator.manipulate(taken.uri)
        .resize({ [side]: Math.min(taken[side], LARGEST) })
        .renderAsync();
      const { uri, base64 } = await small.saveAsync({
        base64: true,
        compress: QUALITY,
        format: SaveFormat.JPEG,
      });
      removeFile(new File(taken.uri));
      return base64 ? { fileName: uri.slice(uri.lastIndexOf('/') + 1), base64 } : undefined;
    },
  }));
  return (
    <CameraView
      ref={view}
      facing="back"
      flash="on"
      mute
      onCameraReady={ready.tell}
      onMountError={onError}
      style={style}
    />
  );
}

/** The phone's own copy of a photo that nobody wants any more. */
export function deletePhoto(fileName: string): void {
  removeFile(new File(Paths.cache, 'ImageManipulator', fileName));
}

function removeFile(file: File): void {
  try {
    if (file.exists) file.delete();
  } catch (failure) {
    console.log('The photo stays on the phone:', failure);
  }
}
