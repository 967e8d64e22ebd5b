// What is in a wallet, and the way to its ledger.
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontSize, paragraph, text } from '@/core/look/Fonts';
import { Gradient } from '@/platform/Gradient';

/**
 * The texts share one color, which has to be readable on both ends of ground.
 */
interface BalanceCardProps {
  name?: string;
  /**
   * Without a value the card shows ₹0, so a balance that hasn't come yet looks like an empty
   * wallet.
   */
  value?: number;
  /** From left to right. */
  ground: readonly [string, string];
  /** Of the texts. */
  color: string;
  openLedger: () => void;
  /**
   * Applied after the card's own style, so it can override it.
   */
  style?: StyleProp<ViewStyle>;
  /** Behind the texts. */
  children?: ReactNode;
}

/**
 * The gradient runs level from the left edge to the right, as only x changes between start and
 * end. The children are drawn before the texts, and later siblings lie on top.
 */
export function BalanceCard(props: BalanceCardProps) {
  const { name, value = 0, ground, color, openLedger, style, children } = props;
  // The amount shrinks once its digits, point and sign take more than 4 characters: 9999 keeps the
  // large size, while 10000 and 123.5 get the smaller one. The ₹ isn't counted.
  return (
    <Gradient colors={ground} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }} style={[styles.card, style]}>
      {children}
      <NoScaleText value={name} numberOfLines={1} style={[styles.name, { color }]} />
      <View style={styles.row}>
        <View>
          <NoScaleText value="Balance" style={[styles.caption, { color }]} />
          <NoScaleText
            value={`₹${value}`}
            style={[styles.amount, { color }, String(value).length > 4 && styles.long]}
          />
        </View>
        <Touchable
          accessibilityLabel={`Transaction history: ${name}`}
          onPress={openLedger}
          style={styles.button}
        >
          <NoScaleText value="Transaction history" style={styles.buttonText} />
        </Touchable>
      </View>
    </Gradient>
  );
}

/**
 * The card may grow beyond its minimum height, and the button may shrink and wrap its text beside
 * a wide amount. Its radius is half its minimum height, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  card: { minHeight: 160, justifyContent: 'space-between', padding: 20 },
  name: paragraph('bold', 'xLarge'),
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 12 },
  caption: { ...text('regular', 'small'), opacity: 0.8 },
  amount: { ...text('bold', 32), lineHeight: 42 },
  long: { fontSize: FontSize.xxxLarge },
  button: {
    flexShrink: 1,
    minHeight: 42,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 21,
    backgroundColor: Colors.white,
  },
  buttonText: { ...paragraph('medium', 'small'), textAlign: 'center' },
});
