import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { CloseButton } from '@/components/buttons/CloseButton';
import { Overlay } from '@/components/overlays';
import { Colors } from '@/core/look/Colors';
import { screenHeight } from '@/core/look/sizes';

interface LongSheetProps {
  label: string;
  crossClick: () => void;
  staysOnOutsideTap?: boolean;
  children: ReactNode;
}

/** A sheet whose content may be longer than the screen, below a cross that always stays in reach. */
export function LongSheet({ label, crossClick, staysOnOutsideTap, children }: LongSheetProps) {
  return (
    <Overlay placement="bottom" label={label} onClose={crossClick} staysOnOutsideTap={staysOnOutsideTap}>
      <CloseButton onPress={crossClick} testID="crossIconOnExpiryListClicked" />
      <ScrollView bounces={false} style={styles.sheet} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexGrow: 0,
    maxHeight: screenHeight * 0.8,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    backgroundColor: Colors.white,
  },
  content: { paddingTop: 24, paddingBottom: 20, paddingHorizontal: 16 },
});
