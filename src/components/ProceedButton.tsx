// The button at the end of a form.
import { StyleSheet } from 'react-native';
import { Button } from './Button';

interface ProceedButtonProps {
  btnText: string;
  onClick: () => void;
  disable?: boolean;
}

export function ProceedButton({ btnText, onClick, disable = false }: ProceedButtonProps) {
  return (
    <Button
      text={btnText}
      onPress={onClick}
      disabled={disable}
      testID={`${btnText}ClickAddress`}
      style={disable && styles.disabled}
    />
  );
}

const styles = StyleSheet.create({ disabled: { minHeight: 40 } });
