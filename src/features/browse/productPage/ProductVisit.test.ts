import '@/testing/api';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fetchProductDetails } from '@/core/api/products';
import type { FlashDealInfo } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { addToCart } from '@/features/product';
import { type Store, selectCartLines } from '@/store';
import { newStore } from '@/testing/app';
import { createProductVisit, type ProductVisit } from './ProductVisit';

vi.stubGlobal('fetch', async () => new Response());

const mango: ProductItem = { id: 7, prod_id: 70, name: 'Mango', price: 90, max_quant_limit: 1 };
const deal: ProductItem = { id: 8, prod_id: 80, name: 'Okra', price: 5, is_flash_deal: 1, flashIcon: 'deal' };
const rules: FlashDealInfo = { deal_limit_apply: 1, flash_deal_limit: 1, flash_deal_value: 'No more today' };

let store: Store;
let visit: ProductVisit;
const message = () => visit.state.now.refusal?.msg;
const tap = (item: ProductItem) => {
  visit.touched();
  visit.addProduct(item);
};

beforeEach(async () => {
  store = await newStore();
  vi.useFakeTimers();
  visit = createProductVisit(store, { prod_id: 70 });
});
afterEach(() => {
  vi.useRealTimers();
});

test.each<[string, ProductItem[], ProductItem, FlashDealInfo | undefined, string | undefined]>([
  ['packs', [mango], mango, rules, 'Cannot add more than 1 pack'],
  ['deals', [deal], { ...deal, id: 9 }, rules, 'Cannot avail more than 1 deal'],
  ['a day without deals left', [], deal, { ...rules, deal_limit_exhaust: 1 }, 'No more today'],
  ['none for what is no deal', [deal], mango, { ...rules, deal_limit_exhaust: 1 }, undefined],
])('the limit of %s', (_, already, item, info, refusal) => {
  for (const one of already) addToCart(store, one, { screen: 'Home' });
  if (info) store.dispatch({ type: 'FLASH_DEAL_DATA', payload: { info } } as never);
  const before = selectCartLines(store.getState());
  tap(item);
  expect(message()).toBe(refusal);
  if (refusal) expect(selectCartLines(store.getState())).toBe(before);
  else expect(selectCartLines(store.getState())[item.id]?.qty).toBe(1);
});

test('why an add was refused stands for five seconds, or until the second touch after it', () => {
  tap(mango);
  tap(mango);
  vi.advanceTimersByTime(3000);
  tap(mango);
  vi.advanceTimersByTime(4000);
  expect(message()).toBeDefined();
  vi.advanceTimersByTime(1000);
  expect(message()).toBeUndefined();

  tap(mango);
  visit.touched();
  expect(message()).toBeDefined();
  visit.touched();
  expect(message()).toBeUndefined();
});

test('one delivery day is explained at a time, and a second tap closes it', () => {
  const press = (id: number) => {
    visit.touched();
    visit.toggleDay(id);
    return visit.state.now.dayOf;
  };
  expect([press(70), press(80), press(80), press(80)]).toEqual([70, 80, undefined, 80]);
  // The keyboard touches nothing.
  visit.toggleDay(80);
  expect(visit.state.now.dayOf).toBeUndefined();
});

test('what has no sections is asked for again', async () => {
  const answer = vi.mocked(fetchProductDetails);
  answer.mockResolvedValueOnce({ success: false, error: { message: 'We no longer have it.' } });
  await visit.load();
  expect(visit.state.now).toMatchObject({ status: 'failed', message: 'We no longer have it.' });
  answer.mockResolvedValueOnce({ success: true, sections_data: [{ section_type: 'lab_report_section' }] });
  await visit.load();
  expect(visit.state.now.status).toBe('ready');
});
