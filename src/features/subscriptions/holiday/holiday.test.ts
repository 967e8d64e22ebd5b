/*
 * Plays a whole visit against mocked requests: it loads, picks a start and an end, pauses, and
 * then looks at the request, the pages popped and the flag in the store.
 */
import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { pauseSubscriptionGetNewApi, subscriptionPauseApi } from '@/core/api';
import { newStore } from '@/testing/app';
import { createHolidayVisit, dayPicked, load, pauseSubscClicked } from './HolidayVisit';

// Vitest lifts this above the imports, so HolidayVisit already gets the mocked goBack.
vi.mock('@/core/navigation', () => ({ goBack: vi.fn() }));

const pause = vi.mocked(subscriptionPauseApi);

beforeEach(() => {
  // Comes first, since a reset after the lines below would take their answers away.
  vi.resetAllMocks();
  vi.mocked(pauseSubscriptionGetNewApi).mockResolvedValue({ success: true, max_range: 30 });
  pause.mockResolvedValue({ success: true });
});

test.each([
  ['the list', false, 1],
  // The page of the product still shows the plan as it was.
  ['the page of the product', true, 2],
])(
  'two taps are one holiday, and from %s it leads back to the list',
  async (_, isFromProdSubscription, pages) => {
    const store = await newStore({ access_token: 'token' });
    const navigation = { isFocused: () => true, pop: vi.fn() };
    const visit = createHolidayVisit(store, navigation, { id: 7, isFromProdSubscription });
    await load(visit);
    dayPicked(visit, '2027-01-30');
    pauseSubscClicked(visit);
    // A start alone sends nothing.
    expect(pause).not.toHaveBeenCalled();
    dayPicked(visit, '2027-02-02');
    pauseSubscClicked(visit);
    // Falls while the first request is still out, so isSending stops it.
    pauseSubscClicked(visit);
    await vi.waitFor(() => expect(navigation.pop.mock.calls).toEqual([[pages]]));
    const body = { subs_item_id: 7, holiday_start_slot: 270130, holiday_end_slot: 270202 };
    expect(pause.mock.calls).toMatchObject([[{ body }]]);
    expect(store.getState().localReducer.shouldRefreshSubscription).toBe(true);
  },
);
