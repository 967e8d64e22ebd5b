// The meal card that was used before, or another one.
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { PAYMENT_ICON } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { InstalledUpiApp, PaymentOption } from '@/core/records/payment';
import { Icon } from '@/platform/Icon';

const choices = [
  { text: 'Use your saved card', use_saved_card: true },
  { text: 'Add a new card', use_saved_card: false },
];

interface SavedCardChoiceProps {
  option: PaymentOption;
  tapped: PaymentOption | InstalledUpiApp | null;
  onPay: (option: PaymentOption) => void;
  /** It has taken its place. */
  onLayout: () => void;
}

export function SavedCardChoice({ option, tapped, onPay, onLayout }: SavedCardChoiceProps) {
  const busy = tapped && 'use_saved_card' in tapped ? tapped.use_saved_card : undefined;
  return (
    <View style={styles.box} onLayout={onLayout}>
      {choices.map(({ text, use_saved_card }, index) => (
        <Touchable
          key={text}
          onPress={() => onPay({ ...option, use_saved_card })}
          style={[styles.line, index > 0 && styles.second]}
        >
          {option.icon ? <Drawing source={PAYMENT_ICON + option.icon} style={styles.icon} /> : null}
          <NoScaleText value={text} style={styles.text} />
          {use_saved_card === busy ? (
            <ActivityIndicator size="small" color={Colors.frogGreen} />
          ) : (
            <Icon name="right" size={16} color={Colors.lightGrey} />
          )}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginLeft: 68,
    marginRight: 16,
    marginBottom: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.borderGrey,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 48, paddingHorizontal: 12 },
  second: { borderTopWidth: 1, borderColor: Colors.borderGrey },
  icon: { width: 22, height: 22 },
  text: { flex: 1, ...text('medium', 'regular') },
});
