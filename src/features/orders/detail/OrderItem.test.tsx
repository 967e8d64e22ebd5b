import { beforeEach, expect, test, vi } from 'vitest';
import type { OrderLine } from '@/core/records/order';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { OrderItem } from './OrderItem';
import type { LineRating } from './OrderVisit';

const faces = ['Bad', 'Okay', 'Good'].map((value, index) => ({
  id: index + 1,
  value,
  bg_color: '#fff',
  txt_color: '#000',
}));
const line: OrderLine = {
  prod_id: 5,
  prod_name: ' Onion ',
  unit: 'Quantity',
  pack_qt: '1 kg',
  total: 38,
  source: 'Nashik',
  is_rating_visible: true,
  rating_text: faces,
};
const rate = vi.fn();
beforeEach(() => rate.mockClear());

async function drawLine(item: Partial<OrderLine>, rating?: LineRating, isShortFall = false) {
  const element = (
    <OrderItem item={{ ...line, ...item }} isShortFall={isShortFall} rating={rating} onPressRating={rate} />
  );
  return (await drawInApp(element, await newStore())).textContent;
}

const two = [{ prod_name: 'Potato' }, { prod_name: 'Tomato' }];

test.each<[string, Partial<OrderLine>, string]>([
  ['the plain price', { striked_price: 40 }, 'OnionNashikQuantity: 1 kg₹38'],
  ['hardly anything known', { unit: undefined, total: undefined }, 'OnionNashik1 kg'],
  ['paid with reward money', { striked_price: 40, net_reward_price: 36 }, 'OnionNashikQuantity: 1 kg₹40₹36'],
  ['followed to its farm', { tracebility_text: 'Farm 9' }, 'OnionFarm 9Quantity: 1 kg₹38'],
  ['a pack of one thing', { is_combo: true, combo_prods: [two[0]] }, 'OnionNashikQuantity: 1 kg₹38'],
  ['a pack of several', { is_combo: true, combo_prods: two }, 'OnionQuantity: 1 kg₹38'],
])('%s', async (_, item, text) => {
  expect(await drawLine({ ...item, is_rating_visible: false })).toBe(text);
});

test('what came too light says so in its own section, and has no faces', async () => {
  const short = { is_shortfall: true, shortfall_text: '900 g came', final_refund_msg: '₹4 back' };
  expect(await drawLine(short, undefined, true)).toMatch(/₹38900 g came₹4 back$/);
  document.body.innerHTML = '';
  expect(await drawLine(short)).toMatch(/₹38₹4 back$/);
});

test('a face can be changed until the service has accepted one', async () => {
  expect(await drawLine({}, { tapped: { id: 1 } })).toMatch(/BadOkayGood$/);
  await tap('Good');
  expect(rate).toHaveBeenCalledWith(5, 3);
  document.body.innerHTML = '';
  expect(await drawLine({}, { accepted: 3 })).toMatch(/₹38Good$/);
});

test('a face of an earlier day stays', async () => {
  expect(await drawLine({ rating_text: [faces[1]] })).toMatch(/₹38Okay$/);
  await tap('Okay');
  expect(rate).not.toHaveBeenCalled();
});

test('the arrow shows what is in a pack', async () => {
  await drawLine({ is_combo: true, combo_prods: two });
  await tap('What is in Onion');
  expect(document.body.textContent).toMatch(/Potato.*Tomato/);
});
