// Asks before all that comes the next day is taken out of the cart.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Overlay } from '@/components/overlays';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { paragraph } from '@/core/look/Fonts';
import { popupCard } from './card';

interface RemoveAllPopupProps {
  title?: string;
  message?: string;
  onClose: () => void;
  onContinue: () => void;
}

export function RemoveAllPopup({ title, message, onClose, onContinue }: RemoveAllPopupProps) {
  return (
    <Overlay label={title ?? ''} onClose={onClose}>
      <View style={styles.card}>
        <NoScaleText value={title} style={centredTexts.title} />
        <NoScaleText value={message} style={styles.message} />
        <View style={styles.buttons}>
          <Button outlined text="Close" onPress={onClose} style={styles.button} />
          <Button text="Continue" onPress={onContinue} style={styles.button} />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { ...popupCard, padding: 20 },
  message: { marginVertical: 12, ...paragraph('regular', 'regular'), textAlign: 'center', opacity: 0.5 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { flex: 1 },
});
