// What is searched for, and what was found. It outlives the screen: until something else is searched for, the next
// visit shows what the last one has found.
import { showError } from '@/components/overlays/showError';
import { fireBaseEvent } from '@/core/analytics/AnalyticsEvent';
import { fetchSearchedProducts } from '@/core/api/products';
import type { FilterChip, SearchResultPage, SuggestedSearch } from '@/core/records/browse';
import { createNewest } from '@/core/state/newest';
import { createPages, type Pages } from '@/core/state/pages';
import { watched } from '@/core/state/watched';
import { getTimeStamp } from '@/core/time';
import { hideKeyboard } from '@/platform/keyboard';
import {
  ActionCreators,
  answerTo,
  type RootState,
  type Store,
  selectAccessToken,
  selectRemoteConstants,
  selectSlot,
} from '@/store';
import { type Filter, isAmong, movedBack, movedForward, toggled } from './filters';
import { savedPlace } from './savedPlace';
import { createSearchFeed } from './searchFeedPages';

interface Question {
  text: string;
  /** The tapped suggestion that it came from. */
  tag?: SuggestedSearch;
  isSuggestion?: boolean;
  filters: Filter[];
  /** The chips as they shall stand with the answer. */
  chips: FilterChip[];
}

export interface SearchState {
  /** In the search box. */
  text: string;
  /** Null while they are awaited; missing when none will come. */
  suggestions?: SuggestedSearch[] | null;
  results: Pages<ResultPage>;
  /** The last question. */
  asked: Question;
  /** The question that the listed results answer. While the other one waits, they stay. */
  answered?: Question;
}

type ResultPage = Awaited<ReturnType<typeof askForPage>>;

/** Less would find half the shop. */
export const isSearchable = (text: string) => text.length > 1;

const PAUSE_MS = 1000;
const NOTHING: Question = { text: '', filters: [], chips: [] };

export type SearchVisit = ReturnType<typeof createSearchVisit>;

const searches = new WeakMap<Store, SearchVisit>();

/** A new visit begins. */
export function visitSearch(store: Store): SearchVisit {
  const search = searches.get(store) ?? createSearchVisit(store);
  searches.set(store, search);
  search.open();
  return search;
}

export function createSearchVisit(store: Store) {
  const pagesOf = (question: Question) =>
    createPages<ResultPage>((page, last) => askForPage(store.getState(), question, page, last));
  const nothing = (text = ''): SearchState => ({
    text,
    suggestions: null,
    results: pagesOf(NOTHING),
    asked: NOTHING,
    answered: undefined,
  });
  const state = watched(nothing());
  const feed = createSearchFeed(store);
  const newestResults = createNewest();
  const newestSuggestions = createNewest();
  /** As the service sent them. */
  let receivedChips: FilterChip[] = [];
  let pause: ReturnType<typeof setTimeout> | undefined;
  /** Whose results are kept. */
  let owner = selectAccessToken(store.getState());

  function clear(text?: string): void {
    clearTimeout(pause);
    newestResults.drop();
    newestSuggestions.drop();
    state.set(nothing(text));
  }

  async function ask(question: Question): Promise<void> {
    const results = pagesOf(question);
    // Beside rows that are being read, another question waits for its answer.
    const rowsStay = state.now.answered !== undefined;
    state.set({ asked: question, ...(!rowsStay && { results }) });
    if (!(await newestResults.of(results.reload().then(() => true)))) return;

    const { status, last, message } = results.state.now;
    if (status === 'failed') {
      if (rowsStay) giveUp(message);
      return;
    }
    const { search_text, filters, chips = [], use_chips } = last?.data ?? {};
    const takesChips = chips.length > 0 && (use_chips || question.chips.length === 0);
    if (takesChips) receivedChips = chips;
    const answered = {
      ...question,
      text: search_text ?? question.text,
      filters: filters ?? question.filters,
      chips: takesChips ? chips : question.chips,
    };
    state.set({ results, asked: answered, answered });
  }

  /** The rows that are there answer the question before. */
  function giveUp(message?: string): void {
    state.set({ asked: state.now.answered });
    showError(store, message);
  }

  async function suggest(text: string): Promise<void> {
    const body = { search_text: text, ...deliveryOf(store.getState()) };
    const accessToken = selectAccessToken(store.getState());
    const request = ActionCreators.fetchAutosuggestProductsRequest({ accessToken, body });
    const answer = await newestSuggestions.of(answerTo(store, request));
    if (answer) state.set({ suggestions: answer.success ? (answer.data ?? []) : undefined });
  }

  /** At once, without waiting for a pause. */
  function find(text: string): void {
    clear(text);
    reportSearch(store.getState(), text);
    if (!isSearchable(text)) return;
    suggest(text);
    ask({ ...NOTHING, text });
  }

  return {
    state,
    /** By a tap: what is found comes where the keyboard stood. */
    find(text: string): void {
      hideKeyboard();
      find(text);
    },
    /** Empties the box and all that was found. */
    clear: () => clear(),
    /** What stands below the box before anything is typed. */
    feed,
    open(): void {
      const user = selectAccessToken(store.getState());
      if (user !== owner) {
        clear();
        feed.clear();
      }
      owner = user;
      state.set({ text: '' });
    },
    /** What was found stays. */
    leave(): void {
      clearTimeout(pause);
    },
    /** Searches once the customer pauses. */
    type(text: string): void {
      // A search doesn't begin with a space.
      if (text === ' ') return;
      state.set({ text });
      clearTimeout(pause);
      pause = setTimeout(find, PAUSE_MS, text);
    },
    takeSuggestion(tag: SuggestedSearch): void {
      hideKeyboard();
      const { text } = state.now.asked;
      clear(tag.title);
      state.set({ suggestions: undefined });
      ask({ ...NOTHING, text, tag, isSuggestion: true });
    },
    switchFilter(chip: FilterChip): void {
      const { asked } = state.now;
      const { filters, chips } = asked;
      narrow({
        filters: toggled(filters, chip),
        chips: isAmong(filters, chip)
          ? movedBack(chips, chip, receivedChips, filters.length)
          : movedForward(chips, chip),
      });
    },
    setFilters: (filters: Filter[]) => narrow({ filters }),
    tryAgain: () => ask(state.now.asked),
  };

  /** Builds on the last question, answered or not. */
  function narrow(change: Partial<Question>): void {
    ask({ ...state.now.asked, isSuggestion: false, ...change });
  }
}

async function askForPage(
  state: RootState,
  question: Question,
  page: number,
  last?: { data?: SearchResultPage },
) {
  const { text, tag, isSuggestion = false, filters } = question;
  const held = last?.data;
  const answer = await fetchSearchedProducts({
    accessToken: selectAccessToken(state),
    body: {
      ...(page === 1 && tag),
      search_text: held?.search_text ?? text,
      ...deliveryOf(state),
      auto_suggest: page > 1 || isSuggestion,
      filters: held?.filters ?? filters,
      page,
    },
  });
  return { ...answer, items: answer.data?.items, hasNext: answer.data?.has_next };
}

const deliveryOf = (state: RootState) => ({ ...savedPlace(state), slotId: selectSlot(state)?.id ?? null });

function reportSearch(state: RootState, text: string): void {
  const { Product_Search, Char_Number = 4 } = selectRemoteConstants(state).Enabled_Events ?? {};
  if (!Product_Search || text.length < Char_Number) return;
  fireBaseEvent({ event: 'Product_Search', data: { searchQuery: text, time_stamp: getTimeStamp() } });
}
