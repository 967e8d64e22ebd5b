// What the first deliveries cost, and what the wallet lacks for them.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily } from '@/core/look/Fonts';
import type { EstimatedPriceInfo } from '@/core/records/subscription';
import { Icon } from '@/platform/Icon';
import { Dots } from '../shared/Dots';
import { look } from '../shared/look';

interface EstimateBoxProps {
  estimate: EstimatedPriceInfo;
  /**
   * Held by the caller, so the box can be redrawn with a new estimate and stay open.
   */
  isOpen: boolean;
  iconClicked: () => void;
}

/**
 * The top row is the button that opens and closes the weekly lines. The wallet lines below the
 * dots do not depend on isOpen and show whenever the estimate has them.
 */
export function EstimateBox({ estimate, isOpen, iconClicked }: EstimateBoxProps) {
  // Both lists may be missing, and then simply add no rows. A row's text serves as its key, so the
  // texts within one list have to differ.
  return (
    <View style={[look.card, styles.box]}>
      <Touchable aria-expanded={isOpen} onPress={iconClicked} hitSlop={10} style={look.row}>
        <NoScaleText value={estimate.estimated_text} style={look.label} />
        <View style={styles.amount}>
          <Icon name="info" size={16} color={Colors.warmGreyTwo} />
          <NoScaleText value={estimate.estimated_amount} style={look.label} />
        </View>
      </Touchable>
      {isOpen &&
        estimate.weekly_estimation_info?.map(({ text, amount }) => (
          <View key={text} style={look.row}>
            <NoScaleText value={text} style={look.small} />
            <NoScaleText value={amount} style={look.small} />
          </View>
        ))}
      <Dots />
      {estimate.wallet_info?.map(({ text, amount }) => (
        <View key={text} style={look.row}>
          <NoScaleText value={text} style={[look.label, styles.regular]} />
          <NoScaleText value={amount} style={look.label} />
        </View>
      ))}
    </View>
  );
}

/**
 * The gap also spaces the weekly lines, because they are direct children of the box and not
 * wrapped in a view of their own.
 */
const styles = StyleSheet.create({
  box: { gap: 8, padding: 16 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  regular: { fontFamily: FontFamily.regular },
});
