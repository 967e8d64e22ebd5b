// Where the customer tells something in own words.
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { PlainField, type PlainFieldProps } from './PlainField';

interface WordsBoxProps extends Pick<PlainFieldProps, 'value' | 'maxLength' | 'autoFocus'> {
  onChange: (words: string) => void;
  placeholder: string;
  /** Two lines high. */
  isLow?: boolean;
  /** The return key closes the keyboard in place of beginning a new line. */
  endsWithReturn?: boolean;
}

export function WordsBox({ onChange, placeholder, isLow, endsWithReturn, ...field }: WordsBoxProps) {
  return (
    <View style={[styles.box, isLow && styles.lowBox]}>
      <PlainField
        {...field}
        onChangeText={onChange}
        placeholder={placeholder}
        label={placeholder}
        multiline
        {...(endsWithReturn && { returnKeyType: 'done', submitBehavior: 'blurAndSubmit' })}
        textAlignVertical="top"
        style={[styles.words, isLow && styles.lowWords]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 100,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.greyborder1,
    backgroundColor: Colors.white,
  },
  lowBox: { height: 50 },
  words: { padding: 12 },
  lowWords: { paddingVertical: 4 },
});
