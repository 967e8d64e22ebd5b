// A holiday: no deliveries from one day to another.
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { goBack, type ScreenProps } from '@/core/navigation';
import type { PauseInfo } from '@/core/records/subscription';
import { useWatched } from '@/core/state/watched';
import { useAppStore } from '@/store';
import { dayOf } from '../calendar/days';
import { MonthGrid } from '../calendar/MonthGrid';
import { CardBody } from '../shared/CardBody';
import { Foot } from '../shared/Foot';
import { look } from '../shared/look';
import { QuestionSheet } from '../shared/QuestionSheet';
import { useTexts } from '../shared/texts';
import { DateBox } from './DateBox';
import {
  createHolidayVisit,
  dayPicked,
  type HolidayVisit,
  load,
  pauseSubscClicked,
  sheetActions,
} from './HolidayVisit';
import { marksOf, NO_RANGE } from './range';

/**
 * Draws one holiday visit and hands the taps to the functions of HolidayVisit, whose changes come
 * back through the watched state. The foot takes its buttons from the loaded info, so it is absent
 * until there is an answer.
 */
export function PauseSubscriptionScreen({ navigation, route }: ScreenProps<'PauseSubscriptionScreen'>) {
  const store = useAppStore();
  const texts = useTexts();
  // The visit of the first render is kept, with the params it was given. A new one on a later
  // render would lose the chosen days.
  const [visit] = useState(() => createHolidayVisit(store, navigation, route.params));
  // The void matters: what the callback returns is taken as a cleanup, and a promise is not one.
  // useCallback keeps the effect from running again on each render.
  useFocusEffect(useCallback(() => void load(visit), [visit]));
  useEffect(
    () => () => {
      // The visit stays the same, so this cleanup runs when the screen goes away, not between
      // renders.
      visit.isOver = true;
    },
    [visit],
  );
  const { info, range, sheet } = useWatched(visit.state, (all) => all);
  // With two buttons the first goes back and the second pauses. A single button is the one that
  // pauses.
  const [first, second] = info?.buttons ?? [];
  // The complete range is asked for first, because isStart is true again once the end is chosen
  // and would otherwise bring back the call for a start date.
  const heading =
    range.start && range.end
      ? texts.pause_date_text || 'Pause Subscription'
      : range.isStart
        ? texts.start_date_text
        : texts.end_date_text;

  return (
    <View style={look.screen}>
      <CommonHeader
        navigation={navigation}
        screenName={texts.pause_subc_header || 'Pause Subscription'}
        changeStyle
      />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={look.card}>
          <CardBody item={visit.params.item} isFromProd />
        </View>
        {info ? (
          <>
            <NoScaleText value={heading} style={look.heading} />
            <DateCard visit={visit} info={info} />
          </>
        ) : (
          <SkeltonComponent height={400} style={styles.placeholder} />
        )}
      </ScrollView>
      {first && (
        <Foot>
          {second && (
            <Button
              text={first.text}
              outlined
              onPress={goBack}
              testID="resetSubsClickedLabel"
              style={styles.button}
            />
          )}
          <Button
            text={(second ?? first).text}
            onPress={() => pauseSubscClicked(visit)}
            testID="pauseSubscriptionCickedLabel"
            style={styles.button}
          />
        </Foot>
      )}
      {sheet && (
        <QuestionSheet
          data={sheet}
          actions={sheetActions(visit)}
          close={() => visit.state.set({ sheet: null })}
        />
      )}
    </View>
  );
}

/**
 * Ties the two boxes and the month grid to one range. A tap on the start box clears both days. A
 * tap on the end box keeps them and turns isStart off: with 30 January to 2 February chosen, the
 * next valid day replaces just 2 February.
 */
function DateCard({ visit, info }: { visit: HolidayVisit; info: PauseInfo }) {
  const texts = useTexts();
  const { state } = visit;
  const { range } = useWatched(state, (all) => all);
  // With both days set neither box is marked as next: the first needs a missing end, the second
  // needs isStart to be off.
  const { start, end, isStart } = range;
  // Stays the same function while the range changes, so MonthGrid isn't handed a new onPick after
  // each tap.
  const pick = useCallback((day: string) => dayPicked(visit, day), [visit]);
  const hint = start && end ? '' : `Select ${isStart ? 'start' : 'end'} date`;
  return (
    <View style={[look.card, styles.dates]}>
      <View style={styles.boxes}>
        <DateBox
          label={texts.from_date_text}
          day={start}
          isNext={isStart && !end}
          onPress={() => state.set({ range: NO_RANGE })}
          testID="startDateCickedLabel"
        />
        <DateBox
          label={texts.to_date_text}
          day={end}
          isNext={!isStart}
          disabled={!start}
          onPress={() => state.set({ range: { ...range, isStart: false } })}
          testID="endDateCickedLabel"
        />
      </View>
      <View aria-live="polite" style={styles.hint}>
        <NoScaleText value={hint} style={look.label} />
      </View>
      {info.curr_date && (
        <MonthGrid
          opensAt={info.curr_date}
          from={info.curr_date}
          to={bound(info.max_date)}
          earliest={bound(info.min_date)}
          latest={bound(info.max_date)}
          marks={marksOf(range)}
          meaning="paused"
          onPick={pick}
        />
      )}
    </View>
  );
}

/**
 * Both a missing slot and 0 mean no bound. Without the check 0 would become "2000-00-00", which is
 * no day. 270131 gives "2027-01-31".
 */
const bound = (slot?: number) => (slot ? dayOf(slot) : undefined);

/**
 * The larger top padding of dates leaves room for the box labels, which stand 8 points above their
 * boxes.
 */
const styles = StyleSheet.create({
  page: { gap: 12, paddingVertical: 14 },
  placeholder: { marginHorizontal: 16, borderRadius: 14 },
  dates: { padding: 12, paddingTop: 20 },
  boxes: { flexDirection: 'row', gap: 12 },
  // Its place is kept, so that the days stay under the finger.
  hint: { height: 28, justifyContent: 'flex-end', alignItems: 'center' },
  button: { flex: 1 },
});
