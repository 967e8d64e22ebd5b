// When the parts of one earning end.
import { StyleSheet, View } from 'react-native';
import { GhostLoader } from '@/components/pages/GhostLoader';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { type ActiveEarning, type ExpiryEntry, Scheme_Type } from '@/core/records/referral';
import { LongSheet } from '../../LongSheet';
import { cellText, table } from '../../table';

interface ReferalEarningModalProps {
  /**
   * Its upcoming_exp may be missing; a placeholder then takes the table's place.
   */
  data: ActiveEarning;
  /**
   * The parent has to clear its chosen earning here, as the sheet keeps no open or closed state of
   * its own.
   */
  crossClick: () => void;
}

/**
 * A sheet with a table of two columns: a date on the left, and on the right what it applies to.
 * The parent mounts it to open it and unmounts it to close it.
 */
export function ReferalEarningModal({ data, crossClick }: ReferalEarningModalProps) {
  const { upcoming_exp: expiry } = data;
  // The label falls back with ||, so an empty title is passed over as well as a missing one: first
  // the title, then the earning's name, then "Expiry".
  return (
    <LongSheet label={expiry?.title || data.name || 'Expiry'} crossClick={crossClick} staysOnOutsideTap>
      {expiry ? (
        <>
          <NoScaleText value={expiry.title} style={styles.title} />
          <View style={table.frame}>
            <View style={table.head}>
              <NoScaleText value={expiry.exp_column1_header} style={[styles.when, table.caption]} />
              <NoScaleText value={expiry.exp_column2_header} style={[styles.what, table.caption]} />
            </View>
            {expiry.expiry_list?.map((entry, index) => (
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
 * It keeps no state, which is why its place in the list is enough as a key.
 */
function Row({ entry }: { entry: ExpiryEntry }) {
  const { scheme_type, credit_date, description, expiry_date, expiry_text } = entry;
  // Money rows show the day of credit and a description, with the expiry in small print below if
  // there is one. Rows of other schemes show the expiry date and put the expiry text in the main
  // line.
  const isMoney = scheme_type === Scheme_Type.DEFAULT_TYPE || scheme_type === Scheme_Type.REWARD_TYPE;
  return (
    <View style={styles.entry}>
      <NoScaleText value={isMoney ? credit_date : expiry_date} style={styles.when} />
      <View style={styles.what}>
        <NoScaleText numberOfLines={2} value={isMoney ? description : expiry_text} style={styles.text} />
        {isMoney && expiry_text ? <NoScaleText value={expiry_text} style={styles.small} /> : null}
      </View>
    </View>
  );
}

/**
 * Captions and rows share the two widths, 40% and 60%. They have to add up to 100% and change
 * together, or the columns no longer line up.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 16, ...text('bold', 'medium') },
  entry: { flexDirection: 'row', paddingVertical: 10, borderTopWidth: 1, borderColor: Colors.greyborder1 },
  when: { ...cellText, width: '40%', paddingHorizontal: 12 },
  what: { ...cellText, width: '60%', paddingRight: 12 },
  text: cellText,
  small: { ...cellText, marginTop: 2, color: Colors.greyBlack },
});
