// Below a ticket: what the customer thinks of the solution, and the way on for whoever isn't happy with it.
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import type { HelpTicketDetail } from '@/core/records/help';
import { useWatched } from '@/core/state/watched';
import type { CaseUpdates } from '../caseUpdates';
import { look } from '../parts/look';
import { Faces } from './Faces';
import type { TicketDetailsVisit } from './TicketDetailsVisit';

interface FeedbackPanelProps {
  ticket: HelpTicketDetail;
  visit: TicketDetailsVisit;
  updates: CaseUpdates;
}

/**
 * Two separate offers, each with its own condition: a strip with an action for the unhappy, and
 * the faces. Tapping a face sends nothing yet; it sets the visit's `face`, which opens the sheet.
 */
export function FeedbackPanel({ ticket, visit, updates }: FeedbackPanelProps) {
  // Set while the sheet is open, and null again once that closes.
  const face = useWatched(visit.state, (now) => now.face);
  // Any update under way makes the button busy, with no look at the id, since this page shows a
  // single ticket.
  const isUpdating = useWatched(updates.state, ({ updating }) => updating !== null);
  const { feedback_dict: offer, not_happy: unhappy } = ticket;
  // A rating being given goes before the one on the ticket: with face 4 open over a stored 2 this
  // is 4, and closing the sheet unsent brings back 2. With neither it is 0, which the panel below
  // reads as not rated yet.
  const value = face?.value ?? ticket.feedback ?? 0;
  // The question shows only while the value is 0 and the faces can be tapped; otherwise the
  // thank-you text takes its place.
  return (
    <>
      {unhappy?.is_eligible && (
        <View style={styles.strip}>
          <NoScaleText value={unhappy.text} style={[look.text, styles.words]} />
          {unhappy.action?.title ? (
            <Button
              outlined
              text={unhappy.action.title}
              isBusy={isUpdating}
              onPress={() => updates.update(ticket, unhappy.action?.id)}
              style={styles.button}
            />
          ) : null}
        </View>
      )}
      {offer?.show_popup && (
        <View style={styles.panel}>
          <NoScaleText
            value={value === 0 && offer.feedback_clickable ? offer.title : offer.thankyou_txt}
            style={look.title}
          />
          <Faces
            faces={offer.feedback_choices}
            value={value}
            onChoose={visit.chooseFace}
            disabled={!offer.feedback_clickable}
          />
        </View>
      )}
    </>
  );
}

/**
 * The strip's -20 margin matches the panel's radius of 20. Of its bottom padding of 30, 20 lie
 * under the panel and 10 stay visible, equal to the 10 on top. Change these together.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    // The panel's round corners lie over it.
    marginBottom: -20,
    paddingTop: 10,
    paddingBottom: 30,
    paddingHorizontal: 16,
    backgroundColor: Colors.lemonChiffon,
  },
  words: { flex: 1 },
  button: { minHeight: 44 },
  panel: {
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.white,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.06)',
  },
});
