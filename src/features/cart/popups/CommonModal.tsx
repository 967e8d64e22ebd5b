// Asks before something is taken out of the cart.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Overlay } from '@/components/overlays';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';

interface CommonModalProps {
  title?: string;
  message?: string;
  firstBtnText: string;
  secondBtnText: string;
  hideRemoveModal: () => void;
  apiCall: () => void;
}

export function CommonModal(props: CommonModalProps) {
  return (
    <Overlay label={props.title ?? ''} onClose={props.hideRemoveModal}>
      <View style={styles.card}>
        <NoScaleText value={props.title} style={centredTexts.title} />
        <NoScaleText value={props.message} style={styles.message} />
        <TwoButtonComponent
          firstButton={props.firstBtnText}
          secondButton={props.secondBtnText}
          onFirstBtnClick={props.hideRemoveModal}
          onSecondBtnClick={props.apiCall}
        />
      </View>
    </Overlay>
  );
}

interface TwoButtonProps {
  firstButton: string;
  secondButton: string;
  onFirstBtnClick: () => void;
  onSecondBtnClick: () => void;
}

export function TwoButtonComponent(props: TwoButtonProps) {
  return (
    <View style={styles.buttons}>
      <Button outlined text={props.firstButton} onPress={props.onFirstBtnClick} style={styles.button} />
      <Button text={props.secondButton} onPress={props.onSecondBtnClick} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: screenWidth * 0.9,
    padding: 20,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  message: { marginVertical: 12, ...paragraph('regular', 'regular'), textAlign: 'center', opacity: 0.5 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { flex: 1 },
});
