// What happened to the membership so far.
import { StyleSheet, View } from 'react-native';
import { DashedRule } from '@/components/marks/DashedRule';
import { Drawing } from '@/components/media/Drawing';
import { GhostLoader } from '@/components/pages/GhostLoader';
import { useAskedOnce } from '@/components/pages/useAskedOnce';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { fetchMembershipLedgerApiCall } from '@/core/api/membership';
import { MEMBERSHIP_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import type { MembershipLedgerData, MembershipLedgerEntry } from '@/core/records/membership';
import { LongSheet } from '../../LongSheet';
import { cellText, table } from '../../table';

/**
 * The sheet is there before its content: while `data` is missing, a loader holds a height of 180
 * and the label uses fixed words. An empty heading from the service falls back to the same words.
 */
export function MembershipLedger({ crossClick }: { crossClick: () => void }) {
  const data = useAskedOnce(fetchMembershipLedgerApiCall);
  return (
    <LongSheet label={data?.heading_new || 'Membership history'} crossClick={crossClick}>
      {data ? <Ledger data={data} /> : <GhostLoader height={180} />}
    </LongSheet>
  );
}

/**
 * The head and the entries both use `half`, which keeps the two columns in line. A rule is drawn
 * before each entry except the first, so three entries get two rules. The index can be the key
 * because the rows hold no state of their own. Without `ledgers` only the head remains.
 */
function Ledger({ data }: { data: MembershipLedgerData }) {
  return (
    <>
      <View style={styles.title}>
        <Drawing source={MEMBERSHIP_URL + data.lumeno} style={styles.brand} />
        <NoScaleText value={data.heading_new} style={styles.heading} />
      </View>
      <View style={[table.frame, styles.table]}>
        <View style={table.head}>
          <NoScaleText value={data.activity_text} style={[styles.half, table.caption]} />
          <NoScaleText value={data.expiry_date_text} style={[styles.half, table.caption]} />
        </View>
        {data.ledgers?.map((entry, index) => (
          <View key={index}>
            {index > 0 && <DashedRule style={styles.rule} />}
            <Entry entry={entry} />
          </View>
        ))}
      </View>
    </>
  );
}

function Entry({ entry }: { entry: MembershipLedgerEntry }) {
  const { ledger_img_1, reason, expiry_date, additional_info, activity_date } = entry;
  // The icon takes 12 of padding, 16 of width and a gap of 2, so a note that starts at 30 stands
  // right below the words of the reason. Without an icon the notes keep the usual 12.
  const indent = ledger_img_1 ? styles.indented : undefined;
  // The conditions end in `null` rather than use `&&`, since an empty string from the service
  // would then land in a View, which takes no bare text. The date of the activity depends on
  // `reason`: an entry without one shows no such date.
  return (
    <View style={styles.entry}>
      <View style={styles.row}>
        <View style={[styles.half, styles.reason]}>
          {ledger_img_1 ? <Drawing source={MEMBERSHIP_URL + ledger_img_1} style={styles.icon} /> : null}
          <NoScaleText value={reason} style={styles.words} />
        </View>
        <NoScaleText numberOfLines={2} value={expiry_date} style={styles.half} />
      </View>
      {additional_info ? (
        <NoScaleText value={additional_info} style={[styles.note, styles.italic, indent]} />
      ) : null}
      {reason ? <NoScaleText value={activity_date} style={[styles.note, indent]} /> : null}
    </View>
  );
}

/**
 * `indented` sets only the left side, and `paddingLeft` goes before the `paddingHorizontal` of
 * `note`. Whoever changes the icon's width, the gap or the cell's padding has to change the 30
 * too.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginVertical: 10 },
  brand: { width: 62, height: 18 },
  heading: { ...text('bold', 'medium'), lineHeight: 20 },
  table: { marginTop: 8 },
  row: { flexDirection: 'row' },
  half: { ...cellText, width: '50%', paddingHorizontal: 12 },
  rule: { marginHorizontal: 12 },
  entry: { paddingVertical: 12 },
  reason: { flexDirection: 'row', gap: 2 },
  icon: { width: 16, height: 16 },
  words: { ...cellText, flex: 1 },
  note: { ...cellText, paddingHorizontal: 12, color: Colors.greyBlack },
  italic: { fontFamily: FontFamily.regularItalic },
  indented: { paddingLeft: 30 },
});
