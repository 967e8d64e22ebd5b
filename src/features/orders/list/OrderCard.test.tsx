/*
 * Draws a card with a real store and checks the words at its foot and where each tap leads. A
 * delivered order serves as the base, and each case overrides only the fields it is about. All
 * draws share one mock of open, which is cleared before each of them.
 */
import { expect, test, vi } from 'vitest';
import type { OrderSummary } from '@/core/records/order';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { OrderCard } from './OrderCard';

/**
 * One of the two pictures is shown, and the other is counted as "+1". That mark is what the table
 * below looks for, so these numbers have to stay as they are.
 */
const delivered = {
  id: 7,
  total_amount: 254,
  order_time: '1 Jan',
  item_images: [{ small_image_id: 'a.webp' }, { small_image_id: 'b.webp' }],
  show_image_count: 1,
  remaining_item_images: 1,
  show_items_rated: 1,
  items_rated: 0,
  is_issue_visible: true,
  can_raise_issue: false,
  can_raise_order_issue: true,
  complaint_text: 'Too late',
} as OrderSummary;

const open = vi.fn();
/**
 * Gives back all the text of the card in one string, without spaces between its parts.
 */
const drawCard = async (order: Partial<OrderSummary>) => {
  open.mockClear();
  const card = <OrderCard order={{ ...delivered, ...order }} index={2} texts={{}} open={open} />;
  return (await drawInApp(card, await newStore())).textContent;
};

test.each<[string, Partial<OrderSummary>, string]>([
  ['several products', {}, 'Rate ItemsRaise an issue'],
  ['one product', { item_images: [{ small_image_id: 'a.webp' }] }, 'Rate ItemRaise an issue'],
  ['too late to complain', { can_raise_order_issue: false }, 'Rate ItemsToo late'],
  ['nothing to say any more', { items_rated: 1, is_issue_visible: false }, 'Rated'],
  [
    'on its way',
    {
      show_delivery_date: true,
      delivery_date: 'Tomorrow',
      delivery_code_text: 'Code ',
      delivery_code: '4457',
    },
    'TomorrowCode 4457',
  ],
])('the foot of a card: %s', async (_, order, foot) => {
  // "+1" is the last text above the foot, so what follows it is the foot alone: "…+1Rate ItemsToo
  // late" gives "Rate ItemsToo late".
  expect((await drawCard(order))?.split('+1')[1]).toBe(foot);
});

test('each link leads to its part of the order, and a rated order is not opened by that word', async () => {
  await drawCard({});
  await tap('Rate Items');
  await tap('Raise an issue');
  expect(open.mock.calls.map(([order, ...rest]) => [order.id, ...rest])).toEqual([
    [7, 2, 'rating'],
    [7, 2, 'issue'],
  ]);
  // Takes the first card away, so that the searches below can only find the second.
  document.body.innerHTML = '';
  await drawCard({ items_rated: 1 });
  await tap('Rated');
  expect(open).not.toHaveBeenCalled();
  // The text must match exactly, which rules out the outer boxes, as theirs holds the rest of the
  // card too.
  const id = [...document.querySelectorAll<HTMLElement>('div')].find(
    (one) => one.textContent === 'Order Id 7',
  );
  id?.click();
  await vi.waitFor(() => expect(open).toHaveBeenCalledWith(expect.objectContaining({ id: 7 }), 2, 'card'));
});
