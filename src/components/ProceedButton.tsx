// The green button, as wide as its place, that confirms a step.
import { StyleSheet } from 'react-native';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import { Gradient } from '@/platform/Gradient';
import { NoScaleText } from './NoScaleText';
import { Touchable } from './Touchable';

interface ProceedButtonProps {
  btnText: string;
  onClick: () => void;
  disable?: boolean;
}

export function ProceedButton({ btnText, onClick, disable = false }: ProceedButtonProps) {
  return (
    <Touchable disabled={disable} onPress={onClick} testID={`${btnText}ClickAddress`}>
      <Gradient
        colors={disable ? [Colors.greyC4, Colors.greyC4] : [Colors.frogGreen, Colors.appleGreen]}
        start={{ x: 0, y: 0.25 }}
        end={{ x: 1, y: 0 }}
        style={[styles.button, disable && styles.disabled]}
      >
        <NoScaleText value={btnText} style={styles.text} />
      </Gradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { height: 46, width: '100%', borderRadius: 30, alignItems: 'center', justifyContent: 'center' },
  disabled: { height: 40, borderRadius: 23, opacity: 0.7 },
  text: { fontFamily: FontFamily.bold, fontSize: FontSize.regular, color: Colors.white, textAlign: 'center' },
});
