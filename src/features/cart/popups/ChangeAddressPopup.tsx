// Tells what is wrong with the address, and leads to where it is changed.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Overlay } from '@/components/overlays';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { popupCard } from './card';

interface ChangeAddressProps {
  title: string;
  message: string;
  onProceed: () => void;
}

export function ChangeAddressPopup({ title, message, onProceed }: ChangeAddressProps) {
  return (
    <Overlay label={title || message}>
      <View style={styles.card}>
        <View style={styles.band}>
          <NoScaleText value={title} style={styles.title} />
        </View>
        <NoScaleText value={message} style={[centredTexts.text, styles.message]} />
        <Button text="PROCEED" onPress={onProceed} style={styles.button} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { ...popupCard, overflow: 'hidden' },
  band: {
    minHeight: 56,
    justifyContent: 'center',
    paddingHorizontal: 20,
    backgroundColor: Colors.cadmiumGreen,
  },
  title: { ...text('bold', 'medium', Colors.white), textAlign: 'center' },
  message: { margin: 20 },
  button: { marginHorizontal: 20, marginBottom: 20 },
});
