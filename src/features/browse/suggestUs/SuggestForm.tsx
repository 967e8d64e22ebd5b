// The box in which a missing product is described, with the buttons below it. It is sent once.
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { PlainField } from '@/components/fields/PlainField';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { saidAtOnce } from '@/platform/saidAtOnce';
import { selectCommonConstant, useAppSelector, useAppStore } from '@/store';
import { suggest } from './suggest';

interface SuggestFormProps {
  /** On the button that sends. */
  submit: string;
  /** The service has answered, and the customer hasn't gone on meanwhile. */
  onSent: () => void;
  /**
   * Without it there is no Cancel button, and the one that sends fills the row.
   */
  onCancel?: () => void;
  autoFocus?: boolean;
}

/**
 * Holds the text until it is sent, and leaves the request and the news of its outcome to
 * `suggest`. The form doesn't close itself: `onSent` has to do that, and it is called after a
 * refusal too.
 */
export function SuggestForm({ submit, onSent, onCancel, autoFocus }: SuggestFormProps) {
  const store = useAppStore();
  const { placeholder_text, err_text } = useAppSelector(selectCommonConstant);
  // Hides the `text` imported from Fonts inside this component; the styles at the bottom use the
  // imported one.
  const [text, setText] = useState('');
  const [isMissing, setMissing] = useState(false);
  // Never set back to false: after the first sending the button stays busy until the form is
  // unmounted, which is what keeps a second tap from sending again.
  const [isSending, setSending] = useState(false);
  // A ref and not a state, because the callback given to `suggest` reads it when the answer comes;
  // a state would still have the value from the time of the tap.
  const isGone = useRef(false);
  useEffect(
    () => () => {
      isGone.current = true;
    },
    [],
  );
  const send = () => {
    // Just the empty text is held back; a single space is sent.
    if (!text) return setMissing(true);
    setSending(true);
    // Once the form is unmounted `onSent` is skipped, so a late answer can't move a customer who
    // is already elsewhere. The snack bar or error in `suggest` still appears.
    void suggest(store, text, () => !isGone.current && onSent());
  };
  // With `||` an empty text from the store gives way to the default as well, not just a missing
  // one.
  const placeholder = placeholder_text || 'Tell us more about the product';
  return (
    <View style={styles.form}>
      <View style={styles.box}>
        <PlainField
          label={placeholder}
          value={text}
          onChangeText={(typed) => {
            setText(typed);
            setMissing(false);
          }}
          placeholder={placeholder}
          autoFocus={autoFocus}
        />
      </View>
      {isMissing && (
        <NoScaleText
          {...saidAtOnce}
          value={err_text || 'Please enter details about the product'}
          style={styles.error}
        />
      )}
      <View style={styles.buttons}>
        {onCancel && <Button outlined text="Cancel" onPress={onCancel} style={styles.button} />}
        <Button
          text={submit}
          isBusy={isSending}
          onPress={send}
          style={onCancel ? styles.button : styles.alone}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { alignSelf: 'stretch', gap: 8 },
  box: {
    height: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
    borderColor: Colors.greenDashed,
  },
  error: text('regular', 'small', Colors.newRed),
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12, marginTop: 8 },
  button: { minWidth: 110 },
  alone: { flex: 1 },
});
