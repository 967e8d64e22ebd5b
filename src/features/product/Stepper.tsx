// Minus, the quantity, plus.
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { timeSince } from '@/core/time';
import { Icon } from '@/platform/Icon';

export interface StepperTestIDs {
  minus: string;
  quantity: string;
  plus: string;
}

/** The minus often comes under the finger that has just tapped "Add", perhaps twice in a hurry. */
const HASTE_MS = 300;
/** So that a thumb finds 44 points. */
const REACH = { top: 7, right: 10, bottom: 7, left: 10 };

interface StepperProps {
  qty: number;
  /** Of the product. */
  name?: string;
  onMinus: () => void;
  /** Without it the quantity can only fall. */
  onPlus?: () => void;
  /** The minus takes the whole line away. */
  removes?: boolean;
  disabled?: boolean;
  color?: string;
  /** Of the quantity, and of the ground behind the two signs. */
  textColor?: string;
  testIDs?: StepperTestIDs;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function Stepper(props: StepperProps) {
  const { qty, name = '', onMinus, onPlus, removes, disabled, testIDs } = props;
  const { color = Colors.frogGreen, textColor = Colors.white } = props;
  const [shownAt] = useState(Date.now);

  const button = (
    icon: 'plus' | 'minus' | 'trash',
    label: string,
    onPress: () => void,
    testID: string | undefined,
    corners: ViewStyle,
  ) => (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      accessibilityLabel={`${label} ${name}`.trim()}
      testID={testID}
      hitSlop={REACH}
      style={[styles.cell, { backgroundColor: textColor }, corners]}
    >
      <View style={disabled && styles.disabled}>
        <Icon name={icon} size={16} color={color} strokeWidth={2.5} />
      </View>
    </Touchable>
  );

  return (
    <View style={[styles.box, { backgroundColor: color }, props.style]}>
      {button(
        removes ? 'trash' : 'minus',
        removes ? 'Remove' : 'One less',
        () => {
          if (timeSince(shownAt) > HASTE_MS) onMinus();
        },
        testIDs?.minus,
        styles.left,
      )}
      <View
        aria-live="polite"
        testID={testIDs?.quantity}
        style={[styles.cell, styles.quantity, { backgroundColor: color }]}
      >
        <NoScaleText value={qty} style={[styles.text, props.textStyle, { color: textColor }]} />
      </View>
      {onPlus && button('plus', 'One more', onPlus, testIDs?.plus, styles.right)}
    </View>
  );
}

const styles = StyleSheet.create({
  // The ground shows as a thin line around the two signs.
  box: { width: 75, height: 32, padding: 1, borderRadius: 6, flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  left: { borderTopLeftRadius: 5, borderBottomLeftRadius: 5 },
  right: { borderTopRightRadius: 5, borderBottomRightRadius: 5 },
  // Its neighbours reach over it.
  quantity: { pointerEvents: 'none' },
  disabled: { opacity: 0.4 },
  text: text('medium', 'regular'),
});
