// What a ticket tells, each block only when the service has something for it.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Drawing } from '@/components/media/Drawing';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { useAnimation } from '@/core/look/animations';
import { Colors } from '@/core/look/Colors';
import { FontSize } from '@/core/look/Fonts';
import type { HelpTicketDetail } from '@/core/records/help';
import { useWatched } from '@/core/state/watched';
import { Lottie } from '@/platform/Lottie';
import { Picture } from '@/platform/Picture';
import type { CaseUpdates } from '../caseUpdates';
import { look } from '../parts/look';

/**
 * Blocks come in a fixed order: the failed contact, the banner, the note, then the issue itself.
 * `is_list` picks the form of the last: a card for each item when set, otherwise one card for the
 * whole ticket, provided it has an issue title.
 */
export function TicketBlocks({ ticket, updates }: { ticket: HelpTicketDetail; updates: CaseUpdates }) {
  const { req_recv: received, public_note: note, items = [] } = ticket;
  // An `is_eligible` flag opens the first two blocks, while the note needs no more than a text. A
  // missing sub title becomes an empty string, or the line would read "Issue: undefined".
  return (
    <>
      {ticket.non_contactable?.is_eligible && <NotReached ticket={ticket} updates={updates} />}
      {received?.is_eligible && (
        <View style={[styles.row, styles.banner, { backgroundColor: received.bg_color || Colors.white }]}>
          {received.icon ? <Drawing source={received.icon} style={styles.sign} /> : null}
          <NoScaleText
            value={received.title}
            style={[look.title, styles.words, { color: received.color || Colors.white }]}
          />
        </View>
      )}
      {note ? <Note text={note} /> : null}
      {ticket.issue_title && !ticket.is_list ? (
        <View style={[look.card, styles.row]}>
          <View style={styles.words}>
            <NoScaleText value={ticket.issue_title} style={look.title} />
            <NoScaleText value={`Issue: ${ticket.issue_sub_title ?? ''}`} style={look.text} />
          </View>
          {ticket.icon ? <Picture source={ticket.icon} style={[styles.picture, styles.round]} /> : null}
        </View>
      ) : null}
      {ticket.is_list && items.map((item, index) => <Product key={index} item={item} />)}
    </>
  );
}

/**
 * Drawn only when `non_contactable` is eligible. Its button sends the action through the shared
 * `updates`, as those of the panel and the cards do.
 */
function NotReached({ ticket, updates }: { ticket: HelpTicketDetail; updates: CaseUpdates }) {
  // True during any update, so this button and the one in the feedback strip turn busy together.
  const isUpdating = useWatched(updates.state, ({ updating }) => updating !== null);
  // The first action is the one offered. The empty list stands in for null or undefined, which
  // can't be destructured.
  const [action] = ticket.non_contactable?.actions ?? [];
  // With `||` an empty `success_icon` also gives way to the plain icon.
  return (
    <View style={[look.card, styles.block]}>
      <NoScaleText value={ticket.non_contactable?.title} style={look.text} />
      {action ? (
        <Button
          text={action.title}
          picture={action.success_icon || action.icon}
          isBusy={isUpdating}
          onPress={() => updates.update(ticket, action.id)}
        />
      ) : null}
    </View>
  );
}

function Note({ text }: { text: string }) {
  // The animation may not be there yet; its box of 75 by 75 is drawn regardless, so the text
  // beside it doesn't shift when it appears.
  const tick = useAnimation('helpcenterTickLottie');
  return (
    <View style={[look.card, styles.row]}>
      <NoScaleText value={text} style={[look.text, styles.words]} />
      <View style={styles.tick}>{tick && <Lottie source={tick} style={styles.tick} />}</View>
    </View>
  );
}

/**
 * One affected product of a list ticket. The type is read off `items`, so it follows the record.
 */
function Product({ item }: { item: NonNullable<HelpTicketDetail['items']>[number] }) {
  // Label and value in pairs, in the order shown; the label also serves as the key, so it must
  // stay unique.
  const facts = [
    ['Issue quantity:', item.quantity],
    ['Issue type:', item.issue],
    ['Issue amount:', item.refund_amount],
  ];
  // Facts without a value are left out: quantity 2, an empty issue and amount 40 give two lines,
  // "Issue quantity: 2" and "Issue amount: 40". A quantity of 0 counts as no value too.
  return (
    <View style={[look.card, styles.row, styles.product]}>
      <View style={[styles.words, styles.facts]}>
        {item.name ? <NoScaleText value={item.name} style={look.title} /> : null}
        {facts.map(([fact, value]) =>
          value ? <NoScaleText key={fact} value={`${fact} ${value}`} style={look.text} /> : null,
        )}
        {item.refund_text ? (
          <HtmlComponent data={item.refund_text} textColor={Colors.black6} fontSize={FontSize.medium} />
        ) : null}
      </View>
      {item.prod_url ? <Picture source={item.prod_url} fit="contain" style={styles.picture} /> : null}
    </View>
  );
}

/**
 * `round` is half of the picture's 60, which makes the issue picture a circle; product pictures
 * leave it out and are fitted whole. `tick` sizes both the box and the animation in it, so they
 * can't drift apart.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  block: { gap: 12 },
  words: { flex: 1 },
  banner: { padding: 12, borderRadius: 16 },
  sign: { width: 24, height: 24 },
  tick: { width: 75, height: 75 },
  picture: { width: 60, height: 60 },
  round: { borderRadius: 30 },
  product: { alignItems: 'flex-start' },
  facts: { gap: 2 },
});
