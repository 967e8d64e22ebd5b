// One subscription: what it is, what comes next, and what can be done about it.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import type { SubscriptionEntry } from '@/core/records/subscription';
import { useWatched } from '@/core/state/watched';
import { CardBody } from '../shared/CardBody';
import { CardHeader } from '../shared/CardHeader';
import { look } from '../shared/look';
import { CardFooter } from './CardFooter';
import type { MyVisit } from './MyVisit';

export interface SubscriptionCardProps {
  visit: MyVisit;
  entry: SubscriptionEntry;
}

export const SubscriptionCard = memo(function SubscriptionCard({ visit, entry }: SubscriptionCardProps) {
  const { subscription_info: info, product_info } = entry;
  const isFresh = useWatched(visit.state, ({ fresh }) => fresh === entry.id);
  return (
    <View style={[look.card, styles.card, isFresh && styles.fresh]}>
      <CardHeader
        subscriptionTypeStr={info.subscription_type_data?.subscription_type_text}
        quantTxt={info.quantity_text}
        iBtnText={info.i_btn_text}
      />
      <CardBody item={product_info} opensProduct />
      <CardFooter visit={visit} entry={entry} />
    </View>
  );
});

const styles = StyleSheet.create({
  fresh: { pointerEvents: 'none' },
  card: { marginBottom: 12, borderWidth: 1, borderColor: Colors.borderGrey },
});
