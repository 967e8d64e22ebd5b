// An order with everything that can go wrong with it.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { HelpIssueOption, HelpOrderEntry } from '@/core/records/help';
import { useWatched } from '@/core/state/watched';
import { look } from '../parts/look';
import type { IssueTaps } from './issueTaps';
import { LinkRow } from './LinkRow';

interface OrderIssueCardProps {
  /**
   * It goes with every tap to taps.tap as the order's number. It stands apart from the order
   * because the help centre's widget carries it outside order_details.
   */
  id: number;
  order: Omit<HelpOrderEntry, 'id'>;
  taps: IssueTaps;
}

/**
 * With memo, the card is drawn again only when id, order or taps is another value than before. So
 * taps should be made once and kept, as OrderIssueList does with useState.
 */
export const OrderIssueCard = memo(({ id, order, taps }: OrderIssueCardProps) => {
  // The notice needs both a title and an order that isn't eligible; an eligible one shows none
  // even if a title came. The issues are listed below it in either case.
  const { title, sub_title, issue_eligiblity: eligibility, issues = [] } = order;
  return (
    <View style={[look.card, styles.card]}>
      <View style={styles.head}>
        <NoScaleText value={title} style={look.title} />
        {sub_title ? <NoScaleText value={sub_title} style={look.note} /> : null}
      </View>
      {eligibility?.title && !eligibility.is_eligible ? (
        <View style={styles.notice}>
          {eligibility.icon ? <Drawing source={eligibility.icon} style={styles.sign} /> : null}
          <NoScaleText value={eligibility.title} style={[look.note, styles.noticeText]} />
        </View>
      ) : null}
      {issues.map((issue, index) => (
        <IssueRow key={index} issue={issue} id={id} taps={taps} />
      ))}
    </View>
  );
});

function IssueRow({ issue, id, taps }: Omit<OrderIssueCardProps, 'order'> & { issue: HelpIssueOption }) {
  // The comparison is by identity: tap puts the very object it was given into checking, so only
  // that row spins, even if another has the same title. A copy of the issue made on the way would
  // never match.
  const isChecking = useWatched(taps.state, ({ checking }) => checking === issue);
  // The strip's colour is a field of the issue, not of the strip itself.
  const { icon, title, sub_title, strip_details: strip, bg_color } = issue;
  return (
    <LinkRow
      icon={icon}
      title={title}
      sub_title={sub_title}
      onPress={() => taps.tap(id, issue)}
      isBusy={isChecking}
      style={styles.issue}
    >
      {strip ? (
        <View style={[styles.strip, { backgroundColor: bg_color || Colors.yellow3 }]}>
          {strip.icon ? <Drawing source={strip.icon} style={styles.stripIcon} /> : null}
          <NoScaleText value={strip.title} style={styles.stripText} />
        </View>
      ) : null}
    </LinkRow>
  );
}

/**
 * Each issue brings the line above itself, so the first is also set off from the head or the
 * notice.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: 4 },
  head: { gap: 2, paddingBottom: 12 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: Colors.lightGolden,
  },
  sign: { width: 16, height: 16 },
  noticeText: { flex: 1 },
  issue: { minHeight: 64, paddingVertical: 10, borderTopWidth: 1, borderColor: Colors.whiteSeven },
  strip: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginTop: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
  },
  stripIcon: { width: 12, height: 12 },
  stripText: { ...text('medium', 'small', Colors.white), lineHeight: 14 },
});
