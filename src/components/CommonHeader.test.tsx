import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { rootReducer } from '@/store/rootReducer';
import { draw, tap } from '@/testing/draw';
import { CommonHeader } from './CommonHeader';

const { calls, getSearchFeedId } = vi.hoisted(() => ({
  calls: [] as string[],
  getSearchFeedId: vi.fn(),
}));
vi.mock('@/core/navigation', () => ({ navigate: (name: string) => calls.push(name) }));
vi.mock('@/core/api', async (original) => ({ ...(await original<object>()), getSearchFeedId }));

const note = (name: string) => () => {
  calls.push(name);
};
const navigation = { canGoBack: (): boolean => true, goBack: note('back'), navigate: note('Search') };
const store = createStore(rootReducer);

async function tapOn(props: ComponentProps<typeof CommonHeader>, label: string): Promise<void> {
  await draw(
    <Provider store={store}>
      <CommonHeader {...props} />
    </Provider>,
  );
  await tap(label);
}

beforeEach(() => {
  calls.length = 0;
});

const handlers = {
  backToMysub: note('subscriptions'),
  handleBackPress: note('press'),
  handleBackButtonClick: note('click'),
};

test.each([
  ['nothing to go back to', { ...handlers, navigation: undefined }, ['Home']],
  [
    'the first screen of a link',
    { ...handlers, navigation: { ...navigation, canGoBack: (): boolean => false } },
    ['Home'],
  ],
  ['every handler', { ...handlers, navigation, isFromOrderHistory: true }, ['subscriptions']],
  [
    'order history',
    { ...handlers, navigation, backToMysub: undefined, isFromOrderHistory: true },
    ['click', 'back'],
  ],
  ['a handler of its own', { handleBackPress: handlers.handleBackPress, navigation }, ['press']],
  ['none', { navigation }, ['back']],
])('back with %s', async (_, props, expected) => {
  await tapOn(props, 'HeaderBackPressLabel');
  expect(calls).toEqual(expected);
});

test('search opens at once, and a refused feed id changes nothing', async () => {
  const { searchFeedId } = store.getState().feedReducer;
  getSearchFeedId.mockResolvedValueOnce({ success: false });
  await tapOn({ navigation, showSearchIcon: true }, 'Search');
  expect(calls).toEqual(['Search']);
  expect(store.getState().feedReducer.searchFeedId).toBe(searchFeedId);

  getSearchFeedId.mockResolvedValueOnce({ success: true, mini_feed_id: 9 });
  await tap('Search');
  expect(store.getState().feedReducer.searchFeedId).toBe(9);
});
