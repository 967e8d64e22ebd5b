// Asks before the customer leaves a payment that may already be under way.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Overlay } from '@/components/overlays';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';

interface CancelConfirmationProps {
  message: string;
  onYes: () => void;
  onNo: () => void;
}

export function CancelConfirmationModal({ message, onYes, onNo }: CancelConfirmationProps) {
  return (
    <Overlay label={message}>
      <View style={styles.box}>
        <NoScaleText value={message} testID="PaymentModalPopupTitleLabel" style={styles.question} />
        <View style={styles.buttons}>
          <Button outlined text="Yes" onPress={onYes} style={styles.button} />
          <Button outlined text="No" onPress={onNo} style={styles.button} />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  box: { padding: 24, borderRadius: 20, backgroundColor: Colors.white },
  question: { ...paragraph('medium', 'medium'), textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
  button: { flex: 1 },
});
