// Where the customer tells something in own words.
import { StyleSheet, TextInput } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import { isIos } from '@/platform/os';

interface WordsBoxProps {
  /**
   * The owner keeps the text: what is typed stays only if `onChange` brings it back here.
   */
  value: string;
  onChange: (words: string) => void;
  placeholder: string;
  /** The return key closes the keyboard in place of beginning a new line. */
  endsWithReturn?: boolean;
}

export function WordsBox({ value, onChange, placeholder, endsWithReturn }: WordsBoxProps) {
  // In a multiline field the return key starts a new line unless `submitBehavior` says otherwise,
  // so both props are spread in together or not at all. The keyboard type differs because
  // 'ascii-capable' exists on iOS alone and 'visible-password' on Android alone. The placeholder
  // doubles as the label, which remains once text hides it.
  return (
    <TextInput
      value={value}
      onChangeText={onChange}
      placeholder={placeholder}
      placeholderTextColor={Colors.warmGreyTwo}
      accessibilityLabel={placeholder}
      multiline
      keyboardType={isIos ? 'ascii-capable' : 'visible-password'}
      autoCorrect={false}
      {...(endsWithReturn && { returnKeyType: 'done', submitBehavior: 'blurAndSubmit' })}
      allowFontScaling={false}
      textAlignVertical="top"
      style={styles.box}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    height: 100,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.greyborder1,
    ...paragraph('regular', 'regular'),
    backgroundColor: Colors.white,
  },
});
