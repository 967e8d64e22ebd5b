// "Add", in the same place and size as the stepper that follows it.
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';

interface AddButtonProps {
  /** Of the product. */
  name: string;
  onPress: () => void;
  text?: string;
  color?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
  textTestID?: string;
}

export function AddButton(props: AddButtonProps) {
  const { name, text = 'Add', color = Colors.frogGreen, textColor = Colors.white } = props;
  return (
    <Touchable
      onPress={props.onPress}
      accessibilityLabel={`${text} ${name.trim()}`}
      testID={props.testID}
      hitSlop={7}
      style={[styles.button, { backgroundColor: color }, props.style]}
    >
      <NoScaleText
        value={text}
        testID={props.textTestID}
        style={[styles.text, props.textStyle, { color: textColor }]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 75, height: 32, borderRadius: 6, alignItems: 'center', justifyContent: 'center' },
  text: text('medium', 'small'),
});
