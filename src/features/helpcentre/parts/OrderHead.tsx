// Above the issues of an order: when it came, how it stands, and what to do next.
import { StyleSheet, View } from 'react-native';
import { DashedRule } from '@/components/marks/DashedRule';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import type { HelpOrderDetail } from '@/core/records/help';
import { look } from './look';

/** Keeps its place while the order is on its way. */
export function OrderHead({ order = {} }: { order?: HelpOrderDetail }) {
  // While the order is unknown, the `{}` default leaves these fields undefined, and the card still
  // draws both rows with the "Order Date" label. The status then takes black6. The default covers
  // undefined alone, so a null colour would go on into the style as it is. No icon leaves no gap,
  // because nothing is drawn for it.
  const { delivery_text, item_text, date_text, status_text, color = Colors.black6, icon } = order;
  return (
    <>
      <View style={[look.card, styles.card]}>
        <View style={styles.line}>
          <NoScaleText value={delivery_text} style={[look.title, styles.left]} />
          <NoScaleText value={item_text} style={look.note} />
        </View>
        <View style={styles.line}>
          <View style={[styles.line, styles.left]}>
            <NoScaleText value="Order Date" style={look.title} />
            <NoScaleText value={date_text} style={look.note} />
          </View>
          <NoScaleText value={status_text} style={[look.title, { color }]} />
          {icon ? <Drawing source={icon} style={styles.icon} /> : null}
        </View>
      </View>
      <NoScaleText value="Select issue" role="heading" aria-level={2} style={look.heading} />
      <DashedRule color={Colors.frogGreen} />
    </>
  );
}

/**
 * `left` takes the free width in both rows, which pushes the item text, the status and the icon to
 * the right edge.
 */
const styles = StyleSheet.create({
  card: { gap: 15 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  left: { flex: 1 },
  icon: { width: 14, height: 14 },
});
