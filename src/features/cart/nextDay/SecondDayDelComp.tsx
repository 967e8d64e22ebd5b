// What comes with the later delivery.
import { StyleSheet, View } from 'react-native';
import { lineKey } from '@/core/cart';
import { Colors } from '@/core/look/Colors';
import type { CartPart } from '@/core/records/cart';
import type { ProductItem } from '@/core/records/product';
import { CartRow } from '../layout/CartRow';
import { SectionHeader } from '../layout/SectionHeader';
import type { CartVisit } from '../visit/CartVisit';

interface SecondDayProps {
  visit: CartVisit;
  /**
   * Just the two ids are asked for here.
   */
  data: readonly Pick<ProductItem, 'id' | 'prod_id'>[];
  /** Nothing before the cart was priced. */
  t2Data?: CartPart;
}

/**
 * The rows are drawn with or without t2Data; only the header waits for it. Removing all does
 * nothing here but raise isRemoveModalVisible in the visit's shared state. CartPopups watches that
 * state, puts the question, and starts the removal once it is confirmed.
 */
export function SecondDayDelComp({ visit, data, t2Data }: SecondDayProps) {
  return (
    <View style={styles.section}>
      {t2Data && (
        <SectionHeader part={t2Data} removeAll={() => visit.state.set({ isRemoveModalVisible: true })} />
      )}
      {data.map((item) => (
        <CartRow key={lineKey(item)} visit={visit} item={item} isNextDay />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginTop: 8, backgroundColor: Colors.white } });
