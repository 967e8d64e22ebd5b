import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { NOT_SERVED } from '@/core/config/AppTexts';
import { navigate } from '@/core/navigation';
import type { ProductItem } from '@/core/records/product';
import type { Store } from '@/store';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { removeFromCart } from '../changeCart';
import { ProductCard, type ProductCardProps } from '.';

vi.mock('@/core/navigation', async (original) => ({ ...(await original<object>()), navigate: vi.fn() }));
vi.mock('@/core/config/remoteConfig', async (original) => ({
  ...(await original<object>()),
  getRemoteValue: (key: string) => ({ text: key === 'trace_click' ? 'false' : '' }),
}));
vi.stubGlobal('fetch', async () => new Response());

const mango: ProductItem = { id: 1, prod_id: 10, name: 'Mango', price: 120, pack_qt: '1 kg' };
const milk: ProductItem = {
  ...mango,
  name: 'Milk',
  price: 32,
  subscribed_price: 30,
  is_subscriptable: true,
  subscribed_offer_title: 'Subscribe',
};

let store: Store;

beforeEach(async () => {
  vi.clearAllMocks();
  store = await newStore({ access_token: 'token' });
});

const taps = {
  itemQtyAdded: vi.fn(),
  itemQtyRemoved: (item: ProductItem) => removeFromCart(store, item, { screen: 'Home' }),
};
const show = (item: ProductItem, props: Partial<ProductCardProps> = taps) =>
  drawInApp(<ProductCard item={item} {...props} />, store);

test.each<[string, ProductItem, Partial<ProductCardProps>, string]>([
  ['plain', mango, taps, 'Mango₹1201 kgAdd'],
  ['at a lower price', { ...mango, striked_price: 150 }, taps, 'Mango1 kg₹120₹150Add'],
  [
    'out of stock and limited',
    { ...mango, out_of_stock: 1, is_limited: 1, offer_text: '20% off' },
    taps,
    'Out of stockMango₹1201 kg',
  ],
  [
    'the next day, out of stock',
    { ...mango, out_of_stock: 1, is_t2_eligible: 1 },
    taps,
    'Day after tomorrowMango₹1201 kg',
  ],
  ['to buy or subscribe to', milk, taps, 'Milk₹321 kgSubscribeAdd'],
  ['only to subscribe to', milk, { bannerType: 'SUBSCR' }, 'Milk1 kg₹30₹32Subscribe'],
  ['subscribed', { ...milk, is_subscribed: 1 }, { bannerType: 'SUBSCR' }, 'Milk1 kg₹30₹32Subscribed'],
  ['promoting another', { ...mango, sub_prod: { ...milk, id: 2 } }, taps, 'Mango₹1201 kgAdd₹32/1 kgAdd'],
  [
    'found by a search',
    { ...mango, sub_prod: { ...milk, id: 2 } },
    { ...taps, isSearch: true },
    'Mango₹1201 kgAdd',
  ],
])('a product %s', async (_, item, props, texts) => {
  expect((await show(item, props)).textContent).toBe(texts);
});

test('a bubble is open on one product, and the next tap beside it only closes it', async () => {
  const later = {
    ...mango,
    is_t2_eligible: 1,
    is_pdp_enable: 1,
    t2_delivery_text: 'Grown to order',
  } as const;
  const page = await show(later);
  await tap('Day after tomorrow');
  expect(page.textContent).toContain('Grown to order');
  await tap('Mango');
  expect(page.textContent).not.toContain('Grown to order');
  expect(navigate).not.toHaveBeenCalled();
  await tap('Mango');
  expect(navigate).toHaveBeenCalledWith('ProductDetail', { prod_id: 10 });
});

test('the way from the field opens where the list can show it', async () => {
  const traced = { ...mango, show_tracebility: 1, tracebility_text: 'See its way', prod_source: 'Ratnagiri' };
  const traceablityClick = vi.fn();
  await show({ ...traced, trace_id: 'F1' } as ProductItem, { traceablityClick });
  await tap('See its way');
  expect(traceablityClick).toHaveBeenCalledWith('F1');
  expect((await show(traced as ProductItem)).lastElementChild?.textContent).toContain('Ratnagiri');
});

test.each<[string, ProductItem, Partial<ProductCardProps>, number, unknown[][]]>([
  ['with a partner', milk, {}, 4, [['Subscription', { prodId: 10 }]]],
  ['without one', milk, {}, 0, []],
  ['offline', milk, { isOffline: true }, 4, []],
  ['while it is paused', { ...milk, subscription_status: 'paused' }, {}, 0, [['MySubscription']]],
])('subscribing %s', async (_, item, props, partner, opened) => {
  store.dispatch({ type: 'FETCH_AGENT_DETAIL_SUCCESS', result: { agent_info: { id: partner } } } as never);
  await show(item, props);
  await tap('Subscribe Milk');
  expect(vi.mocked(navigate).mock.calls).toEqual(opened);
});

test('a guest is not sent anywhere', async () => {
  store = await newStore();
  await show(milk);
  await tap('Subscribe Milk');
  expect(navigate).not.toHaveBeenCalled();
});

const tomato = { prod_id: 11, prod_name: 'Tomato', pack_qt: '500 g', price: 20, reward_price_diff: 3 };
const pack: ProductItem = {
  ...mango,
  name: 'Sabzi',
  unit: 'pack',
  is_combo: 1,
  show_add_btn: 1,
  combo_prod_list: JSON.stringify([{ ...tomato, net_reward_price: 17 }]),
};
const alike: ProductItem = { ...pack, new_combo_design: 1 };
const later = { is_t2_eligible: 1, t2_delivery_text: 'Cut to order' } as const;

test.each<[string, ProductItem, Partial<ProductCardProps>, string]>([
  ['to buy', pack, taps, 'Pack info₹120/packAdd'],
  ['out of stock', { ...pack, out_of_stock: 1, is_limited: 1 }, taps, 'Pack info₹120/packOut of stock'],
  [
    'to subscribe to',
    { ...pack, ...milk, is_combo: 1, show_add_btn: 0, selling_price: 30, pc_per_day: '1 a day' },
    taps,
    '₹301 a daySubscribe',
  ],
  ['in a list to subscribe from', pack, { ...taps, bannerType: 'SUBSCR' }, 'Pack info₹120/pack'],
  ['that looks like a product', alike, taps, 'Sabzi₹1201 kgAdd'],
  ['that looks like one, without Add', { ...alike, show_add_btn: 0 }, taps, 'Sabzi₹1201 kg'],
])('a pack %s', async (_, item, props, texts) => {
  expect((await show(item, props)).textContent).toBe(texts);
});

test('a pack shows what it holds, and explains the reward price of each part', async () => {
  const page = await show(pack);
  await tap('Pack info');
  expect(page.textContent).toContain('Tomato500 g₹20₹17');
  await tap('₹17 with the reward wallet');
  expect(store.getState().localReducer.rewardItemData).toMatchObject({ name: 'Tomato', price: 20 });
  for (const combo_prod_list of ['{', '5', undefined]) {
    await show({ ...pack, name: 'Damaged', combo_prod_list });
    await show({ ...alike, combo_prod_list });
  }
});

test('a pack that looks like a product goes by the first one in it', async () => {
  await show({ ...alike, ...later, is_subscriptable: 1, subscribed_offer_title: 'Subscribe' });
  await tap('Day after tomorrow');
  expect(store.getState().localReducer.selectedItemDAT).toBe(11);
  store.dispatch({ type: 'FETCH_AGENT_DETAIL_SUCCESS', result: { agent_info: { id: 4 } } } as never);
  await tap('Subscribe Sabzi');
  expect(navigate).toHaveBeenCalledWith('Subscription', { prodId: 11 });

  store.dispatch({ type: 'FETCH_AGENT_DETAIL_SUCCESS', result: { agent_info: { id: 0 } } } as never);
  await tap('Subscribe Sabzi');
  expect(navigate).toHaveBeenCalledOnce();
  expect(store.getState().appReducer.snackBar).toMatchObject({ error: true, message: NOT_SERVED });
});
