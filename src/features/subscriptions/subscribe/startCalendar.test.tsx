/*
 * Checks which days the start calendar marks and offers, first through the plain date functions
 * and then by tapping days in the drawn calendar. The drawn one works on a visit whose state holds
 * the picked day, so a tap goes through that state and comes back as a prop. Only that test runs
 * on a fake clock, which is put back after each test.
 */
import '@/testing/api';
import { act } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { useWatched } from '@/core/state/watched';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { CalendarComponent } from './CalendarComponent';
import { createSubscribeVisit, type SubscribeVisit } from './SubscribeVisit';
import { daysOffered, deliveriesFrom } from './startCalendar';

vi.mock('@/core/analytics/services');

afterEach(() => {
  vi.useRealTimers();
});

test('deliveries are marked across the end of a month, as often as the plan has them', () => {
  const daily = Object.entries(deliveriesFrom('2027-04-28', { subscription_type: 1, selected_days: 4 }));
  expect(daily).toEqual([
    ['2027-04-28', 'strong'],
    ['2027-04-29', 'light'],
    ['2027-04-30', 'light'],
    ['2027-05-01', 'light'],
  ]);
  // Every second day: the fifteenth delivery is 14 steps of 2, so 28 days after 28 December.
  const everyOther = Object.keys(deliveriesFrom('2026-12-28', { subscription_type: 3, selected_days: 15 }));
  expect(everyOther).toHaveLength(15);
  expect(everyOther.at(-1)).toBe('2027-01-25');
});

test('days too far ahead are offered after a later start, and known as such', () => {
  // Tappable up to 30 December plus 10 days, accepted only up to 20 December plus 10. The days
  // from 31 December to 9 January lie between the two.
  const days = daysOffered({ current_date: 261220, start_date: 261230, max_start_days: 10 });
  expect(days).toMatchObject({ today: '2026-12-20', latest: '2027-01-09', latestAccepted: '2026-12-30' });
});

/**
 * By the same sums, days up to 18 January can be tapped and those up to 11 January are accepted:
 * the 9th is fine, the 15th is too far.
 */
const preview = {
  success: true,
  start_date: 270108,
  current_date: 270101,
  min_sel_date: 270102,
  calender_date: 270102,
  selected_days: 1,
  max_start_days: 10,
  max_start_error_message: 'Too far',
};

/**
 * Watches the picked day, as the calendar gets it as a prop and would otherwise keep showing the
 * old one.
 */
function Calendar({ visit }: { visit: SubscribeVisit }) {
  const picked = useWatched(visit.state, (now) => now.picked);
  return <CalendarComponent visit={visit} preview={preview} picked={picked} />;
}

test('a day too far ahead is refused for a moment, and the choice stays', async () => {
  const store = await newStore({ access_token: 'token' });
  const navigation = { isFocused: () => true, replace: vi.fn() };
  const visit = createSubscribeVisit(store, navigation, 12);
  // Set before the calendar is drawn, so that the timer which removes the message runs on the fake
  // clock.
  vi.useFakeTimers();
  const page = await drawInApp(<Calendar visit={visit} />, store);
  await tap('09 January');
  await tap('15 January');
  expect(page.textContent).toContain('Too far');
  expect(visit.state.now.picked).toBe('2027-01-09');
  await act(() => vi.advanceTimersByTimeAsync(2500));
  expect(page.textContent).not.toContain('Too far');
});
