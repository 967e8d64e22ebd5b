// Welcomes a new customer: a name, and a code if a neighbour gave one.
import { type ReactNode, type Ref, useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { PlainField } from '@/components/fields/PlainField';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontSize, paragraph, text } from '@/core/look/Fonts';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { saidAtOnce } from '@/platform/saidAtOnce';
import { useAppStore } from '@/store';
import type { ReferralModalProps } from './ReferralModal';
import { createReferralVisit } from './ReferralVisit';
import { CODE_LENGTH, type CodeCheck } from './referralCheck';

const FOCUS_MS = 500;

export function ReferralSheet({ data, name: givenName = '', hideReferralModal }: ReferralModalProps) {
  const store = useAppStore();
  const [referral] = useState(() => createReferralVisit(store, hideReferralModal));
  useEffect(() => referral.open(), [referral]);
  // The menu, which knows the name, may come later than this sheet.
  useEffect(() => referral.suggestName(givenName), [referral, givenName]);

  const { name, code, check, isCodeOpen, isNameMissed, failure, isClosed } = useWatched(
    referral.state,
    (now) => now,
  );
  const lacksName = !name && (isNameMissed || isCodeOpen);
  const nameField = useRef<TextInput>(null);

  // Once the sheet is at rest.
  useEffect(() => {
    const timer = setTimeout(() => nameField.current?.focus(), FOCUS_MS);
    return () => clearTimeout(timer);
  }, []);

  if (isClosed) return null;
  return (
    <ClosableSheet
      label={data.referral_txt1 ?? ''}
      onClose={referral.close}
      staysOnOutsideTap
      style={styles.card}
    >
      <NoScaleText value={data.referral_txt1} style={styles.title} />

      <Field
        ref={nameField}
        value={name}
        onChangeText={referral.typeName}
        placeholder={data.referral_txt2}
        maxLength={30}
        autoComplete="name"
        borderColor={lacksName && Colors.newRed}
      />
      {lacksName && <NoScaleText {...saidAtOnce} value="Please Enter Name" style={styles.wrong} />}

      {isCodeOpen ? (
        <Field
          value={code}
          onChangeText={referral.typeCode}
          placeholder={data.referral_txt4}
          testID="ReferalCodeInput"
          autoFocus
          maxLength={CODE_LENGTH}
          autoCapitalize="characters"
          returnKeyType="done"
          borderColor={check.message !== '' && (check.isValid ? Colors.veryLightBlack : Colors.newRed)}
        >
          {code.length > 3 && (
            <Touchable accessibilityLabel="Clear" onPress={() => referral.typeCode('')} style={styles.clear}>
              <Icon name="close" size={18} color={Colors.grey} />
            </Touchable>
          )}
        </Field>
      ) : (
        <Touchable onPress={referral.openCode} style={styles.link}>
          <NoScaleText value={data.referral_txt3} style={styles.linkText} />
        </Touchable>
      )}
      <CodeAnswer check={check} onPress={referral.openMembership} />

      {failure !== '' && (
        <NoScaleText {...saidAtOnce} value={failure} style={[styles.wrong, styles.failure]} />
      )}
      <Button text={data.referral_txt5} onPress={referral.submit} style={styles.button} />
    </ClosableSheet>
  );
}

interface FieldProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /** In place of the one that shows where the customer is. */
  borderColor: string | false;
  children?: ReactNode;
}

function Field({ borderColor, children, ...input }: FieldProps) {
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={[styles.field, isFocused && styles.focused, borderColor && { borderColor }]}>
      <PlainField
        {...input}
        label={input.placeholder ?? ''}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.input}
      />
      {children}
    </View>
  );
}

function CodeAnswer({ check, onPress }: { check: CodeCheck; onPress: () => void }) {
  const { isValid, message, successHtml } = check;
  if (successHtml) {
    return (
      <Touchable onPress={onPress} style={styles.bubble}>
        <View style={styles.pointer} />
        <HtmlComponent data={successHtml} textColor={Colors.skyBlueDark} fontSize={FontSize.xSmall} />
      </Touchable>
    );
  }
  if (!message) return null;
  const color = isValid ? Colors.midgreen : Colors.newRed;
  return (
    <View style={styles.answer}>
      <Icon name={isValid ? 'checkFilled' : 'alertFilled'} size={16} color={color} />
      <NoScaleText {...saidAtOnce} value={message} style={[styles.answerText, { color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 20, paddingBottom: 20 },
  title: paragraph('bold', 'large'),
  field: {
    flexDirection: 'row',
    height: 52,
    marginTop: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.veryLightBlack,
  },
  focused: { borderColor: Colors.frogGreen },
  input: { paddingHorizontal: 16 },
  clear: { width: 48, alignItems: 'center', justifyContent: 'center' },
  link: { alignSelf: 'flex-start', height: 44, marginTop: 4, justifyContent: 'center' },
  linkText: text('medium', 'regular', Colors.frogGreen),
  wrong: { marginTop: 6, ...text('regular', 'small', Colors.newRed) },
  failure: { marginTop: 16, textAlign: 'center' },
  answer: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 8 },
  answerText: { flex: 1, ...paragraph('regular', 'small') },
  bubble: { marginTop: 14, padding: 12, borderRadius: 8, backgroundColor: Colors.waterBlue },
  pointer: {
    position: 'absolute',
    top: -5,
    left: 20,
    width: 10,
    height: 10,
    transform: [{ rotate: '45deg' }],
    backgroundColor: Colors.waterBlue,
  },
  button: { marginTop: 20 },
});
