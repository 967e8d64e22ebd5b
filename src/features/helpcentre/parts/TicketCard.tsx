// A ticket in short: what it is about, how it stands, and the one thing that the customer can ask for.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CardButton, TouchableCard } from '@/components/buttons/Touchable';
import { DashedRule } from '@/components/marks/DashedRule';
import { Drawing } from '@/components/media/Drawing';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontSize } from '@/core/look/Fonts';
import { navigate } from '@/core/navigation';
import type { HelpTicketSummary } from '@/core/records/help';
import { useWatched } from '@/core/state/watched';
import type { CaseUpdates } from '../caseUpdates';
import { look } from './look';
import { StatusChip } from './StatusChip';

interface TicketCardProps {
  ticket: HelpTicketSummary;
  /**
   * Handed over apart from the ticket: when left out, no items are listed, even if `ticket.items`
   * has some.
   */
  items?: HelpTicketSummary['items'];
  /** So many of the items are named. */
  most?: number;
  /**
   * Runs the action of the card and tells which ticket is being updated.
   */
  updates: CaseUpdates;
}

/**
 * The default of `most` reads `items`, so it must stay behind it in the list. Of 5 items with
 * `most` 3, three are named and "+ 2 items more" follows; without `most` all are named and that
 * line is left out.
 */
export function TicketCard({ ticket, items = [], most = items.length, updates }: TicketCardProps) {
  // Compared with this ticket's id, so that in a list the button of another ticket doesn't turn
  // busy as well.
  const isUpdating = useWatched(updates.state, ({ updating }) => updating === ticket.id);
  const { id, ticket_type, short_note: note } = ticket;
  // Just the first action gets a button. Null, undefined or empty actions leave this undefined,
  // and the button is skipped.
  const [action] = ticket.actions ?? [];
  // The rule below an item is measured against all items, not against those shown. Of 5 items with
  // `most` 3, the third still has a rule (2 < 4), which parts it from the "+ 2 items more" line;
  // of 3 items the third has none (2 < 2 fails). The note's colour uses `||`, so an empty string
  // falls back too.
  return (
    <TouchableCard
      onPress={() => navigate('TicketDetails', { ticketType: ticket_type, ticketId: id })}
      style={[look.card, styles.card]}
    >
      <CardButton style={styles.top}>
        <View style={styles.titles}>
          <NoScaleText value={ticket.title} style={look.title} />
          {ticket.time ? <NoScaleText value={ticket.time} style={look.note} /> : null}
        </View>
        <StatusChip status={ticket.status} />
      </CardButton>
      <DashedRule />
      {ticket.issue_title ? (
        <View style={styles.issue}>
          {ticket.icon ? <Drawing source={ticket.icon} style={styles.icon} /> : null}
          <NoScaleText value="Issue: " style={look.title} />
          <NoScaleText value={ticket.issue_title} style={[look.text, styles.wraps]} />
        </View>
      ) : null}
      {ticket.issue_sub_title ? <NoScaleText value={ticket.issue_sub_title} style={look.note} /> : null}
      {items.slice(0, most).map(({ key, value }, index) => (
        <View key={index} style={styles.item}>
          <View style={styles.pair}>
            <NoScaleText value={key} numberOfLines={1} style={[look.note, styles.key]} />
            <NoScaleText value={value} numberOfLines={1} style={[look.note, styles.value]} />
          </View>
          {index < items.length - 1 && <DashedRule />}
        </View>
      ))}
      {items.length > most && <NoScaleText value={`+ ${items.length - most} items more`} style={look.note} />}
      {note?.title ? (
        <View style={[styles.box, { backgroundColor: note.bg_color || '#E5FAE5' }]}>
          <HtmlComponent data={note.title} textColor={Colors.warmGrey} fontSize={FontSize.small} />
        </View>
      ) : null}
      {action ? (
        <Button
          outlined
          text={action.title}
          picture={action.icon}
          isBusy={isUpdating}
          onPress={() => updates.update(ticket, action.id)}
          style={styles.action}
        />
      ) : null}
    </TouchableCard>
  );
}

/**
 * Key and value share the row 58 to 42 whatever their length, so the values line up from item to
 * item. `wraps` lets a long issue title break beside its icon and label.
 */
const styles = StyleSheet.create({
  card: { gap: 10 },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  titles: { flex: 1, gap: 2 },
  issue: { flexDirection: 'row', alignItems: 'flex-start' },
  icon: { width: 20, height: 20, marginRight: 8 },
  wraps: { flex: 1 },
  item: { gap: 8 },
  pair: { flexDirection: 'row', gap: 8 },
  key: { flex: 58 },
  value: { flex: 42, textAlign: 'right' },
  box: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8 },
  action: { alignSelf: 'flex-end', minHeight: 44 },
});
