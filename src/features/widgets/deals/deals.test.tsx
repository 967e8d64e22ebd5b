import '@/testing/api';
import { act, useState } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LATER_MS } from '@/core/analytics/AnalyticsEvent';
import { CleverTapEvent } from '@/core/analytics/services';
import { fetchFlashDealShareDataRequest } from '@/core/api';
import type { FlashDealInfo, FlashDealWidget } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { ActionCreators as make, type Store } from '@/store';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import type { WidgetHost } from '../host';
import { FlashDeals } from './FlashDeals';

vi.mock('@/core/analytics/services');
vi.mock('@react-navigation/native', async (original) => ({
  ...(await original<object>()),
  useNavigation: () => ({ isFocused: () => true, addListener: () => () => {} }),
}));

const NOW = 1_800_000_000;
const shareTexts = { success: true, flash_share_msg: 'Tomatoes at ₹15', flash_deeplink: 'deals' } as const;

let store: Store;
let host: WidgetHost;

beforeEach(async () => {
  vi.clearAllMocks();
  vi.mocked(fetchFlashDealShareDataRequest).mockResolvedValue(shareTexts);
  store = await newStore({ access_token: 'token' });
  host = { addProduct: vi.fn(), removeProduct: vi.fn(), showRegularItem: vi.fn() };
  vi.useFakeTimers({ now: NOW * 1000 });
});
afterEach(() => {
  vi.useRealTimers();
});

const tomato: ProductItem = { id: 9, prod_id: 9, name: 'Tomato', price: 15, is_flash_deal: true };

/** Deals that end after so many seconds. */
const deals = (
  seconds: number,
  info: FlashDealInfo = {},
  deal: Partial<ProductItem> = {},
): FlashDealWidget => ({
  widget_type: 'deal_wd',
  data: {
    items: [
      { ...tomato, ...deal, end_time: NOW + seconds },
      { ...tomato, id: 10, end_time: NOW + seconds / 2 },
    ],
    info: { current_epoch: NOW, show_timer: true, ...info },
  },
});

let next: (widget: FlashDealWidget) => void;
function Feed({ first }: { first: FlashDealWidget }) {
  const [widget, setWidget] = useState(first);
  next = setWidget;
  return <FlashDeals widget={widget} index={2} host={host} />;
}
const show = (widget: FlashDealWidget) => drawInApp(<Feed first={widget} />, store);
const showNext = (widget: FlashDealWidget) => act(async () => next(widget));
const pass = (ms: number) => act(async () => vi.advanceTimersByTime(ms));
const see = (state: DocumentVisibilityState) =>
  act(async () => {
    vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  });
const timer = () => document.body.textContent?.match(/\d+:\d\d:\d\d/)?.[0];

test('the time runs down, also while the app sleeps, and other deals set it anew', async () => {
  await show(deals(3661));
  expect(timer()).toBe('01:01:01');
  await pass(2000);
  expect(timer()).toBe('01:00:59');

  // Timers sleep with the app.
  await see('hidden');
  vi.setSystemTime((NOW + 1800) * 1000);
  await see('visible');
  expect(timer()).toBe('00:31:01');

  await showNext(deals(100 * 3600));
  expect(timer()).toBe('100:00:00');
  await showNext(deals(2));
  await pass(2000);
  expect(timer()).toBeUndefined();
  expect(document.body.textContent).toContain('Add');
});

test('the time runs on while another screen shows the deals, also without one that is sold out', async () => {
  const offered = deals(3600);
  await show(offered);
  await pass(60_000);
  document.body.innerHTML = '';
  host = { ...host };
  await show({ ...offered, data: { ...offered.data, items: offered.data?.items?.slice(1) } });
  expect(timer()).toBe('00:29:00');
  document.body.innerHTML = '';
  await show(deals(3600));
  expect(timer()).toBe('01:00:00');
});

test.each<[string, FlashDealWidget, FlashDealWidget, string | undefined]>([
  ['time that comes later', deals(0), deals(10), '00:00:09'],
  [
    'no clock of the service',
    deals(10, { current_epoch: undefined }),
    deals(10, { current_epoch: 0 }),
    undefined,
  ],
  ['a timer that is allowed too late', deals(10, { show_timer: false }), deals(20), undefined],
])('the countdown with %s', async (_, first, then, time) => {
  await show(first);
  expect(timer()).toBeUndefined();
  await showNext(then);
  await pass(1000);
  expect(timer()).toBe(time);
});

test('a guest sees the deals without their time', async () => {
  store.dispatch(make.setUserContext({}));
  await show(deals(3600));
  expect(timer()).toBeUndefined();
  await tap('Add Tomato');
  expect(host.addProduct).toHaveBeenCalledOnce();
});

const soldOut = 'Deal sold out Pop-up';
const exhausted = 'Deal exhausted Pop-up';

test.each<[string, Partial<ProductItem>, FlashDealInfo, number, 'added' | 'offered', string?]>([
  // deal, rules, packs in the cart, what a tap does, what it reports
  ['the first pack', {}, {}, 0, 'added'],
  ['a second pack', { max_quant_limit: 2 }, {}, 1, 'added'],
  ['a pack too many', { max_quant_limit: 2 }, {}, 2, 'offered'],
  ['a second pack where no limit is given', {}, {}, 1, 'offered'],
  ['a sold-out deal', { sold_out: true }, {}, 0, 'offered', soldOut],
  ['a deal too many today', {}, { deal_limit_exhaust: true }, 0, 'offered', exhausted],
  ['both', { sold_out: true }, { deal_limit_exhaust: true }, 0, 'offered', soldOut],
])('a tap for %s', async (_, deal, rules, qty, outcome, event) => {
  const widget = deals(10, { small_icon: 'flash.webp', ...rules }, deal);
  const [item] = widget.data?.items ?? [];
  // As it comes out of the store.
  Object.freeze(item);
  if (qty) store.dispatch(make.updateCartItems({ cartItems: { 9: { item, qty } } }));
  await show(widget);
  await tap(qty ? 'One more Tomato' : 'Add Tomato');

  const marked = { ...item, flashIcon: 'flash.webp' };
  if (outcome === 'added') {
    expect(host.addProduct).toHaveBeenCalledExactlyOnceWith(marked, 2);
    expect(host.showRegularItem).not.toHaveBeenCalled();
  } else {
    expect(host.addProduct).not.toHaveBeenCalled();
    expect(host.showRegularItem).toHaveBeenCalledExactlyOnceWith({
      regularItemData: marked,
      flashDealInfo: widget.data?.info,
    });
  }
  await pass(LATER_MS);
  expect(vi.mocked(CleverTapEvent).mock.calls).toEqual(event ? [[event, null, { screen: 'Home' }]] : []);
});

test.each([
  // The deals are two.
  ['no limit', {}, true],
  ['fewer', { newFlashDealLimits: { min: 1 } }, true],
  ['as many', { newFlashDealLimits: { min: 2 } }, false],
  ['a limit without a number', { newFlashDealLimits: {} }, false],
])('the words for sharing deals are fetched once, above %s', async (_, remote_constants, isFetched) => {
  store.dispatch(make.setAppLaunchConfig({ success: true, remote_constants }));
  await show(deals(10));
  expect(store.getState().localReducer.flashDealShareData).toEqual(isFetched ? shareTexts : null);
  await show(deals(10));
  expect(fetchFlashDealShareDataRequest).toHaveBeenCalledTimes(isFetched ? 1 : 0);
});
