// Asks for the reasons behind a rating.
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { WordsBox } from '@/components/fields/WordsBox';
import { DashedRule } from '@/components/marks/DashedRule';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { screenHeight } from '@/core/look/sizes';
import { useWatched } from '@/core/state/watched';
import { Chips } from '../parts/Chips';
import { look } from '../parts/look';
import { Faces } from './Faces';
import type { TicketDetailsVisit } from './TicketDetailsVisit';

/**
 * Always mounted by the page; `face` alone decides whether it shows. Closing goes through
 * `closeSheet`, which clears the face and loads the ticket again.
 */
export function FeedbackSheet({ visit }: { visit: TicketDetailsVisit }) {
  // Hooks must run in the same order on every render, so this stays above the early return.
  const { ticket, face, reasons, words, isSending } = useWatched(visit.state, (now) => now);
  // The ticket is null until the first load ends, hence the fallbacks.
  const { title = '', feedback_choices } = ticket?.feedback_dict ?? {};
  if (!face) return null;
  // Choosing another face here empties the reasons, as they belong to the choices of the face
  // before, but keeps the typed words. `keyboardShouldPersistTaps` lets a tap on a chip count
  // while the keyboard is open, instead of only closing it. The button stands outside the
  // scrolling part, so long content can't push it away.
  return (
    <ClosableSheet
      label={title}
      onClose={visit.closeSheet}
      closeTestID="crossIconOnExpiryListClicked"
      staysOnOutsideTap
      style={styles.sheet}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <NoScaleText value={title} style={look.headline} />
        <Faces faces={feedback_choices} value={face.value} onChoose={visit.chooseFace} />
        <DashedRule />
        {face.choices && (
          <Chips
            several
            label="Reasons"
            choices={face.choices}
            titleOf={(reason) => reason.title}
            isChosen={({ id }) => reasons.includes(id)}
            onChoose={({ id }) => visit.toggleReason(id)}
          />
        )}
        <WordsBox
          value={words}
          onChange={(typed) => visit.state.set({ words: typed })}
          placeholder="Tell us more...."
          endsWithReturn
        />
      </ScrollView>
      <Button text="Submit" isBusy={isSending} onPress={visit.submit} style={styles.submit} />
    </ClosableSheet>
  );
}

/** Above the sheet. */
const CROSS_HEIGHT = 52;

/**
 * On a screen 800 high the sheet gets at most 720 - 52 = 668, so that together with the cross it
 * fills nine tenths.
 */
const styles = StyleSheet.create({
  // Above a keyboard it has less room still.
  sheet: { flexShrink: 1, maxHeight: screenHeight * 0.9 - CROSS_HEIGHT },
  content: { gap: 16 },
  submit: { marginTop: 16 },
});
