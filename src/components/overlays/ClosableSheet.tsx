import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { screenHeight } from '@/core/look/sizes';
import { CloseButton } from '../buttons/CloseButton';
import { Overlay } from './index';
import type { OverlayProps } from './Overlay';

interface ClosableSheetProps extends OverlayProps {
  onClose: () => void;
  /** Of the cross. */
  closeTestID?: string;
  style?: StyleProp<ViewStyle>;
}

/** A white card at the bottom with a cross above its right end. */
export function ClosableSheet({ closeTestID, style, children, ...overlay }: ClosableSheetProps) {
  return (
    <Overlay {...overlay} placement="bottom">
      <CloseButton onPress={overlay.onClose} testID={closeTestID} />
      <View style={[styles.card, style]}>{children}</View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    maxHeight: screenHeight * 0.8,
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.white,
  },
});
