/*
 * Shows a text in a tall sheet, where it can be scrolled and selected; whoever draws the sheet
 * takes it away on `onClose`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Sheet } from '@/components/overlays';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { text } from '@/core/look/Fonts';
import { screenHeight } from '@/core/look/sizes';
import { Icon } from '@/platform/Icon';

/** The debug log, to read and to copy. */
export function LogSheet({ text, onClose }: { text: string; onClose: () => void }) {
  // The `text` prop hides the imported font helper in here; the styles stand outside the function
  // and so get the helper.
  return (
    <Sheet label="Debug log" onClose={onClose} staysOnOutsideTap style={styles.sheet}>
      <Touchable
        accessibilityLabel="Close"
        testID="crossIconReferModalLabel"
        onPress={onClose}
        style={styles.close}
      >
        <Icon name="close" />
      </Touchable>
      <ScrollView contentContainerStyle={styles.body}>
        <NoScaleText selectable value={text} style={styles.text} />
      </ScrollView>
    </Sheet>
  );
}

/**
 * The height is fixed, 720 on a screen of 800, so a long log scrolls inside the sheet.
 */
const styles = StyleSheet.create({
  sheet: { height: 0.9 * screenHeight },
  close: { alignSelf: 'flex-end', padding: 12 },
  body: { paddingHorizontal: 16, paddingBottom: 24 },
  text: { ...text('regular', 'small'), lineHeight: 18 },
});
