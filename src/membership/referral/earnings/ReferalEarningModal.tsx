// When the parts of one earning end.
import { StyleSheet, View } from 'react-native';
import { GhostLoader } from '@/components/GhostLoader';
import { NoScaleText } from '@/components/NoScaleText';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import { type ActiveEarning, type ExpiryEntry, Scheme_Type } from '@/core/records/referral';
import { LongSheet } from '../../LongSheet';

/**
 * The earning comes from the caller and nothing is fetched here, so a table that arrives later has
 * to come in as new props.
 */
interface ReferalEarningModalProps {
  data: ActiveEarning;
  crossClick: () => void;
}

/**
 * Shows the loader for as long as the earning has no table. The sheet's label falls back from the
 * table's title to the earning's name and then to a fixed word; empty strings are passed over too.
 */
export function ReferalEarningModal({ data, crossClick }: ReferalEarningModalProps) {
  const table = data.upcoming_exp;
  return (
    <LongSheet label={table?.title || data.name || 'Expiry'} crossClick={crossClick} staysOnOutsideTap>
      {table ? (
        <>
          <NoScaleText value={table.title} style={styles.title} />
          <View style={styles.table}>
            <View style={[styles.row, styles.head]}>
              <NoScaleText value={table.exp_column1_header} style={[styles.when, styles.bold]} />
              <NoScaleText value={table.exp_column2_header} style={[styles.what, styles.bold]} />
            </View>
            {table.expiry_list?.map((entry, index) => (
              <Row key={index} entry={entry} />
            ))}
          </View>
        </>
      ) : (
        <GhostLoader height={200} />
      )}
    </LongSheet>
  );
}

/**
 * One line of the table, whose two columns change their meaning with the kind of scheme.
 */
function Row({ entry }: { entry: ExpiryEntry }) {
  const { scheme_type, credit_date, description, expiry_date, expiry_text } = entry;
  // For these two types the left column tells when the credit came and the right one what it was,
  // with the expiry text in small type beneath if there is one. For other types the left column is
  // the expiry date and the expiry text moves up as the main text, so it isn't repeated below.
  const isMoney = scheme_type === Scheme_Type.DEFAULT_TYPE || scheme_type === Scheme_Type.REWARD_TYPE;
  return (
    <View style={[styles.row, styles.entry]}>
      <NoScaleText value={isMoney ? credit_date : expiry_date} style={styles.when} />
      <View style={styles.what}>
        <NoScaleText numberOfLines={2} value={isMoney ? description : expiry_text} style={styles.text} />
        {isMoney && expiry_text ? <NoScaleText value={expiry_text} style={styles.small} /> : null}
      </View>
    </View>
  );
}

const text = {
  fontFamily: FontFamily.regular,
  fontSize: FontSize.small,
  lineHeight: 17,
  color: Colors.black6,
};

/**
 * The two widths add up to 100%, so a change to one needs the opposite change to the other. The
 * second column has no left padding because the first one's right padding of 12 already parts
 * them.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 16, fontFamily: FontFamily.bold, fontSize: FontSize.medium, color: Colors.black6 },
  table: { borderWidth: 1, borderColor: Colors.greyborder1, borderRadius: 8, overflow: 'hidden' },
  row: { flexDirection: 'row', paddingVertical: 10 },
  head: { backgroundColor: Colors.whitesmoke },
  entry: { borderTopWidth: 1, borderColor: Colors.greyborder1 },
  when: { ...text, width: '40%', paddingHorizontal: 12 },
  what: { ...text, width: '60%', paddingRight: 12 },
  bold: { fontFamily: FontFamily.bold },
  text,
  small: { ...text, marginTop: 2, color: Colors.greyBlack },
});
