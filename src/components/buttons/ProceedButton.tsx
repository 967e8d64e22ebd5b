// The button at the end of a form.
import { StyleSheet } from 'react-native';
import { Button } from './Button';

interface ProceedButtonProps {
  btnText: string;
  onClick: () => void;
  disable?: boolean;
  isBusy?: boolean;
}

export function ProceedButton({ btnText, onClick, disable = false, isBusy }: ProceedButtonProps) {
  return (
    <Button
      text={btnText}
      onPress={onClick}
      disabled={disable}
      isBusy={isBusy}
      testID={`${btnText}ClickAddress`}
      style={disable && styles.disabled}
    />
  );
}

const styles = StyleSheet.create({ disabled: { minHeight: 40 } });
