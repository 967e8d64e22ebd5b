/*
 * Draws banner widgets through `Widget`, as the feed does, taps them and looks at what the tap
 * leaves behind. Banners made of elements are checked by the analytics event and by what the store
 * remembers for the next listing. Promotions are checked by the call to the host's `btnClick`, and
 * their corners by the shared `bannerClicked` flag. Each test starts with a new store and host,
 * cleared mocks and the flag down, since that flag lives in a module and would otherwise carry
 * over.
 */
import '@/testing/api';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LATER_MS } from '@/core/analytics/AnalyticsEvent';
import { CleverTapEvent } from '@/core/analytics/services';
import type { BannerElement, FeedWidget, WidgetElement } from '@/core/records/feed';
import { ActionCreators as make, type Store } from '@/store';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import type { WidgetHost } from '../host';
import { Widget } from '../Widget';
import { bannerClicked } from './bannerClicked';

// Replaces each function by a mock, so calls to `CleverTapEvent` are recorded and nothing is sent.
vi.mock('@/core/analytics/services');
// The widgets are drawn without a navigator here. The screen counts as focused throughout, and
// `useFocusEffect` does nothing, so `Banners` doesn't lower the flag by itself.
vi.mock('@react-navigation/native', async (original) => ({
  ...(await original<object>()),
  useNavigation: () => ({ isFocused: () => true, addListener: () => () => {} }),
  useFocusEffect: () => {},
}));

let store: Store;
let host: WidgetHost;

beforeEach(async () => {
  vi.clearAllMocks();
  bannerClicked.val = false;
  store = await newStore();
  host = { screen: 'feed', addProduct: vi.fn(), removeProduct: vi.fn(), btnClick: vi.fn() };
  // Holds carousel steps and delayed reports until a test moves the clock.
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Index 4 is the fifth place of the feed, which the reports give as `vertical_rank: 5`.
 */
const show = (widget: FeedWidget) => drawInApp(<Widget widget={widget} index={4} host={host} />, store);

const mango: WidgetElement = { name: 'Mango', image: 'mango.webp' };
const peas: WidgetElement = { name: 'Peas', image: 'peas.webp' };

// A widget of one picture has no rank, while a carousel with a single banner keeps its first one.
// That is 1 for most kinds and 0 for `static_carousal_auto_wd`, whose second banner therefore
// reports 1.
test.each<[FeedWidget['widget_type'], WidgetElement[], string, number | undefined, boolean]>([
  // What is tapped, its rank in the reports, and whether the listing that opens learns its name.
  ['large_img_wd', [mango], 'Mango', undefined, true],
  ['end_to_end_banner_wd', [mango], 'Mango', undefined, false],
  ['small_img_wd', [mango, peas], 'Peas', 2, true],
  ['image_carousal_wd', [mango, peas], 'Peas', 2, true],
  ['image_carousal_wd', [mango], 'Mango', 1, true],
  // The one at the left, whichever is tapped.
  ['image_carousal_left_wd', [mango, peas], 'Peas', 1, true],
  ['static_carousal_auto_wd', [mango, peas], 'Peas', 1, false],
  ['static_carousal_auto_wd', [mango], 'Mango', 0, false],
])('%s reports a tap on one of %o', async (widget_type, items, name, rank, isNamed) => {
  await show({ widget_type, widget_tag: 'fruit', data: { items } } as FeedWidget);
  await tap(name);

  // The fields that the event and the store have in common. `rank` has to be absent, not
  // undefined, where the widget gives none.
  const click = {
    widget_type,
    widget_tag: 'fruit',
    vertical_rank: 5,
    feed_name: null,
    ...(rank !== undefined && { rank }),
  };
  // The event goes out with a delay, so the clock is moved past it first.
  vi.advanceTimersByTime(LATER_MS);
  // Comparing the whole list of calls also proves that the tap is reported once. The name is in
  // the event for every kind.
  expect(vi.mocked(CleverTapEvent).mock.calls).toEqual([['Widget_banner_click', null, { ...click, name }]]);
  // Here the name depends on the kind: `isNamed` decides whether `element_name` is kept.
  expect(store.getState().localReducer.addedFromEvent).toEqual({
    banner_type: 'CUSTOM',
    ...click,
    ...(isNamed && { element_name: name }),
  });
});

const promotion = (campaign_name: string, fields: Partial<BannerElement> = {}): BannerElement => ({
  campaign_name,
  image_id: `${campaign_name}.webp`,
  landing_page: 'app',
  ...fields,
});
/**
 * A set, because clones show the same picture several times. Only the file's name is compared,
 * without the address before it.
 */
const drawn = () =>
  new Set([...document.querySelectorAll('img')].map((picture) => picture.src.split('/').pop()));

test('promotions without a picture are left out', async () => {
  const items = [promotion('a', { image_id: '' }), promotion('b'), promotion('c')];
  await show({ widget_type: 'banners_list_wd', data: { items } });
  expect(drawn()).toEqual(new Set(['b.webp', 'c.webp']));
  await tap('c');
  // c is third in the record but second among those drawn, and the rank follows what is drawn.
  expect(host.btnClick).toHaveBeenCalledExactlyOnceWith(items[2], 2);
});

/**
 * Fields to spread over a promotion; a case can still override one of them, such as the id.
 */
const corner = (banner_type: string): Partial<BannerElement> => ({
  associated_banner_id: 7,
  associated_banner_details: {
    banner_type,
    new_image_id: 'corner.webp',
    items: { name: 'Corner', action_id: 12 },
  },
});

// Covers both sides of the rule: the type matters only beside other banners, and an id of 0 rules
// the corner out even for a `LOTTIE` one.
test.each([
  ['an animated corner', [promotion('a', corner('LOTTIE')), promotion('b')], true],
  ['another corner', [promotion('a', corner('IMAGE')), promotion('b')], false],
  ['another corner, alone', [promotion('a', corner('IMAGE'))], true],
  ['a corner without an id', [promotion('a', { ...corner('LOTTIE'), associated_banner_id: 0 })], false],
])('a promotion with %s', async (_, items, hasCorner) => {
  await show({ widget_type: 'banners_list_wd', data: { items } });
  expect(drawn().has('corner.webp')).toBe(hasCorner);
});

test('a corner is for customers, and its tap is none on the promotion', async () => {
  await show({ widget_type: 'banners_list_wd', data: { items: [promotion('a', corner('LOTTIE'))] } });
  await tap('Corner');
  // Without an access token the tap leaves the flag down, so it blocks no later one.
  expect(bannerClicked.val).toBe(false);
  store.dispatch(make.setUserContext({ access_token: 'token' }));
  await tap('Corner');
  // With the token the same corner raises the flag, as a tap that may lead away does.
  expect(bannerClicked.val).toBe(true);
  // Neither tap has reached the promotion underneath.
  expect(host.btnClick).not.toHaveBeenCalled();
});
