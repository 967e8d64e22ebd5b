/*
 * Draws one order as a line with its number, date and amount, and beneath it, when open, the
 * savings that make up its total. Whether it is open is not kept here: the visit's state holds a
 * single order id, which the row compares with its own and replaces on a press. Opening one order
 * therefore closes another, and openTab and toggleMonth can close it from outside by clearing that
 * id.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { SAVING_IMG } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { SavingOrderRow } from '@/core/records/wallet';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import type { MySavingsVisit } from './MySavingsVisit';

/** One order, and by what it became cheaper. */
export function OrderRow({ row, visit }: { row: SavingOrderRow; visit: MySavingsVisit }) {
  // Without dropdown the saved amount is left out together with the arrow, since both sit inside
  // the button. A missing savings list counts as empty: the arrow still turns on a press, but no
  // box is drawn.
  const { order_id, order_date, order_amount, saving_amount, dropdown, savings = [] } = row;
  const isOpen = useWatched(visit.state, ({ order }) => order === order_id);
  return (
    <View style={styles.order}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <NoScaleText value={order_id} style={styles.id} />
          <NoScaleText value={`${order_date}  ·  ${order_amount}`} style={styles.note} />
        </View>
        {dropdown && (
          <Touchable
            accessibilityLabel={`Saved ${saving_amount}`}
            aria-expanded={isOpen}
            onPress={() => visit.state.set({ order: isOpen ? null : order_id })}
            style={styles.saving}
          >
            <NoScaleText value={saving_amount} style={styles.amount} />
            <Icon name={isOpen ? 'up' : 'down'} size={16} color={Colors.greyishBrownFive} />
          </Touchable>
        )}
      </View>
      {isOpen && savings.length > 0 && (
        <View style={styles.box}>
          {savings.map(({ text, value, img }, index) => (
            <View key={index} style={styles.part}>
              {img ? <Picture source={SAVING_IMG + img} placeholder={false} style={styles.icon} /> : null}
              <NoScaleText value={text} style={[styles.note, styles.fill]} />
              <NoScaleText value={value} style={styles.value} />
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Two parts of 46% fill 92% of a line and a third would need 138%, so the box wraps after each
 * pair and space-between puts the remaining 8% between them.
 */
const styles = StyleSheet.create({
  order: { paddingHorizontal: 12, borderBottomWidth: 1, borderColor: Colors.borderGrey },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  id: text('bold', 'small'),
  note: paragraph('regular', 'small', Colors.greyishBrownFive),
  saving: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  amount: text('bold', 'regular', Colors.cadmiumGreen),
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 10,
    marginBottom: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.whiteNine,
  },
  part: { width: '46%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  fill: { flex: 1 },
  icon: { width: 14, height: 14 },
  value: text('bold', 'small'),
});
