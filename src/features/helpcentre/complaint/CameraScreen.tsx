// The camera over the whole screen: one photo, and back to the complaint.
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Overlay, showDialog } from '@/components/overlays';
import { showAlert } from '@/core/alert';
import type { UploadFile } from '@/core/api/helpCentre';
import { Colors } from '@/core/look/Colors';
import { useWatched, watched } from '@/core/state/watched';
import { askForCamera, Camera, type CameraHandle, openCameraSettings } from '@/platform/camera';
import { Icon } from '@/platform/Icon';

export interface CameraScreenProps {
  onPhoto: (photo: UploadFile) => void;
  close: () => void;
}

/** Where the customer has refused for good, only the settings help. */
export async function isCameraAllowed(): Promise<boolean> {
  const answer = await askForCamera();
  if (answer === 'blocked') {
    showDialog({
      title: 'Permission Alert',
      message: 'Allow Kelvo to access your camera',
      buttons: [
        { text: 'Deny' },
        ...(openCameraSettings ? [{ text: 'Settings', onPress: openCameraSettings }] : []),
      ],
    });
  }
  return answer === 'granted';
}

export function CameraScreen({ onPhoto, close }: CameraScreenProps) {
  const camera = useRef<CameraHandle>(null);
  const [state] = useState(() => watched({ isTaking: false }));
  const isTaking = useWatched(state, (now) => now.isTaking);

  async function take() {
    if (state.now.isTaking) return;
    state.set({ isTaking: true });
    try {
      const photo = await camera.current?.take();
      if (photo) {
        onPhoto({ data: photo.base64, type: 'image/jpeg', fileName: photo.fileName });
        return close();
      }
      showAlert("Couldn't capture image");
    } catch (failure) {
      console.log('No photo was taken:', failure);
    }
    state.set({ isTaking: false });
  }

  return (
    <Overlay label="Camera" placement="full">
      <View style={styles.screen}>
        <Camera ref={camera} onError={close} style={StyleSheet.absoluteFill} />
        <Touchable accessibilityLabel="Close" onPress={close} style={styles.close}>
          <Icon name="close" size={24} color={Colors.white} />
        </Touchable>
        <Touchable
          accessibilityLabel="Take the photo"
          onPress={take}
          style={[styles.shutter, isTaking && styles.taking]}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.black },
  close: {
    position: 'absolute',
    top: 16,
    left: 16,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.transparentColor,
  },
  shutter: {
    position: 'absolute',
    // Above "Proceed", which a second tap would reach.
    bottom: 100,
    alignSelf: 'center',
    width: 72,
    height: 72,
    borderWidth: 4,
    borderRadius: 36,
    borderColor: Colors.black6,
    backgroundColor: Colors.white,
    boxShadow: '0 0 0 4px white',
  },
  taking: { opacity: 0.5 },
});
