/*
 * Drives a search visit through typing, taps, filters and failures, with a new store for each test
 * and a clock that moves only when told to. The mocked product search never answers by itself:
 * each question lands in `asked` together with a function that answers it, so a test decides which
 * answer comes first. The suggestions are answered at once with a fixed one. What the customer
 * would see is read back from the visit's state.
 */
import '@/testing/api';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fireBaseEvent } from '@/core/analytics/services';
import { fetchAutoSuggestProducts } from '@/core/api';
import { fetchSearchedProducts } from '@/core/api/products';
import type { ApiResponse } from '@/core/api/types';
import type { FilterChip, SearchResultPage } from '@/core/records/browse';
import { ActionCreators as make, type Store } from '@/store';
import { newStore } from '@/testing/app';
import { createSearchVisit, type SearchVisit } from './SearchVisit';

// The visit reports through another module; the last test sees the calls that arrive here.
vi.mock('@/core/analytics/services');

type Body = Parameters<typeof fetchSearchedProducts>[0]['body'];

let store: Store;
let search: SearchVisit;
/** The questions that came, each with the way to answer. */
let asked: { body: Body; answer: (page?: SearchResultPage) => Promise<void> }[];

// The fake clock must run before a test types, because the pause is timed with whatever
// `setTimeout` is in place at that moment.
beforeEach(async () => {
  store = await newStore();
  search = createSearchVisit(store);
  asked = [];
  vi.useFakeTimers();
  vi.mocked(fetchAutoSuggestProducts).mockResolvedValue({ success: true, data: [{ title: 'Tomato' }] });
  vi.mocked(fetchSearchedProducts).mockImplementation(
    ({ body }) =>
      new Promise<ApiResponse<{ data: SearchResultPage }>>((resolve) => {
        // Without a page the answer carries no success, which the pages count as a failure.
        const answer = async (data?: SearchResultPage) => {
          resolve(data ? { success: true, data } : {});
          // Moves no time, but lets the waiting promises run, so the visit has taken in the answer
          // before the test looks.
          await vi.advanceTimersByTimeAsync(0);
        };
        asked.push({ body, answer });
      }),
  );
});

afterEach(() => {
  vi.useRealTimers();
});

/**
 * Without `data` both are switches and not groups; the differing levels and titles keep them
 * apart.
 */
const chips: FilterChip[] = ['Offer', 'Tested'].map((title) => ({ title, level: title }));
const [offer, tested] = chips as [FilterChip, FilterChip];

/** As if it had found products with these names. */
const found = (names: string, more?: SearchResultPage): SearchResultPage => ({
  items: names.split(' ').map((name, index) => ({
    item_type: 'product',
    data: { id: index, prod_id: index, name, price: 1 },
  })),
  ...more,
});
const listed = () =>
  search.state.now.results.state.now.items
    .map((row) => row.item_type === 'product' && row.data.name)
    .join(' ');
const texts = () => asked.map(({ body }) => body.search_text);
const titles = (filters: { title: string }[] = []) => filters.map(({ title }) => title);

test('a search begins when the typing pauses, with the last text, unless the customer goes on elsewhere', async () => {
  // The second text comes at 900 ms and starts the pause anew: at 1800 ms nothing has been asked,
  // at 1900 ms 'tom' is.
  search.type('to');
  vi.advanceTimersByTime(900);
  search.type('tom');
  vi.advanceTimersByTime(900);
  expect(texts()).toEqual([]);
  vi.advanceTimersByTime(100);
  expect(texts()).toEqual(['tom']);
  expect(asked[0]?.body).toEqual({
    search_text: 'tom',
    latitude: 0,
    longitude: 0,
    slotId: null,
    auto_suggest: false,
    filters: [],
    page: 1,
  });

  // One letter is too short to be searched for, so the pause ends without a question.
  search.type('t');
  vi.advanceTimersByTime(1000);
  // Each way stops the pause that 'tomato' has started. `find` does so as well, then asks for its
  // own text at once, which is why only 'Onion' is added.
  for (const leave of [search.clear, search.leave, () => search.find('Onion')]) {
    search.type('tomato');
    leave();
    vi.advanceTimersByTime(1000);
  }
  expect(texts()).toEqual(['tom', 'Onion']);
});

test('only the newest search is listed', async () => {
  search.find('on');
  // The second `find` drops the first question, so the answer to 'on' changes nothing although it
  // comes last.
  search.find('tomato');
  await asked[1]?.answer(found('Tomato'));
  await asked[0]?.answer(found('Onion'));
  expect(listed()).toBe('Tomato');
  search.clear();
  expect(search.state.now).toMatchObject({ text: '', answered: undefined });
  expect(listed()).toBe('');
});

test('each filter builds on what was asked last, and the rows stay until it is answered', async () => {
  // The service answers 'tom' with the text 'tomato', and the filters that follow ask with that
  // one.
  search.find('tom');
  await asked[0]?.answer(found('Tomato Tomatillo', { chips, search_text: 'tomato' }));
  search.switchFilter(offer);
  // Builds on the question with 'Offer' that is still unanswered, not on the listed results;
  // otherwise 'Offer' would be lost.
  search.switchFilter(tested);
  expect(asked.slice(1).map(({ body }) => [body.search_text, titles(body.filters)])).toEqual([
    ['tomato', ['Offer']],
    ['tomato', ['Offer', 'Tested']],
  ]);
  // A newer question is under way, so this answer is dropped: the old rows stay, and so do their
  // empty filters.
  await asked[1]?.answer(found('Tomatillo'));
  expect(listed()).toBe('Tomato Tomatillo');
  expect(titles(search.state.now.answered?.filters)).toEqual([]);
  await asked[2]?.answer(found('Tomato', { filters: [offer, tested] }));
  expect(listed()).toBe('Tomato');
  // This answer brought no chips, so the order made by the taps holds: 'Tested' was turned on last
  // and stands first.
  expect(titles(search.state.now.answered?.chips)).toEqual(['Tested', 'Offer']);

  // Asks with 'Tested' alone. As that fails, the last question goes back to the one the rows
  // answer, with both filters, and an error is shown.
  search.switchFilter(offer);
  await asked[3]?.answer();
  expect(listed()).toBe('Tomato');
  expect(titles(search.state.now.asked.filters)).toEqual(['Offer', 'Tested']);
  expect(store.getState().appReducer.snackBar).toMatchObject({ error: true });
});

test('a lost search is asked for again, with all that belongs to it', async () => {
  search.find('tom');
  // The box shows the suggestion's title, but the question keeps the typed 'tom' and sends the
  // suggestion's fields beside it.
  search.takeSuggestion({ title: 'Tomato', shelf: 3 });
  expect(search.state.now).toMatchObject({ text: 'Tomato', suggestions: undefined });
  // No rows were listed yet, so the failure stands in the results themselves and the customer can
  // try again.
  await asked[1]?.answer();
  expect(search.state.now.results.state.now.status).toBe('failed');
  search.tryAgain();
  expect(asked[2]?.body).toMatchObject({ search_text: 'tom', title: 'Tomato', shelf: 3, auto_suggest: true });
  await asked[2]?.answer(found('Tomato', { has_next: true, search_text: 'Tomato', filters: [offer] }));
  // The second page takes text and filters from the first answer; the suggestion's own fields go
  // only with page 1.
  search.state.now.results.more();
  expect(asked[3]?.body).toMatchObject({
    search_text: 'Tomato',
    filters: [offer],
    auto_suggest: true,
    page: 2,
  });
  expect(asked[3]?.body).not.toHaveProperty('shelf');
});

test('the next visit shows what was found, but not to somebody else', async () => {
  search.find('tom');
  await asked[0]?.answer(found('Tomato'));
  search.open();
  expect([search.state.now.text, listed()]).toEqual(['', 'Tomato']);
  // Another access token means another customer, so `open` empties the results instead of only the
  // box.
  store.dispatch(make.setUserContext({ access_token: 't' }));
  search.open();
  expect(listed()).toBe('');
});

test('longer searches are reported, where the service wants that', () => {
  // Not reported, since the constants don't ask for it yet. With a minimum of 4, 'tom' is too
  // short and 'toma' just long enough.
  search.find('tomato');
  store.dispatch(
    make.setAppLaunchConfig({
      remote_constants: { Enabled_Events: { Product_Search: true, Char_Number: 4 } },
    }),
  );
  search.find('tom');
  search.find('toma');
  expect(vi.mocked(fireBaseEvent).mock.calls.map(([{ data }]) => data?.searchQuery)).toEqual(['toma']);
});
