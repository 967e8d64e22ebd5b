// Opens the camera. Its code comes with the first tap.
import { type ComponentType, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { showError } from '@/components/overlays/showError';
import { NoScaleText } from '@/components/texts/NoScaleText';
import type { UploadFile } from '@/core/api/helpCentre';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { neededCode } from '@/platform/newBuild';
import { useAppStore } from '@/store';
import type { CameraScreenProps } from './CameraScreen';

interface PhotoButtonProps {
  /** Photos that there are already. Without it the sign stands alone. */
  count?: number;
  onPhoto: (photo: UploadFile) => void;
}

export function PhotoButton({ count, onPhoto }: PhotoButtonProps) {
  const text = count === undefined ? undefined : count > 0 ? 'Add more photo(s)' : 'Add photo(s)';
  const store = useAppStore();
  const [CameraScreen, setCameraScreen] = useState<ComponentType<CameraScreenProps>>();
  const isOpening = useRef(false);

  async function open() {
    if (isOpening.current) return;
    isOpening.current = true;
    try {
      const camera = await neededCode(import('./CameraScreen'));
      if (await camera.isCameraAllowed()) setCameraScreen(() => camera.CameraScreen);
    } catch (failure) {
      console.log('No camera:', failure);
      showError(store);
    }
    isOpening.current = false;
  }

  return (
    <>
      <Touchable onPress={open} accessibilityLabel={text ?? 'Add a photo'} style={styles.button}>
        {text ? <NoScaleText value={text} style={styles.text} /> : null}
        <Icon name="camera" size={18} color={Colors.white} />
      </Touchable>
      {CameraScreen && <CameraScreen onPhoto={onPhoto} close={() => setCameraScreen(undefined)} />}
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 18,
    borderRadius: 22,
    backgroundColor: Colors.frogGreen,
  },
  text: text('bold', 'small', Colors.white),
});
