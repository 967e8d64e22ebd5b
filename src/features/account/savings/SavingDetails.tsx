// The orders of a tab with what was saved on each, or its months, which open into theirs.
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { EmptyState } from '@/components/pages/EmptyState';
import { NoScalePressableText, NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { SavingMonthRow, SavingOrderRow } from '@/core/records/wallet';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import basket from '@/res/images/basket.webp';
import { FIRST_MONTH_TAB, type MySavingsVisit, openMonth, toggleMonth } from './MySavingsVisit';
import { OrderRow } from './OrderRow';

/**
 * How many rows are listed before "see more" is pressed; months get fewer than orders.
 */
const FIRST_ORDERS = 4;
const FIRST_MONTHS = 2;

/**
 * Lists the rows of the selected tab, cut short until the customer asks for the rest. A list that
 * is null and one without saving_list both end in the empty state, so loading and failure have to
 * be told apart before this is drawn.
 */
export function SavingDetails({ visit }: { visit: MySavingsVisit }) {
  const { screen, tab, list, showsAll } = useWatched(visit.state, (now) => now);
  const { order_header_text, saving_header_text, saving_list: rows = [] } = list ?? {};
  if (rows.length === 0) {
    return (
      <EmptyState picture={basket} title="No orders here yet" text="What you save will be listed here." />
    );
  }
  // Nothing in the rows is checked to tell months from orders: the tab alone decides, and the
  // casts below rely on it. Tabs 0 and 1 hold orders, 2 and above months. loadTab clears the list
  // before it asks for another, so that rows of one kind don't wait under a tab of the other.
  const hasMonths = tab >= FIRST_MONTH_TAB;
  // Six orders are cut to 4 and the button appears, as 4 < 6; exactly four are listed without it.
  // openTab sets showsAll back, so another tab starts short again.
  const shown = showsAll ? rows : rows.slice(0, hasMonths ? FIRST_MONTHS : FIRST_ORDERS);
  return (
    <View>
      <View style={styles.head}>
        <NoScaleText value={order_header_text || 'ORDER'} style={styles.column} />
        <NoScaleText value={saving_header_text || 'SAVING'} style={styles.column} />
      </View>
      {hasMonths
        ? (shown as SavingMonthRow[]).map((row) => <MonthRow key={row.month_slot} row={row} visit={visit} />)
        : (shown as SavingOrderRow[]).map((row) => <OrderRow key={row.order_id} row={row} visit={visit} />)}
      {shown.length < rows.length && (
        <NoScalePressableText
          value={screen?.see_more || 'SEE MORE'}
          onPress={() => visit.state.set({ showsAll: true })}
          style={styles.more}
          textStyle={styles.moreText}
        />
      )}
    </View>
  );
}

function MonthRow({ row, visit }: { row: SavingMonthRow; visit: MySavingsVisit }) {
  const { month_name, monthly_saving, order_count, month_slot } = row;
  // The state holds one month, so opening another closes this one.
  const isOpen = useWatched(visit.state, ({ month }) => month === month_slot);
  return (
    <View>
      <Touchable aria-expanded={isOpen} onPress={() => toggleMonth(visit, month_slot)} style={styles.month}>
        <NoScaleText value={month_name} style={styles.name} />
        <NoScaleText value={`${monthly_saving} | ${order_count}`} style={styles.saving} />
        <Icon name={isOpen ? 'up' : 'down'} size={16} color={Colors.greyishBrownFive} />
      </Touchable>
      {isOpen && <MonthOrders visit={visit} month={month_slot} />}
    </View>
  );
}

/**
 * The orders under the open month. They are read from the shared state, not looked up by month:
 * openMonth sets the month and clears the orders in one step, so those of the month before don't
 * show under this one. The month passed in serves the retry.
 */
function MonthOrders({ visit, month }: { visit: MySavingsVisit; month: number }) {
  const { orders, ordersFailed } = useWatched(visit.state, (now) => now);
  // An empty array passes this test too and draws nothing, so a month without orders doesn't spin
  // forever.
  if (orders) return orders.map((row) => <OrderRow key={row.order_id} row={row} visit={visit} />);
  if (!ordersFailed)
    return <ActivityIndicator accessibilityLabel="Loading" color={Colors.frogGreen} style={styles.more} />;
  // openMonth and not toggleMonth, which would close the month because it is already the open one.
  return (
    <NoScalePressableText
      value="Try again"
      onPress={() => void openMonth(visit, month)}
      style={styles.more}
      textStyle={styles.moreText}
    />
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: Colors.greenBackground,
  },
  column: text('bold', 'small', Colors.cadmiumGreen),
  month: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderColor: Colors.borderGrey,
  },
  name: { flex: 1, ...text('bold', 'regular') },
  saving: text('regular', 'small', Colors.greyishBrownFour),
  more: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  moreText: { ...text('bold', 'small', Colors.cadmiumGreen), textDecorationLine: 'underline' },
});
