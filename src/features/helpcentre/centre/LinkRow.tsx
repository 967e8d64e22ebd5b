// A line that opens something: a sign, what it is, and an arrow.
import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import type { HelpLink } from '@/core/records/help';
import { Icon } from '@/platform/Icon';
import { look } from '../parts/look';

/**
 * Icon and texts come from HelpLink, so a record from the service can be spread straight into the
 * row.
 */
interface LinkRowProps extends HelpLink {
  onPress: () => void;
  /** What it opens is on its way. */
  isBusy?: boolean;
  /**
   * It comes after the row's own style and wins over it: the issues of an order set minHeight 64
   * in place of 48.
   */
  style?: StyleProp<ViewStyle>;
  /** Below the texts. */
  children?: ReactNode;
}

/**
 * Being busy swaps the arrow for a spinner of the same size, 20, so the texts don't move. The
 * onPress is handed on either way; what a second tap does is up to the caller.
 */
export function LinkRow({ icon, title, sub_title, onPress, isBusy, style, children }: LinkRowProps) {
  return (
    <Touchable onPress={onPress} aria-busy={isBusy} style={[styles.row, style]}>
      {icon ? <Drawing source={icon} style={styles.icon} /> : null}
      <View style={styles.texts}>
        <NoScaleText value={title} style={look.title} />
        {sub_title ? <NoScaleText value={sub_title} style={look.note} /> : null}
        {children}
      </View>
      {isBusy ? (
        <ActivityIndicator size={20} color={Colors.frogGreen} />
      ) : (
        <Icon name="right" size={20} color={Colors.warmGrey} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 28, height: 28 },
  texts: { flex: 1, gap: 2 },
});
