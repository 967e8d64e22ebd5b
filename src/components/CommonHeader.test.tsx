import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { beforeEach, expect, test, vi } from 'vitest';
import { CommonHeader } from './CommonHeader';

const { calls, dispatch, getSearchFeedId } = vi.hoisted(() => ({
  calls: [] as string[],
  dispatch: vi.fn(),
  getSearchFeedId: vi.fn(),
}));
vi.mock('@/core/navigation', () => ({ navigate: (name: string) => calls.push(name), navigationRef: {} }));
vi.mock('@/core/api', () => ({ getSearchFeedId }));
vi.mock('@/store', () => ({
  ActionCreators: { setsearchFeedId: (id: number) => id },
  useAppDispatch: () => dispatch,
  useAppSelector: () => null,
}));
vi.mock('./NetWorkLoggerModal', () => ({ NetWorkLoggerModal: () => null }));

const note = (name: string) => () => {
  calls.push(name);
};
const navigation = { canGoBack: (): boolean => true, goBack: note('back'), navigate: note('Search') };

function tap(props: Parameters<typeof CommonHeader>[0], label: string) {
  const place = document.createElement('div');
  act(() => createRoot(place).render(<CommonHeader {...props} />));
  return act(async () => place.querySelector<HTMLElement>(`[aria-label="${label}"]`)!.click());
}

beforeEach(() => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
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
  await tap(props, 'HeaderBackPressLabel');
  expect(calls).toEqual(expected);
});

test('search opens at once, and a refused feed id changes nothing', async () => {
  getSearchFeedId.mockResolvedValueOnce({ success: false });
  await tap({ navigation, showSearchIcon: true }, 'Search');
  expect(calls).toEqual(['Search']);
  expect(dispatch).not.toHaveBeenCalled();

  getSearchFeedId.mockResolvedValueOnce({ success: true, mini_feed_id: 9 });
  await tap({ navigation, showSearchIcon: true }, 'Search');
  expect(dispatch).toHaveBeenCalledWith(9);
});
