// The next delivery alone: skip it, or take more packs once.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { useWatched } from '@/core/state/watched';
import { look } from '../shared/look';
import { QuantityComponent } from '../shared/QuantityComponent';
import { ServiceIcon } from '../shared/ServiceIcon';
import { useTexts } from '../shared/texts';
import { pauseClicked } from './cardActions';
import { itemQtyAdded, itemQtyRemoved, missingFor, packsOf, quantityUpdateClicked } from './packs';
import type { SubscriptionCardProps } from './SubscriptionCard';

export function NextDelivery({ visit, entry }: SubscriptionCardProps) {
  const texts = useTexts();
  const packs = useWatched(visit.state, (now) => packsOf(now, entry));
  const missing = useWatched(visit.state, (now) => missingFor(entry, packs, now.list?.wallet_balance));
  const { subscription_info: info, product_info } = entry;
  return (
    <View style={styles.block}>
      <HtmlComponent data={info.quick_selection_text} textColor={Colors.black6} />
      <View style={look.row}>
        <Touchable
          accessibilityLabel={`${texts.pause_text} ${product_info.prod_name}`}
          onPress={() => pauseClicked(visit, entry)}
          testID="pauseCickedQuickSelectionLabel"
          style={styles.skip}
        >
          <ServiceIcon name={texts.pause_icon} size={20} />
          <NoScaleText value={texts.pause_text} style={styles.skipText} />
        </Touchable>
        <View style={styles.packs}>
          <NoScaleText value={texts.update_quantity_text} style={look.small} />
          <QuantityComponent
            qty={packs}
            name={product_info.prod_name}
            itemQtyAdded={() => itemQtyAdded(visit, entry)}
            itemQtyRemoved={() => itemQtyRemoved(visit, entry)}
          />
        </View>
      </View>
      {packs !== info.next_order_quantity && (
        <Button
          text={missing > 0 ? `ADD ₹${missing} & CONTINUE` : 'CONFIRM'}
          onPress={() => quantityUpdateClicked(visit, entry)}
          testID="ConfirmClickedUpdateQuantity"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, paddingHorizontal: 14, paddingVertical: 12, backgroundColor: Colors.lightskyblue1 },
  skip: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginVertical: -4,
    paddingRight: 16,
  },
  skipText: text('bold', 'regular', Colors.darkSkyBlueTwo),
  packs: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
