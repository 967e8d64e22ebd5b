import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { cancelOrder, fetchOrderDetails, setOrderRatingData } from '@/core/api';
import { navigate } from '@/core/navigation';
import type { OrderDetailSection, OrderDetails } from '@/core/records/order';
import type { Store } from '@/store';
import { newStore } from '@/testing/app';
import { createOrderVisit, hasContent, mayCancel, type OrderVisit } from './OrderVisit';

vi.mock('@/core/analytics/services');
vi.mock('@/core/navigation', () => ({ navigate: vi.fn() }));

let store: Store;
let visit: OrderVisit;

/** What was asked for, with the way to answer. */
let asked: ((answer: object) => Promise<void>)[];

function heldBack() {
  return new Promise<never>((resolve) => {
    asked.push(async (answer) => {
      resolve(answer as never);
      await new Promise((done) => setTimeout(done));
    });
  });
}

const enter = (orderId: number) =>
  createOrderVisit(store, { isFocused: () => true, popToTop: vi.fn() }, orderId);

const order = (order_id: number, status = 'P'): OrderDetails => ({
  success: true,
  data: [{ section_id: 1, section_data: { order_id, status } }],
});
const shown = ({ state }: OrderVisit) => state.now.sections?.[0]?.section_data;

beforeEach(async () => {
  vi.resetAllMocks();
  asked = [];
  for (const operation of [fetchOrderDetails, cancelOrder, setOrderRatingData]) {
    vi.mocked(operation).mockImplementation(heldBack);
  }
  store = await newStore({ access_token: 'token' });
  visit = enter(1);
});

test('each page shows its own order, whichever answer comes last', async () => {
  const other = enter(2);
  visit.load();
  other.load();
  await asked[1]!(order(2));
  await asked[0]!(order(1));
  expect([shown(visit), shown(other)]).toMatchObject([{ order_id: 1 }, { order_id: 2 }]);
});

test('an order that can not be had says why, and comes with the next try', async () => {
  visit.load();
  await asked[0]!({ success: false, error: { message: 'We could not find this order.' } });
  expect(visit.state.now).toMatchObject({
    sections: null,
    failed: { message: 'We could not find this order.' },
  });
  visit.load();
  expect(visit.state.now.failed).toBeNull();
  await asked[1]!(order(1));
  expect(shown(visit)).toMatchObject({ order_id: 1 });
});

test('a cancelled order leads back to the list', async () => {
  visit.cancelOrder();
  visit.cancelOrder();
  expect(asked).toHaveLength(1);
  await asked[0]!({ success: true });
  expect(vi.mocked(navigate).mock.calls).toEqual([['Orders']]);
});

test.each([
  ['is refused', { success: false, error: { message: 'It is on its way.' } }, 'It is on its way.'],
  ['brings no answer', {}, undefined],
])('a cancel that %s shows how the order stands now, and can be tried again', async (_, answer, message) => {
  visit.load();
  await asked[0]!(order(1));
  visit.cancelOrder();
  await asked[1]!(answer);
  expect(store.getState().appReducer.snackBar?.message).toBe(message);
  expect(mayCancel(visit.state.now.sections)).toBe(true);
  await asked[2]!(order(1, 'C'));
  expect(mayCancel(visit.state.now.sections)).toBe(false);
  visit.cancelOrder();
  expect(asked).toHaveLength(4);
  expect(navigate).not.toHaveBeenCalled();
});

test('of two quick faces the later one is told last, and stays', async () => {
  const rating = () => visit.state.now.ratings[5];
  visit.ratingPressed(5, 1);
  visit.ratingPressed(5, 3);
  visit.ratingPressed(5, 3);
  await new Promise((done) => setTimeout(done));
  expect(asked).toHaveLength(1);
  expect(rating()).toEqual({ tapped: { id: 3 } });
  await asked[0]!({ success: true });
  await asked[1]!({ success: true });
  expect(asked).toHaveLength(2);
  expect(rating()).toEqual({ accepted: 3 });
});

test('a face that the service refuses is as before', async () => {
  visit.ratingPressed(5, 1);
  await new Promise((done) => setTimeout(done));
  await asked[0]!({ success: false });
  expect(visit.state.now.ratings[5]).toEqual({});
});

test.each([
  ['a placed order', { status: 'P' }, true],
  ['one on the way', { status: 'P', in_transit: true }, false],
  ['one that has come', { status: 'D' }, false],
])('may it be cancelled: %s', (_, section_data, expected) => {
  expect(mayCancel([{ section_id: 1, section_data }])).toBe(expected);
});

test.each<[string, OrderDetailSection, boolean]>([
  ['products', { section_id: 5, section_data: { prod_data: [{ prod_name: 'Onion' }] } }, true],
  ['no products', { section_id: 5, section_data: { prod_data: [] } }, false],
  ['nothing too light', { section_id: 4, section_data: {} }, false],
  ['nothing saved', { section_id: 6, section_data: {} }, false],
  ['the timeline', { section_id: 2, section_data: {} }, true],
])('does it take room on the page: %s', (_, section, expected) => {
  expect(hasContent(section)).toBe(expected);
});
