// The sheet in which a code is typed. It is applied as it stands there, and stays to be read when it is refused.
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { Touchable } from '../buttons/Touchable';
import { FieldWarning } from '../fields/FieldWarning';
import { PlainField } from '../fields/PlainField';
import { NoScaleText } from '../texts/NoScaleText';
import { ClosableSheet } from './ClosableSheet';

const LONGEST_CODE = 15;

interface CodeSheetProps {
  title?: string;
  code: string;
  onChange: (code: string) => void;
  /** On the button. */
  apply: string;
  onApply: () => void;
  isChecking: boolean;
  /** Why the code was refused. */
  refusal?: string;
  /** Takes a refused code away. */
  onRemove: () => void;
  onClose: () => void;
}

export function CodeSheet(props: CodeSheetProps) {
  const { title = '', code, onChange, refusal, onRemove, onClose, ...button } = props;
  return (
    <ClosableSheet label={title || 'Enter a code'} onClose={onClose}>
      <NoScaleText value={title} style={styles.title} />
      <View style={[styles.box, refusal ? styles.refused : null]}>
        <Icon name="ticket" size={22} color={Colors.warmGrey} />
        <PlainField
          value={code}
          onChangeText={onChange}
          label="Code"
          placeholder="Enter here"
          maxLength={LONGEST_CODE}
          autoFocus
          autoCapitalize="none"
          returnKeyType="done"
          style={styles.field}
        />
        {refusal ? (
          <Touchable onPress={onRemove} hitSlop={12} style={styles.remove}>
            <Icon name="close" size={14} color={Colors.warmGrey} />
            <NoScaleText value="Remove" style={styles.removeText} />
          </Touchable>
        ) : (
          <ApplyButton {...button} isEmpty={code === ''} />
        )}
      </View>
      {refusal ? <FieldWarning text={refusal} /> : null}
    </ClosableSheet>
  );
}

interface ApplyButtonProps extends Pick<CodeSheetProps, 'apply' | 'onApply' | 'isChecking'> {
  isEmpty: boolean;
}

function ApplyButton({ apply, onApply, isChecking, isEmpty }: ApplyButtonProps) {
  if (isChecking) return <ActivityIndicator accessibilityLabel="Checking" color={Colors.frogGreen} />;
  return (
    <Touchable onPress={onApply} hitSlop={14}>
      <NoScaleText value={apply} style={[styles.apply, isEmpty && styles.empty]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 20, ...text('bold', 'xLarge'), textAlign: 'center' },
  box: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.greyborder1,
  },
  refused: { borderStyle: 'dashed', borderColor: Colors.newRed },
  field: text('medium', 'medium'),
  apply: text('bold', 'regular', Colors.frogGreen),
  empty: { color: Colors.pinkishGrey },
  remove: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  removeText: text('medium', 'small', Colors.warmGrey),
});
