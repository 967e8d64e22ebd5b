/*
 * Draws whole widgets through `Widget` with a real store and checks what a customer reads and what
 * a tap does. Each test builds a row from `tomato` and `rowOf`, draws it with `show`, and then
 * looks at the page's text, the calls to the host or the calls to `navigate`. The host changes the
 * cart in the same store that the page is drawn with, so a tap comes back as a new quantity.
 * Pictures are replaced by a spy, whose number of calls tells whether cards were drawn again.
 */
import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { navigate } from '@/core/navigation';
import type { FeedWidget, ProductRowWidget, WidgetSettings } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { changeCart } from '@/features/product';
import { Picture } from '@/platform/Picture';
import { ActionCreators, type Store } from '@/store';
import { drawInApp, newStore } from '@/testing/app';
import { look, tap } from '@/testing/draw';
import type { WidgetHost } from '../host';
import { Widget } from '../Widget';

// Vitest lifts this above the imports, so `subscribe` gets the spy too. The rest of the module
// stays real.
vi.mock('@/core/navigation', async (original) => ({ ...(await original<object>()), navigate: vi.fn() }));
// Draws nothing and so adds no text. Each card here draws one picture, which makes the call count
// a measure of redrawn cards.
vi.mock('@/platform/Picture', () => ({ Picture: vi.fn(() => null) }));
// Every request gets an empty response, so no test reaches the network.
vi.stubGlobal('fetch', async () => new Response());

let store: Store;
let host: WidgetHost;

// Clearing forgets earlier calls but keeps what the mocks do. The new store keeps one test's cart,
// login and lock out of the next.
beforeEach(async () => {
  vi.clearAllMocks();
  store = await newStore();
  host = {
    screen: 'feed',
    addProduct: (item) => changeCart(store, item, 1),
    removeProduct: vi.fn((item) => changeCart(store, item, -1)),
    showLogin: vi.fn(),
    subscribeClicked: vi.fn(),
  };
});

const show = (widget: FeedWidget) => drawInApp(<Widget widget={widget} index={0} host={host} />, store);

const tomato: ProductItem = { id: 1, prod_id: 10, name: 'Tomato', price: 22, pack_qt: '500 g' };
/**
 * `more` can replace the widget type but not `data`, which comes after it. Without an action the
 * row gets no "See more".
 */
const rowOf = (items: ProductItem[], more: WidgetSettings = {}, action?: string): ProductRowWidget => ({
  widget_type: 'cat_prod_wd',
  ...more,
  data: { items, info: { action } },
});

// Guards the rule that cards get nothing that the cart changes. Three pictures are drawn at the
// start, and the count must still be 3 after adding, locking and removing.
test('a tap changes one button, and none while the cart is being checked', async () => {
  const page = await show(rowOf([1, 2, 3].map((id) => ({ ...tomato, id, name: `Tomato ${id}` }))));
  expect(Picture).toHaveBeenCalledTimes(3);
  const quantities = () => [...page.querySelectorAll('[aria-live]')].map(({ textContent }) => textContent);

  // Only a product in the cart has a live quantity, so the list has one entry, and two taps make
  // it 2.
  await tap('Add Tomato 2');
  await tap('One more Tomato 2');
  expect(quantities()).toEqual(['2']);

  await look();
  // While locked, neither the buttons of a product in the cart nor "Add" on another may change
  // anything.
  store.dispatch(ActionCreators.setDisableClickRecommended(true));
  await tap('One more Tomato 2');
  await tap('One less Tomato 2');
  await tap('Add Tomato 1');
  expect(quantities()).toEqual(['2']);

  // Unlocked again, two taps go from 2 to 0, and the quantity disappears. The 0 that
  // `removeProduct` gets is the widget's index from `show`.
  store.dispatch(ActionCreators.setDisableClickRecommended(false));
  await tap('One less Tomato 2');
  await tap('One less Tomato 2');
  expect(quantities()).toEqual([]);
  expect(host.removeProduct).toHaveBeenLastCalledWith(expect.anything(), 0);
  expect(Picture).toHaveBeenCalledTimes(3);
});

/**
 * The ordinary offer is there to show that an out-of-stock card hides it, while the described card
 * still draws it.
 */
const out = { out_of_stock: true, offer_text: '20% OFF' };
const daily = { subscribed_price: 20, subscribed_offer_text: 'Save ₹2', offer_text: '20% OFF' };

// The expected text is everything on the card run together in drawing order: "₹22" and "500 g"
// read "₹22500 g". A strip comes before the name, because it is drawn first.
test.each<[what: string, item: Partial<ProductItem>, text: string, row?: Partial<ProductRowWidget>]>([
  ['a struck price', { striked_price: 28 }, 'Tomato₹28₹22500 gAdd'],
  ['a struck price that is no higher', { striked_price: 22 }, 'Tomato₹22500 gAdd'],
  ['a price for each kg', { selling_price: 44, weight_unit: 'kg' }, 'Tomato₹44/kg₹22500 gAdd'],
  ['a price for each of no known unit', { selling_price: 44 }, 'Tomato₹44₹22500 gAdd'],
  ['a reward price', { reward_price_diff: 3, net_reward_price: 19 }, 'Tomato₹22500 g₹19withAdd'],
  ['reward money of nothing', { reward_price_diff: 0, net_reward_price: 22 }, 'Tomato₹22500 gAdd'],
  ['nothing left', out, 'Tomato₹22500 gOut of stock'],
  [
    'nothing left, told in other words',
    { ...out, out_of_stock_text: 'Back on Monday' },
    'Tomato₹22500 gBack on Monday',
  ],
  // This card doesn't know about stock.
  [
    'a description',
    { ...out, product_attributes: 'Juicy' },
    '20% OFFTomatoJuicy₹22500 gAdd',
    { show_quality_attributes: true },
  ],
  ['a subscription', daily, 'Save ₹2Tomato₹20500 gSubscribe', { widget_type: 'subscription_wd' }],
  [
    'one that the customer has',
    { ...daily, is_subscribed: true },
    'Save ₹2Tomato₹20500 gSubscribed',
    { widget_type: 'subscription_wd' },
  ],
])('a card with %s', async (_, item, text, row) => {
  const page = await show({ ...rowOf([{ ...tomato, ...item }]), ...row });
  expect(page.textContent).toBe(text);
});

// `show_see_more` is 0 here and not false: passed on bare, it would be drawn as an extra "0" at
// the end of the text.
test('a carousel of which nothing more can be seen ends with its last product', async () => {
  const data = { items: [tomato] };
  const page = await show({ widget_type: 'square_prod_wd', show_see_more: 0, data });
  expect(page.textContent).toBe('₹22500 gAdd');
});

// The action must not be empty, and for a subscription row 9 and 10 are the two sides of the
// limit.
test.each<[kind: ProductRowWidget['widget_type'], count: number, action: string, hasMore: boolean]>([
  ['cat_prod_wd', 1, 'category', true],
  ['cat_prod_wd', 1, '', false],
  ['subscription_wd', 9, 'banner', false],
  ['subscription_wd', 10, 'banner', true],
])(
  'a %s of %i products with the action "%s" ends with See more: %s',
  async (kind, count, action, hasMore) => {
    const items = Array.from({ length: count }, (_, id) => ({ ...tomato, id }));
    const page = await show({ ...rowOf(items, { show_see_more: true }, action), widget_type: kind });
    expect(page.textContent?.includes('See more')).toBe(hasMore);
  },
);

// The rows fix the order of the checks. A guest gets the login even with a paused subscription,
// and a paused one opens even where the partner is 0, which means nobody delivers. An undefined
// partner is not yet known and doesn't stop the customer.
test.each<
  [who: string, token: string | undefined, partner: number | undefined, status: string, opens: unknown[]]
>([
  ['a guest', undefined, 7, 'paused', []],
  ['a customer', 'token', 7, '', ['Subscription', { prodId: 10 }]],
  ['a customer whose partner is not known yet', 'token', undefined, '', ['Subscription', { prodId: 10 }]],
  ['a customer where nobody delivers', 'token', 0, '', []],
  ['a customer who has paused it', 'token', 0, 'paused', ['MySubscription']],
])('%s wants to subscribe', async (_, access_token, id, subscription_status, opens) => {
  store.dispatch(ActionCreators.setUserContext({ access_token }));
  store.dispatch({ type: 'FETCH_AGENT_DETAIL_SUCCESS', result: { agent_info: { id } } });
  await show({ ...rowOf([{ ...tomato, subscription_status }]), widget_type: 'subscription_wd' });
  await tap('Subscribe');
  // The host hears of the tap once in every case. After that exactly one thing happens: a screen
  // opens or `showLogin` is called.
  expect(host.subscribeClicked).toHaveBeenCalledOnce();
  expect(vi.mocked(navigate).mock.calls).toEqual(opens.length ? [opens] : []);
  expect(host.showLogin).toHaveBeenCalledTimes(opens.length ? 0 : 1);
});
