/*
 * Draws the header through `drawInApp` with the real root reducer, taps it, and reads what came of
 * it. Navigation, the request for the feed id and the tester switch are mocked. `navigate`,
 * `goBack` and `handleBackPress` all write into one `calls` list, so a test sees which of them
 * ran, how often and in what order. That list is emptied before each test; the store is made once
 * and keeps its state from one test to the next.
 */
import { act, type ComponentProps } from 'react';
import { legacy_createStore as createStore } from 'redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { rootReducer } from '@/store/rootReducer';
import { drawInApp } from '@/testing/app';
import { tap } from '@/testing/draw';
import { CommonHeader } from './CommonHeader';

/**
 * Vitest lifts `vi.mock` above the imports, so whatever the factories use has to be lifted with
 * it.
 */
const { calls, getSearchFeedId, networkLoggingEnable } = vi.hoisted(() => ({
  calls: [] as string[],
  networkLoggingEnable: vi.fn(() => false),
  getSearchFeedId: vi.fn(),
}));
vi.mock('@/core/navigation', async (original) => ({
  ...(await original<object>()),
  navigate: (name: string) => calls.push(name),
}));
vi.mock('@/core/logs/testers', () => ({ networkLoggingEnable }));
vi.mock('@/core/api/home', async (original) => ({ ...(await original<object>()), getSearchFeedId }));

const note = (name: string) => () => {
  calls.push(name);
};
const navigation = { canGoBack: (): boolean => true, goBack: note('back') };
const store = createStore(rootReducer);

function show(props: ComponentProps<typeof CommonHeader>): Promise<HTMLElement> {
  return drawInApp(<CommonHeader {...props} />, store);
}

beforeEach(() => {
  calls.length = 0;
});

const handleBackPress = note('press');

// The first two rows pass `handleBackPress` and still expect Home: the handler counts only when
// there is something to go back to.
test.each([
  ['nothing to go back to', { handleBackPress, navigation: undefined }, ['Home']],
  [
    'the first screen of a link',
    { handleBackPress, navigation: { ...navigation, canGoBack: (): boolean => false } },
    ['Home'],
  ],
  ['a handler of its own', { handleBackPress, navigation }, ['press']],
  ['none', { navigation }, ['back']],
])('back with %s', async (_, props, expected) => {
  await show(props);
  await tap('Back');
  expect(calls).toEqual(expected);
});

test('search opens at once, and a lost feed id leaves the one that is known', async () => {
  await show({ navigation, showSearchIcon: true });
  // The second answer brings no id, so the store must still hold the 9 of the first.
  for (const answer of [{ success: true, mini_feed_id: 9 }, {}]) {
    getSearchFeedId.mockResolvedValueOnce(answer);
    await tap('Search');
    expect(store.getState().feedReducer.searchFeedId).toBe(9);
  }
  expect(calls).toEqual(['Search', 'Search']);
});

test.each([true, false])('a tap on the title opens the network log for a tester: %s', async (isTester) => {
  networkLoggingEnable.mockReturnValue(isTester);
  const page = await show({ screenName: 'Orders' });
  await act(async () => page.querySelector<HTMLElement>('[role=heading]')?.click());
  // One dialog when the switch says true, none when it says false.
  expect(page.querySelectorAll('[role=dialog]')).toHaveLength(isTester ? 1 : 0);
});
