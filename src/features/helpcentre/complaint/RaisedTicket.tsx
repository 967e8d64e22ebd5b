// A ticket that was raised on the order already: what it says, how it stands, and the way to change or rate it.
import { ScrollView, StyleSheet, View } from 'react-native';
import { ProceedButton } from '@/components/buttons/ProceedButton';
import { Drawing } from '@/components/media/Drawing';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { type RaisedIssueLine, TICKET_TYPE, type TicketForm } from '@/core/records/help';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import packagePicture from '@/res/images/package.webp';
import { look } from '../parts/look';
import { Feedback } from './Feedback';
import { hasId } from './itemComplaint';
import { sectionsOf } from './raisedLines';
import type { TicketScreen } from './TicketVisit';

/**
 * Handed down by Ticket, which draws this only when the form has issue_items_2, the ticket on it
 * is of the same type as the route, and no change is under way.
 */
interface RaisedTicketProps {
  /**
   * The header is its one user here, so the two methods that TicketScreen picks are enough.
   */
  navigation: TicketScreen;
  ticketType: string;
  form: TicketForm;
  /**
   * Changes no data itself: Ticket passes the visit's change, which sets isChange, and at the next
   * render the form stands here instead.
   */
  onChange: () => void;
}

/**
 * Looked up by the exact status. A status that is neither of the two, or none at all, finds
 * nothing, and the headline then says that the complaint has been deleted.
 */
const titles = new Map([
  ['Pending', 'Your complaint has been received'],
  ['Resolved', 'Your complaint has been resolved'],
]);

/**
 * An order ticket shows one card for each line. For other types sectionsOf groups the lines under
 * titles, and a line with a combo_id is drawn as a pack, one without as a single product. Below
 * them comes the state card: headline, refund message if the ticket is eligible and has one, the
 * service's message, then the update button or the rating. Those last two exclude each other, as
 * one needs the status Pending and the other Resolved.
 */
export function RaisedTicket({ navigation, ticketType, form, onChange }: RaisedTicketProps) {
  // The defaults stand in for a part that is undefined, not for one that is null. Inside the
  // sections the callback has a `lines` of its own, which hides this one and holds just the lines
  // of that section.
  const { ticket_details: ticket = {}, order_details: order = {}, issue_items_2: lines = [] } = form;
  const { status = '', message } = ticket;
  const isOrder = ticketType === TICKET_TYPE.ORDER;
  // The order and its products have separate permissions. A pending order ticket with
  // can_raise_issue but without can_raise_order_issue gets no button, and a resolved one gets none
  // whatever the flags say.
  const canChange = status === 'Pending' && (isOrder ? order.can_raise_order_issue : order.can_raise_issue);

  return (
    <View style={look.screen}>
      <CommonHeader navigation={navigation} screenName="Ticket" changeStyle />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={look.page}>
        {isOrder
          ? lines.map((line, index) => <RaisedOrder key={index} line={line} form={form} />)
          : sectionsOf(lines, form.issues?.item).map(({ title, lines }) => (
              <View key={title} style={[look.card, styles.section]}>
                {title ? <NoScaleText value={title} style={look.title} /> : null}
                {lines.map((line, index) =>
                  line.combo_id ? (
                    <RaisedPack key={index} pack={line} />
                  ) : (
                    <RaisedProduct key={index} line={line} />
                  ),
                )}
              </View>
            ))}
        <View style={[look.card, styles.state]}>
          <NoScaleText
            value={titles.get(status) ?? 'Your complaint has been deleted'}
            role="heading"
            aria-level={2}
            style={look.headline}
          />
          {form.is_eligible && form.refund_msg ? (
            <NoScaleText value={form.refund_msg} style={[look.title, look.centred]} />
          ) : null}
          {message ? <NoScaleText value={message} style={[look.text, look.centred]} /> : null}
          {canChange && (
            <View style={styles.wide}>
              <ProceedButton btnText="UPDATE ISSUE" onClick={onChange} />
            </View>
          )}
          {status === 'Resolved' && <Feedback ticketType={ticketType} form={form} />}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The title is found by matching the line's issue_id against the order issues of the form; without
 * a match it is undefined. Number, total and count belong to the order as a whole, so they read
 * the same on each line.
 */
function RaisedOrder({ line, form }: { line: RaisedIssueLine; form: TicketForm }) {
  const { id, total_amount, item_count } = form.order_details ?? {};
  return (
    <View style={[look.card, styles.line]}>
      <Drawing source={packagePicture} style={styles.order} />
      <View style={styles.texts}>
        <NoScaleText value={form.issues?.order?.find(hasId(line.issue_id))?.title} style={look.title} />
        <NoScaleText value={`ORDER ID : ${id}`} style={look.text} />
        <NoScaleText value={`${total_amount} | ${item_count} SKU`} style={look.note} />
      </View>
    </View>
  );
}

/**
 * The pack has a row of its own, with the package icon as its mark, and its products follow
 * indented, drawn by the same RaisedProduct as single ones. A pack without combo_prods shows the
 * first row alone.
 */
function RaisedPack({ pack }: { pack: RaisedIssueLine }) {
  return (
    <>
      <View style={styles.line}>
        <Picture source={SMALL_IMAGE_URL + pack.small_image_id} fit="contain" style={styles.product} />
        <NoScaleText value={pack.name} style={[look.text, styles.texts]} />
        <Icon name="package" size={20} color={Colors.warmGrey} />
      </View>
      <View style={styles.inside}>
        {pack.combo_prods?.map((line, index) => (
          <RaisedProduct key={index} line={line} />
        ))}
      </View>
    </>
  );
}

/**
 * Sets the packs complained about against those ordered: quantity 1, ordered_qty 2 and price 40
 * read "1 out of 2 Packs |₹ 40".
 */
function RaisedProduct({ line }: { line: RaisedIssueLine }) {
  const { item_name, quantity, ordered_qty, price, small_image_id } = line;
  return (
    <View style={styles.line}>
      <Picture source={SMALL_IMAGE_URL + small_image_id} fit="contain" style={styles.product} />
      <View style={styles.texts}>
        <NoScaleText value={item_name} style={look.text} />
        <NoScaleText value={`${quantity} out of ${ordered_qty} Packs |₹ ${price}`} style={look.note} />
      </View>
    </View>
  );
}

/**
 * `texts` takes the width that picture and icon leave, so a long name wraps within the row.
 * `state` centres its children, which is why the button needs `wide` to fill the card again.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  order: { width: 80, height: 80 },
  product: { width: 100, height: 80 },
  texts: { flex: 1, gap: 2 },
  inside: { gap: 12, paddingLeft: 24 },
  state: { alignItems: 'center', gap: 12 },
  wide: { alignSelf: 'stretch' },
});
