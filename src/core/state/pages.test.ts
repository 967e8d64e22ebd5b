import { beforeEach, expect, test } from 'vitest';
import { createPages, type Page } from './pages';

interface Orders extends Page {
  items?: { id: number; status?: string }[];
  title?: string;
  slot?: number;
}

/** What was asked for, as page and slot, with the way to answer. */
let asked: { page: number; slot: number; answer: (orders: Orders) => Promise<void> }[];
let orders: ReturnType<typeof createPages<Orders>>;

beforeEach(() => {
  asked = [];
  const ask = (page: number, last?: Orders) =>
    new Promise<Orders>((resolve) => {
      const answer = async (content: Orders) => {
        resolve(content);
        await new Promise((done) => setTimeout(done));
      };
      asked.push({ page, slot: last?.slot ?? 0, answer });
    });
  orders = createPages(ask, ({ id }) => id);
  orders.reload();
});

const page = (ids: number[], hasNext: boolean, more?: Partial<Orders>): Orders => ({
  success: true,
  items: ids.map((id) => ({ id })),
  hasNext,
  ...more,
});
const answer = (content: Orders) => asked.at(-1)!.answer(content);
const ids = () => orders.state.now.items.map(({ id }) => id);
const pages = () => asked.map((request) => request.page);

test('one page at a time, each with what the one before it says of the next, until the last', async () => {
  expect(orders.state.now).toMatchObject({ items: [], status: 'loading' });
  orders.more();
  await answer(page([1, 2], true, { slot: 700, title: 'Your orders' }));
  expect(orders.state.now).toMatchObject({ status: 'ready', hasNext: true, last: { title: 'Your orders' } });
  orders.more();
  orders.more();
  await answer(page([3], false));
  orders.more();
  expect(asked.map(({ page, slot }) => [page, slot])).toEqual([
    [1, 0],
    [2, 700],
  ]);
  expect([ids(), orders.state.now.hasNext]).toEqual([[1, 2, 3], false]);
});

test('a lost page leaves what is listed, says why, and is the next one again', async () => {
  await answer(page([1], true));
  orders.more();
  await answer({ success: false, error: { message: 'Please wait' } });
  expect(orders.state.now).toMatchObject({ status: 'failed', hasNext: true, message: 'Please wait' });
  orders.more();
  expect(orders.state.now).toMatchObject({ status: 'loading', message: undefined });
  await answer({});
  orders.more();
  await answer(page([2], false));
  expect([pages(), ids()]).toEqual([
    [1, 2, 2, 2],
    [1, 2],
  ]);
});

test('a lost first page is asked for by a reload alone, since an empty list keeps reporting its end', async () => {
  await answer({});
  orders.more();
  expect(pages()).toEqual([1]);
  orders.reload();
  await answer(page([1], false));
  expect([orders.state.now.status, ids()]).toEqual(['ready', [1]]);
});

test('a reload keeps the list until it is answered, and drops what was asked for before', async () => {
  await answer(page([1], true));
  orders.more();
  const old = asked.at(-1)!;
  orders.reload();
  await old.answer(page([2], true));
  expect([ids(), orders.state.now.status]).toEqual([[1], 'loading']);
  await answer({});
  expect([ids(), orders.state.now.status]).toEqual([[1], 'failed']);
  orders.more();
  await answer(page([3], true));
  expect([pages(), ids()]).toEqual([[1, 2, 1, 1], [3]]);
});

test('after `clear` nothing is listed, and nothing comes any more', async () => {
  await answer(page([1], true));
  orders.more();
  orders.clear();
  await answer(page([2], true));
  expect(orders.state.now).toMatchObject({ items: [], status: 'loading', hasNext: false, last: undefined });
  orders.reload();
  expect(asked.at(-1)).toMatchObject({ page: 1, slot: 0 });
});

test('what is listed already is brought up to date in its place', async () => {
  await answer(page([1, 2], true));
  orders.more();
  await answer({ success: true, items: [{ id: 2, status: 'Delivered' }, { id: 3 }] });
  expect(orders.state.now.items).toEqual([{ id: 1 }, { id: 2, status: 'Delivered' }, { id: 3 }]);
});

test('a page that adds nothing is followed by the next, though not for ever', async () => {
  await answer(page([], true));
  expect([pages(), orders.state.now.status]).toEqual([[1, 2], 'loading']);
  await answer(page([1], true));
  expect(pages()).toEqual([1, 2]);
  orders.more();
  while (orders.state.now.status === 'loading') await answer(page([1], true));
  expect(orders.state.now).toMatchObject({ status: 'failed', hasNext: true, items: [{ id: 1 }] });
  expect(asked.length).toBeLessThan(20);
});

test('a pause is no failure: the list goes on after it, also when nothing is listed yet', async () => {
  const pause = async () => {
    while (orders.state.now.status === 'loading') await answer(page([], true));
    expect(orders.state.now.isPaused).toBe(true);
  };
  await pause();
  // An empty list reports its end without an end.
  orders.more();
  expect(orders.state.now.isPaused).toBe(true);
  orders.lookFurther();
  await answer(page([1], true));
  orders.more();
  await pause();
  orders.more();
  await answer(page([2], false));
  expect([ids(), orders.state.now.isPaused, new Set(pages()).size]).toEqual([[1, 2], false, asked.length]);
});

test('a list that tells of its end while it begins anew gets its next page afterwards', async () => {
  await answer(page([1], true));
  orders.reload();
  orders.more();
  await answer(page([1], true));
  expect(pages()).toEqual([1, 1, 2]);
  await answer(page([2], true));
  expect(pages()).toEqual([1, 1, 2]);
});
