// What happened to the membership so far.
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashedRule } from '@/components/DashedRule';
import { GhostLoader } from '@/components/GhostLoader';
import { NoScaleText } from '@/components/NoScaleText';
import { fetchMembershipLedgerApiCall } from '@/core/api/membership';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import { MEMBERSHIP_URL } from '@/core/LaterUrls';
import type { MembershipLedgerData, MembershipLedgerEntry } from '@/core/records/membership';
import { Picture } from '@/platform/Picture';
import { selectAccessToken } from '@/store';
import { LongSheet } from '../../LongSheet';
import { leaveWithOops } from '../../leaveWithOops';
import type { PlansVisit } from '../PlansVisit';

/**
 * The sheet with the ledger. It fetches for itself when it is mounted, so it keeps no copy from an
 * earlier opening. Until the answer is in, a loader stands in place of the table.
 */
export function MembershipLedger({ visit, crossClick }: { visit: PlansVisit; crossClick: () => void }) {
  // Undefined means that the answer is still awaited. An answer without data is stored as an empty
  // object, which is truthy, so the loader still gives way to a table with no entries.
  const [data, setData] = useState<MembershipLedgerData>();
  // Keyed on the visit object itself, not on its contents: the caller has to hand over the same
  // object at each render, since a new one starts another request.
  useEffect(() => {
    // Belongs to this run of the effect alone. The cleanup clears it, so an answer that arrives
    // after the sheet was closed is ignored. Without it, a late failure would show its message and
    // throw the customer back to the first screen from wherever they had gone.
    let isOpen = true;
    const { store, navigation } = visit;
    fetchMembershipLedgerApiCall(selectAccessToken(store.getState())).then((answer) => {
      if (!isOpen) return;
      if (answer.success) setData(answer.data ?? {});
      else leaveWithOops(store, navigation, answer.error);
    });
    return () => {
      isOpen = false;
    };
  }, [visit]);

  return (
    <LongSheet label={data?.heading_new || 'Membership history'} crossClick={crossClick}>
      {data ? <Ledger data={data} /> : <GhostLoader height={180} />}
    </LongSheet>
  );
}

/**
 * The brand picture and heading, then a table of two columns. A dashed rule stands before each
 * entry but the first, so three entries get two rules. A missing list leaves just the captions.
 */
function Ledger({ data }: { data: MembershipLedgerData }) {
  return (
    <>
      <View style={styles.title}>
        <Picture
          source={MEMBERSHIP_URL + data.lumeno}
          fit="contain"
          placeholder={false}
          style={styles.brand}
        />
        <NoScaleText value={data.heading_new} style={styles.heading} />
      </View>
      <View style={styles.table}>
        <View style={[styles.row, styles.captions]}>
          <NoScaleText value={data.activity_text} style={[styles.half, styles.bold]} />
          <NoScaleText value={data.expiry_date_text} style={[styles.half, styles.bold]} />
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

/**
 * One row: the reason with its optional icon on the left, the expiry date on the right, and the
 * notes beneath across the full width.
 */
function Entry({ entry }: { entry: MembershipLedgerEntry }) {
  const { ledger_img_1, reason, expiry_date, additional_info, activity_date } = entry;
  // Without an icon the reason starts at the plain padding of the column, and the notes must do
  // the same.
  const indent = ledger_img_1 ? styles.indented : undefined;
  return (
    <View style={styles.entry}>
      <View style={styles.row}>
        <View style={[styles.half, styles.reason]}>
          {ledger_img_1 ? (
            <Picture
              source={MEMBERSHIP_URL + ledger_img_1}
              fit="contain"
              placeholder={false}
              style={styles.icon}
            />
          ) : null}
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

const text = {
  fontFamily: FontFamily.regular,
  fontSize: FontSize.small,
  lineHeight: 17,
  color: Colors.black6,
};

/**
 * The indent of 30 is the column's padding of 12, the icon's 16 and the gap of 2, which puts the
 * notes exactly under the reason's first letter. Change one of these and the indent has to follow.
 * The table hides its overflow so that the grey captions row doesn't cover the rounded corners.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginVertical: 10 },
  brand: { width: 62, height: 18 },
  heading: { fontFamily: FontFamily.bold, fontSize: FontSize.medium, lineHeight: 20, color: Colors.black6 },
  table: {
    marginTop: 8,
    borderWidth: 1,
    borderColor: Colors.greyborder1,
    borderRadius: 10,
    overflow: 'hidden',
  },
  captions: { paddingVertical: 10, backgroundColor: Colors.whitesmoke },
  row: { flexDirection: 'row' },
  half: { ...text, width: '50%', paddingHorizontal: 12 },
  bold: { fontFamily: FontFamily.bold },
  rule: { marginHorizontal: 12 },
  entry: { paddingVertical: 12 },
  reason: { flexDirection: 'row', gap: 2 },
  icon: { width: 16, height: 16 },
  words: { ...text, flex: 1 },
  note: { ...text, paddingHorizontal: 12, color: Colors.greyBlack },
  italic: { fontFamily: FontFamily.regularItalic },
  indented: { paddingLeft: 30 },
});
