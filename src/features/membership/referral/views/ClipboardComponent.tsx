// The customer's code, to copy with a tap.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DashedLine } from '@/components/marks/DashedLine';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { useAppStore } from '@/store';
import { copyCode } from '../invite';

interface ClipboardProps {
  /**
   * Only the fields used here are asked for, so both the refer page's info and the no_earning
   * record of the earnings page fit.
   */
  record: { referral_code_text?: string; referral_code?: string; copy_text?: string };
  /**
   * Changes nothing but the colour of the dashed border.
   */
  isPale?: boolean;
}

/**
 * The whole box is one button, not just the word COPY, and its label reads caption and code as one
 * phrase.
 */
export function ClipboardComponent({ record, isPale }: ClipboardProps) {
  // Handed on to copyCode, which uses it to show the message after copying.
  const store = useAppStore();
  // Missing fields become empty strings, so the label never reads "undefined". Without a copy_text
  // a successful copy stays silent, as copyCode shows no empty message; a failed one shows the
  // common error instead.
  const { referral_code_text = '', referral_code = '', copy_text = '' } = record;
  return (
    <Touchable
      testID="copyClipboardClickLabel"
      accessibilityLabel={`${referral_code_text}${referral_code}, copy`}
      onPress={() => copyCode(store, referral_code, copy_text)}
      style={[styles.box, isPale && styles.pale]}
    >
      <NoScaleText numberOfLines={1} value={referral_code_text} style={styles.caption} />
      <NoScaleText numberOfLines={1} value={referral_code} style={styles.code} />
      <View style={styles.copy}>
        <View style={styles.line}>
          <Icon name="copy" size={16} color={Colors.cadmiumGreen} />
          <NoScaleText value="COPY" style={styles.copyText} />
        </View>
        <DashedLine
          dashLength={2}
          dashGap={2}
          dashThickness={1}
          dashColor={Colors.cadmiumGreen}
          style={styles.rule}
        />
      </View>
    </Touchable>
  );
}

/**
 * In the row the code takes the space that is left and pushes the copy mark to the right edge; a
 * long caption may shrink, and both texts are cut at one line to keep the height of 58. The pale
 * style is applied after the box, so its border colour wins.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 58,
    marginTop: 18,
    paddingHorizontal: 14,
    borderRadius: 10,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: Colors.apple,
    backgroundColor: Colors.white,
  },
  pale: { borderColor: Colors.grayBorder },
  caption: { flexShrink: 1, ...text('regular', 'regular') },
  code: { flex: 1, marginLeft: 4, ...text('bold', 'medium'), letterSpacing: 0.5 },
  copy: { gap: 2, marginLeft: 8, overflow: 'hidden' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  copyText: text('bold', 'small', Colors.cadmiumGreen),
  rule: { width: 54 },
});
