/*
 * Draws a card with two columns of facts under their column names, and a disclaimer below if there
 * is one. It keeps no state and draws only from its table, which OtherIssue hands over when its
 * page has one.
 */
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { lineOrTwo } from '@/core/look/sizes';
import type { IssueFaqPage } from '@/core/records/help';
import { look } from '../parts/look';

/** What the customer would ask for first, such as the last payments. */
export function IssueTable({ table }: { table: NonNullable<IssueFaqPage['list']> }) {
  // Without rows only the titles show, and a row that lacks one side still draws the other. Each
  // row but the last has a line below it: of three rows, 0 and 1 are below rows.length - 1 = 2,
  // and row 2 isn't.
  const { title, lhs_title, rhs_title, list: rows = [], disclaimer } = table;
  return (
    <View style={[look.card, styles.card]}>
      <NoScaleText value={title} style={look.title} />
      <View style={styles.row}>
        <NoScaleText value={lhs_title} style={look.note} />
        <NoScaleText value={rhs_title} style={look.note} />
      </View>
      {rows.map(({ lhs = {}, rhs = {} }, index) => (
        <View key={index} style={[styles.row, index < rows.length - 1 && [look.line, styles.line]]}>
          <View style={styles.left}>
            <NoScaleText value={lhs.title} numberOfLines={lineOrTwo} style={look.text} />
            <NoScaleText value={lhs.sub_title} style={look.note} />
          </View>
          <View style={styles.right}>
            <NoScaleText value={rhs.title} style={look.title} />
            <NoScaleText
              value={rhs.sub_title}
              style={[look.note, { color: rhs.color || Colors.lightGrey3 }]}
            />
          </View>
        </View>
      ))}
      {disclaimer ? <NoScaleText value={disclaimer} style={look.note} /> : null}
    </View>
  );
}

/**
 * The left side takes the room that the right one leaves, so a long title wraps there.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  line: { paddingBottom: 8 },
  left: { flex: 1 },
  right: { alignItems: 'flex-end' },
});
