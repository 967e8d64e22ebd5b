// What was ordered, or what came too light, line by line.
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { DottedRule } from '@/components/marks/DottedRule';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { OrderProducts as Products } from '@/core/records/order';
import { useWatched } from '@/core/state/watched';
import { OrderItem } from './OrderItem';
import type { OrderVisit } from './OrderVisit';

interface OrderProductsProps {
  data: Products;
  isShortFall?: boolean;
  visit: OrderVisit;
}

export function OrderProducts({ data, isShortFall = false, visit }: OrderProductsProps) {
  const ratings = useWatched(visit.state, (now) => now.ratings);
  return (
    <View style={styles.section}>
      <NoScaleText value={data.item_details_header} style={styles.title} />
      <DottedRule style={styles.rule} />
      {data.prod_data?.map((item, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.line} />}
          <OrderItem
            item={item}
            isShortFall={isShortFall}
            rating={ratings[item.prod_id ?? 0]}
            onPressRating={visit.ratingPressed}
          />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { borderBottomWidth: 10, borderColor: Colors.whiteSeven, backgroundColor: Colors.white },
  title: { paddingHorizontal: 16, paddingVertical: 12, ...text('bold', 'medium') },
  rule: { marginHorizontal: 16 },
  line: { height: 1, marginHorizontal: 16, backgroundColor: Colors.whiteSeven },
});
