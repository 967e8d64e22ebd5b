// One line of an address form. Its label stands in it until there is something to read, and then on its upper edge.
import { type Ref, useState } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { PlainField } from '@/components/fields/PlainField';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { saidAtOnce } from '@/platform/saidAtOnce';

interface AddressFieldProps
  extends Pick<
    TextInputProps,
    'maxLength' | 'returnKeyType' | 'submitBehavior' | 'onSubmitEditing' | 'onFocus' | 'onLayout' | 'testID'
  > {
  ref?: Ref<TextInput>;
  label: string;
  value: string;
  error: string;
  onChangeText: (text: string) => void;
  /** The text is chosen from a list, which this opens. */
  onChoose?: () => void;
}

export function AddressField(props: AddressFieldProps) {
  const { label, value, error, onChoose, onFocus, onLayout, testID, ...input } = props;
  const [isFocused, setFocused] = useState(false);
  const isWrong = error !== '' && !isFocused;
  const isRaised = isFocused || error !== '' || value !== '';
  const name = label.replace('*', '');
  const box = [styles.box, isFocused && styles.focused, isWrong && styles.wrong];
  return (
    <View onLayout={onLayout}>
      {onChoose ? (
        <Touchable
          accessibilityLabel={value ? `${name}: ${value}` : name}
          onPress={onChoose}
          testID={testID}
          style={box}
        >
          <NoScaleText
            value={value || (isRaised ? '' : label)}
            numberOfLines={1}
            style={[styles.text, !value && styles.empty]}
          />
          <Icon name="down" size={20} color={Colors.greyishBrownFive} />
        </Touchable>
      ) : (
        <View style={box}>
          <PlainField
            {...input}
            value={value}
            testID={testID}
            label={name}
            placeholder={isRaised ? undefined : label}
            onFocus={(event) => {
              setFocused(true);
              onFocus?.(event);
            }}
            onBlur={() => setFocused(false)}
            style={styles.text}
          />
        </View>
      )}
      {isRaised && (
        <View aria-hidden pointerEvents="none" style={styles.raised}>
          <NoScaleText value={label} style={[styles.label, isWrong && styles.error]} />
        </View>
      )}
      {error ? <NoScaleText {...saidAtOnce} value={error} style={styles.message} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.greyborder1,
    backgroundColor: Colors.white,
  },
  focused: { borderColor: Colors.frogGreen },
  wrong: { borderColor: Colors.newRed },
  text: { flex: 1, minWidth: 0, padding: 0, ...text('regular', 'medium') },
  empty: { color: Colors.warmGreyTwo },
  raised: { position: 'absolute', top: -8, left: 10, paddingHorizontal: 4, backgroundColor: Colors.white },
  label: paragraph('regular', 'small', Colors.warmGreyTwo),
  error: { color: Colors.newRed },
  message: { marginTop: 4, marginLeft: 14, ...paragraph('regular', 'small', Colors.newRed) },
});
