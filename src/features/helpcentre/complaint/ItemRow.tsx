// One product: ticked, it unfolds what can be wrong with it.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import type { TicketOrderItem } from '@/core/records/help';
import { useWatched } from '@/core/state/watched';
import { Stepper } from '@/features/product';
import { Icon } from '@/platform/Icon';
import { look } from '../parts/look';
import { IssuePanel } from './IssuePanel';
import type { ItemComplaint } from './itemComplaint';
import { ProductLine } from './ProductLine';
import { WeightBlock } from './WeightBlock';

interface ItemRowProps {
  item: TicketOrderItem;
  complaint: ItemComplaint;
  /** It came in a pack with others. */
  isPart?: boolean;
}

export const ItemRow = memo(({ item, complaint, isPart }: ItemRowProps) => {
  const answer = useWatched(complaint.state, ({ answers }) => answers[item.id]);
  const { quantity: ordered, prod_name, is_subscribed, subscription_text } = item;
  const isSubscribed = is_subscribed && !isPart;
  return (
    <View style={styles.row}>
      <Touchable role="checkbox" aria-checked={Boolean(answer)} onPress={() => complaint.toggle(item)}>
        <ProductLine item={item} text={isSubscribed ? `Subscribed: ${subscription_text}` : undefined}>
          <View style={[styles.box, answer && styles.ticked]}>
            {answer && <Icon name="check" size={18} color={Colors.white} strokeWidth={3} />}
          </View>
        </ProductLine>
      </Touchable>
      {answer && (
        <View style={styles.quantity}>
          <NoScaleText value={`Out of ${ordered} ${isPart ? 'pack' : 'Pack'}`} style={look.note} />
          <Stepper
            qty={answer.quantity}
            name={prod_name}
            onMinus={() => complaint.setQuantity(item, answer.quantity - 1)}
            onPlus={() => complaint.setQuantity(item, answer.quantity + 1)}
          />
        </View>
      )}
      {answer && <IssuePanel item={item} answer={answer} complaint={complaint} />}
      {answer && isPart && <WeightBlock item={item} answer={answer} complaint={complaint} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { gap: 8, paddingVertical: 12 },
  box: {
    width: 25,
    height: 25,
    borderWidth: 1.5,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: Colors.warmGrey,
  },
  ticked: { borderColor: Colors.frogGreen, backgroundColor: Colors.frogGreen },
  quantity: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
});
