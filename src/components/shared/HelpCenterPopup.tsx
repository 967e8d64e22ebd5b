// What the service says in place of a ticket: write a mail, or wait for a call. The caller decides what the button does.
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import type { HelpPopupData } from '@/core/records/help';
import { Button } from '../buttons/Button';
import { CloseButton } from '../buttons/CloseButton';
import { Overlay } from '../overlays';
import { NoScaleText } from '../texts/NoScaleText';

/**
 * No prop says whether it's visible: the caller shows it by mounting it and takes it away in its
 * own handlers.
 */
interface HelpCenterPopupProps {
  /**
   * With null the popup is still drawn: no picture, no title, a button that says "Okay", and
   * "Help" as its label.
   */
  data: HelpPopupData | null;
  onBtnClick: () => void;
  /**
   * Serves both the cross and the overlay's own `onClose`, so it may not assume that the cross was
   * tapped.
   */
  crossClick: () => void;
}

export function HelpCenterPopup({ data, onBtnClick, crossClick }: HelpCenterPopupProps) {
  return (
    <Overlay label={data?.title || 'Help'} onClose={crossClick} staysOnOutsideTap>
      <CloseButton onPress={crossClick} testID="crossIconOnExpiryListClicked" />
      <View style={styles.card}>
        {data?.icon ? <Drawing source={data.icon} style={styles.picture} /> : null}
        {data?.title ? <NoScaleText value={data.title} style={styles.title} /> : null}
        <Button text={data?.btn_txt || 'Okay'} onPress={onBtnClick} style={styles.button} />
      </View>
    </Overlay>
  );
}

/**
 * The card centres its content, which would shrink the button to its text; `alignSelf` gives it
 * the card's full width.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 16, padding: 20, borderRadius: 20, backgroundColor: Colors.white },
  picture: { width: 175, height: 175 },
  title: { ...paragraph('bold', 'medium'), textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
