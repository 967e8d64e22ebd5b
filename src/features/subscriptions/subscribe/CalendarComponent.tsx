// The day of the first delivery. A day that was picked and not confirmed is still there the next time.
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/overlays';
import { NoScalePressableText, NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { SubscriptionTypeInfo } from '@/core/records/subscription';
import { dayOf, slotOf } from '../calendar/days';
import { MonthGrid } from '../calendar/MonthGrid';
import { useTexts } from '../shared/texts';
import { setStartDate } from './choices';
import { isModifying, type SubscribeVisit } from './SubscribeVisit';
import { daysOffered, deliveriesFrom } from './startCalendar';

/**
 * How long the refusal message stays up, in milliseconds, counted from the last refused tap.
 */
const ERROR_MS = 2500;

interface CalendarComponentProps {
  visit: SubscribeVisit;
  preview: SubscriptionTypeInfo;
  /**
   * The day tapped but not yet confirmed. Null means no tap so far, and the preview's own start
   * date is then the chosen one.
   */
  picked: string | null;
}

/**
 * Draws a month grid with the deliveries that follow from the chosen day. A tap stores the day in
 * the visit's state, which comes back as the picked prop and moves the marks. The plan's start
 * date changes only through the confirm button, which hands the chosen day to setStartDate, even
 * when nothing was tapped.
 */
export function CalendarComponent({ visit, preview, picked }: CalendarComponentProps) {
  const texts = useTexts();
  const { state } = visit;
  // Two of the values are needed here by name for checking taps; whatever else daysOffered returns
  // goes straight on to the grid.
  const { today, latestAccepted, ...offered } = daysOffered(preview);
  const chosen = picked ?? dayOf(preview.start_date ?? 0);
  const title = isModifying({ preview })
    ? texts.calender_start_date_text
    : texts.calender_start_date_text_create;
  // Leaves picked alone, so cancelling does not undo the last tap.
  const close = () => state.set({ isCalendarOpen: false });

  /** How often a day was tapped that lies too far ahead; 0 while no message shows. */
  const [refusals, setRefusals] = useState(0);
  // Each further refused tap changes the count, which clears the old timer and starts a full new
  // one. Two taps one second apart therefore keep the message up for 3.5 seconds in all. The last
  // argument of setTimeout is handed to setRefusals, so the count falls back to 0, and the effect
  // then stops at its first line.
  useEffect(() => {
    if (refusals === 0) return;
    const timer = setTimeout(setRefusals, ERROR_MS, 0);
    return () => clearTimeout(timer);
  }, [refusals]);

  const pick = useCallback(
    (day: string) => {
      // Days are compared as strings, so this holds only while their text sorts in date order. The
      // latest accepted day itself still passes. A tap on today is ignored without a message.
      if (day > latestAccepted) setRefusals((count) => count + 1);
      else if (day !== today) state.set({ picked: day });
    },
    [state, today, latestAccepted],
  );

  return (
    <Overlay label={title || 'Choose a day'} onClose={close}>
      <View style={styles.card}>
        <NoScaleText value={title} style={styles.title} />
        <MonthGrid
          {...offered}
          from={today}
          to={latestAccepted}
          marks={deliveriesFrom(chosen, preview)}
          meaning="delivery"
          onPick={pick}
        />
        <View aria-live="polite" style={styles.message}>
          {refusals > 0 && <NoScaleText value={preview.max_start_error_message} style={styles.messageText} />}
        </View>
        <View style={styles.buttons}>
          <NoScalePressableText
            value={texts.calender_btn_cancel_text || 'Cancel'}
            onPress={close}
            style={styles.button}
            textStyle={[styles.buttonText, styles.cancel]}
          />
          <NoScalePressableText
            value={texts.calender_btn_confirm_text || 'OK'}
            onPress={() => setStartDate(visit, slotOf(chosen))}
            style={styles.button}
            textStyle={styles.buttonText}
          />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, borderRadius: 16, backgroundColor: Colors.white },
  title: { marginHorizontal: 8, marginTop: 8, marginBottom: 4, ...text('bold', 'medium') },
  // Its place is kept, so that the days stay under the finger.
  message: { height: 40, justifyContent: 'center' },
  messageText: { ...text('medium', 'small', Colors.notificationText), textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end' },
  button: { minWidth: 64, height: 44, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center' },
  buttonText: text('bold', 'regular', Colors.darkSkyBlueTwo),
  cancel: { color: Colors.warmGreyTwo },
});
