/*
 * Draws one entry of the reward ledger: what was given, what was used, what is left and, when
 * opened, what it was spent on. The row keeps no open state of its own. It watches the shared
 * ledger, its arrow calls the ledger's toggle with the entry's id, and OpenLines gets the same
 * ledger to show the lines. The exported column styles also serve the titles above the list, which
 * keeps titles and figures in line.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DashedRule } from '@/components/marks/DashedRule';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { RewardDebitLine, RewardLedgerEntry } from '@/core/records/wallet';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import type { Ledger } from '../ledger/createLedger';
import { OpenLines } from '../ledger/OpenLines';

interface RewardTransactionRowProps {
  item: RewardLedgerEntry;
  /**
   * The list's one ledger, not a copy for this entry, which is why the row has to compare ids.
   */
  ledger: Ledger<RewardLedgerEntry, RewardDebitLine>;
}

/**
 * Thanks to memo, a render of the list skips this row as long as item and ledger are the same
 * objects. A change in the watched state still reaches it through useWatched.
 */
export const RewardTransactionRow = memo(function RewardTransactionRow({
  item,
  ledger,
}: RewardTransactionRowProps) {
  const { id, reward, entry_time, used, unused, expired_flag, expiry_slot, remark } = item;
  // The ledger's open state names a single id. If that becomes 7, this turns true in the row of
  // entry 7 and false in the row that was open before.
  const isOpen = useWatched(ledger.open, (now) => now.id === id);
  // With used 0 the row reads ₹0 and has no arrow, though the arrow's column stays so that nothing
  // shifts. With unused 0 it reads --. The flag changes both the colour and the word before
  // expiry_slot. The arrow's test is a comparison because a bare 0 would be rendered outside a
  // Text, which React Native refuses.
  return (
    <View style={styles.entry}>
      <View style={columns.row}>
        <View style={columns.reward}>
          <NoScaleText value={reward ? `₹${reward}` : ''} style={[styles.sum, styles.given]} />
          <NoScaleText value={entry_time} style={styles.note} />
        </View>
        <NoScaleText value={used > 0 ? `₹${used}` : '₹0'} style={[columns.used, styles.sum]} />
        <View style={columns.left}>
          <NoScaleText
            value={unused > 0 ? `₹${unused}` : '--'}
            style={[styles.sum, expired_flag ? styles.expired : styles.unused]}
          />
          <NoScaleText
            value={`${expired_flag ? 'Expired' : 'Expiring'}: ${expiry_slot}`}
            style={styles.note}
          />
        </View>
        <View style={columns.arrow}>
          {used > 0 && (
            <Touchable
              accessibilityLabel={`What ₹${used} was used for`}
              aria-expanded={isOpen}
              onPress={() => ledger.toggle(id)}
              style={styles.arrow}
            >
              <Icon name={isOpen ? 'up' : 'down'} size={18} color={Colors.greyishBrownFive} />
            </Touchable>
          )}
        </View>
      </View>
      {remark ? <NoScaleText value={remark} style={[styles.note, styles.remark]} /> : null}
      {isOpen && (
        <View style={styles.box}>
          <OpenLines
            ledger={ledger}
            renderLine={({ amount_string, order_string }, index) => (
              <View key={index}>
                {index > 0 && <DashedRule />}
                <View style={styles.line}>
                  <Icon name="bag" size={14} color={Colors.greyishBrownFive} />
                  <NoScaleText value={amount_string} style={styles.lineText} />
                  <NoScaleText value={order_string} style={[styles.lineText, styles.order]} />
                </View>
              </View>
            )}
          />
        </View>
      )}
    </View>
  );
});

/** The ledger's three columns, above the list and in it. At the end there is room for the arrow. */
export const columns = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: 16 },
  reward: { width: '30%' },
  used: { width: '20%' },
  left: { flex: 1 },
  arrow: { width: 44 },
});

/**
 * The arrow's press area of 44 by 44 is as wide as its column, so the two widths belong together.
 */
const styles = StyleSheet.create({
  entry: { paddingVertical: 12, borderBottomWidth: 1, borderColor: Colors.borderGrey },
  sum: paragraph('bold', 'regular'),
  given: { color: Colors.greenBilling },
  unused: { color: Colors.limitedText },
  expired: { color: Colors.warmGrey },
  note: paragraph('regular', 'small', Colors.greyishBrownFive),
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  remark: { marginTop: 4, marginHorizontal: 16 },
  box: {
    marginTop: 8,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: Colors.whiteNine,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 10 },
  lineText: text('regular', 'small'),
  order: { flex: 1, textAlign: 'right' },
});
