import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { screenHeight } from '@/core/look/sizes';
import { Overlay, type OverlayProps } from './Overlay';

/** A white card that rises from the bottom: `{open && <Sheet label="Filters" onClose={close}>…</Sheet>}`. */
export function Sheet({ style, children, ...overlay }: OverlayProps & { style?: StyleProp<ViewStyle> }) {
  return (
    <Overlay {...overlay} placement="bottom">
      <View style={[styles.card, style]}>{children}</View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    // Above a keyboard.
    flexShrink: 1,
    maxHeight: screenHeight * 0.9,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
});
