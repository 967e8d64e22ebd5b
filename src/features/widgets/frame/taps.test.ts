/*
 * Taps See More in a heading and at the end of a row, and compares what each opens, reports and
 * leaves in the store. Navigation and the analytics services are mocked, while the store is real
 * and new for each test. The first table is about where a tap leads, the second about what it
 * tells.
 */
import '@/testing/api';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LATER_MS } from '@/core/analytics/AnalyticsEvent';
import { CleverTapEvent } from '@/core/analytics/services';
import { navigate } from '@/core/navigation';
import type { BannerElement, FeedWidget, WidgetSettings } from '@/core/records/feed';
import { ActionCreators, type Store } from '@/store';
import { newStore } from '@/testing/app';
import type { WidgetHost } from '../host';
import { seeMoreOfHeading, seeMoreOfRow } from './taps';

vi.mock('@/core/navigation', async (original) => ({ ...(await original<object>()), navigate: vi.fn() }));
vi.mock('@/core/analytics/services');

let store: Store;
/**
 * Serves as the heading's own argument and as the host's callback, which the row uses, so one mock
 * records both.
 */
const btnClick = vi.fn();
const host: WidgetHost = { screen: 'feed', addProduct: vi.fn(), removeProduct: vi.fn(), btnClick };
const banner: BannerElement = { banner_id: 9 };

beforeEach(async () => {
  vi.clearAllMocks();
  store = await newStore();
  store.dispatch(ActionCreators.setFeedName('Morning'));
  // Starts once the store is ready, and before any tap, so that the delayed report waits on the
  // fake clock.
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * The settings come after the defaults and can replace them, but not `data`, which is always built
 * from the action.
 */
const row = (settings: WidgetSettings, action?: string): FeedWidget => ({
  widget_type: 'cat_prod_wd',
  widget_tag: 'fruit',
  title: 'Fruit',
  ...settings,
  data: { info: { action }, banner_info: banner },
});

/**
 * The calls expected of `navigate` and of `btnClick`, each call being the list of its arguments.
 */
type Target = [opened: unknown[][], asked: unknown[][]];
const category = (item: object): Target => [[['CategoryDetail', { item }]], []];
const nothing: Target = [[], []];

// With a category, the first of `content_id` becomes `sub_cat`, or null if there is none: 12 with
// [34, 35] opens 12 at 34. With category 0 that first entry is itself the category, so [5, 7]
// opens 5. With neither there is no id, and nothing opens. A row is expected to do the same as a
// heading unless a fourth entry says otherwise.
test.each<[settings: WidgetSettings, action: string | undefined, ofHeading: Target, ofRow?: Target]>([
  [{ category_id: 12, content_id: [34, 35] }, 'category', category({ id: 12, name: 'Fruit', sub_cat: 34 })],
  [{ category_id: 12, content_id: [] }, 'category', category({ id: 12, name: 'Fruit', sub_cat: null })],
  [{ category_id: 0, content_id: [5, 7] }, 'category', category({ id: 5, name: 'Fruit' })],
  [{}, 'category', nothing],
  [{ category_id: 12 }, 'banner', [[], [[banner]]]],
  // Only the heading asks the list what to do.
  [{ category_id: 12 }, '', [[], [[]]], nothing],
  [{ category_id: 12 }, undefined, nothing],
])('See More of %o with the action "%s"', (settings, action, ofHeading, ofRow = ofHeading) => {
  const props = { widget: row(settings, action), index: 4, host };
  const after = () => [vi.mocked(navigate).mock.calls, btnClick.mock.calls];

  seeMoreOfHeading(store, props, action, btnClick);
  expect(after()).toEqual(ofHeading);

  // Forgets the heading's calls, so that the row is judged by its own.
  vi.clearAllMocks();
  seeMoreOfRow(store, props, action);
  expect(after()).toEqual(ofRow);
});

const source = { widget_type: 'cat_prod_wd', widget_tag: 'fruit' };

// Index 4 is rank 5 everywhere but in the row's event, which sends the index itself. Without a
// screen the widget's type and tag are left out of both records. The feed's name is kept for
// headings outside the mini feed, and never for rows.
test.each<[how: string, screen: WidgetHost['screen'], event: object, attribution: object]>([
  ['heading', 'search', { verticalRank: 5, ...source }, { ...source, feed_name: 'Morning' }],
  ['heading', 'miniFeed', { verticalRank: 5, ...source }, { ...source, feed_name: null }],
  ['heading', undefined, { verticalRank: 5 }, { feed_name: 'Morning' }],
  ['row', 'feed', { verticalRank: 4, ...source, type: 'end right' }, { ...source, feed_name: null }],
])('See More of a %s in "%s" tells where it was tapped', (how, screen, event, attribution) => {
  const props = { widget: row({}), index: 4, host: { ...host, screen } };
  if (how === 'row') seeMoreOfRow(store, props, undefined);
  else seeMoreOfHeading(store, props);

  // The event goes out only after this delay, whereas the attribution is in the store at once.
  vi.advanceTimersByTime(LATER_MS);
  expect(vi.mocked(CleverTapEvent).mock.calls).toEqual([
    ['See More Click', null, { screen: 'Home', ...event }],
  ]);
  expect(store.getState().localReducer.addedFromEvent).toEqual({
    banner_type: 'CUSTOM',
    vertical_rank: 5,
    element_name: how === 'row' ? 'See More End' : 'See More Top',
    ...attribution,
  });
});
