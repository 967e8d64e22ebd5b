/*
 * Drives feed records that are broken in various ways through `Widget` and checks that each costs
 * at most its own place on the page. The table feeds a whole list through `feedApi` into the app's
 * store and page, with a plain text after the widgets as proof that the rest still stands. The
 * last test keeps one widget in place and changes its record, to show that a failed draw isn't
 * final.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { feedApi } from '@/core/api/home';
import type { FeedWidget } from '@/core/records/feed';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import type { WidgetHost } from './host';
import { Widget } from './Widget';

const host: WidgetHost = { screen: 'feed', addProduct: vi.fn(), removeProduct: vi.fn() };
const potato = { id: 1, prod_id: 1, name: 'Potato', price: 20 };
const rowOf = (items: unknown, title = 'Fresh') => ({
  widget_type: 'cat_prod_wd',
  title,
  title_type: 1,
  data: { items },
});

beforeEach(() => {
  // React reports errors that a boundary catches here, and these tests provoke them.
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

test.each([
  ['no list of products', [rowOf({})], ''],
  ['a product without a name', [rowOf([{ id: 2, prod_id: 2, price: 5 }])], ''],
  ['an empty product', [rowOf([null, potato])], 'Potato'],
  ['an empty widget', [null, rowOf([potato])], 'Potato'],
  ['a record in place of a title', [rowOf([potato], {} as never)], 'Potato'],
  ['a kind that no view has', [{ widget_type: 'constructor' }, rowOf([potato])], 'Potato'],
])('%s costs no more than its own place', async (_, widget_list, left) => {
  // The records take the way through `feedApi`, so what it does to them is tested too.
  vi.stubGlobal('fetch', async () => Response.json({ success: true, data: { widget_list } }));
  const { data } = await feedApi({}, 1);
  const store = await newStore();
  const page = await drawInApp(
    <>
      {data?.widget_list?.map((widget, index) => (
        <Widget key={index} widget={widget} index={index} host={host} />
      ))}
      <Text>The rest</Text>
    </>,
    store,
  );
  // With an empty `left` this pattern would let anything stand before the text, hence the exact
  // comparison below.
  expect(page.textContent).toMatch(new RegExp(`${left}.*The rest$`));
  if (!left) expect(page.textContent).toBe('The rest');
  // The flag is set just where the widget itself is lost, not where one bad entry is passed over.
  expect(Boolean(store.getState().appReducer.appCrashDetect)).toBe(!left);
});

function Row() {
  const [items, setItems] = useState<unknown>(null);
  return (
    <>
      <Widget widget={rowOf(items) as FeedWidget} index={0} host={host} />
      <Text role="button" onPress={() => setItems([potato])}>
        Reload
      </Text>
    </>
  );
}

// `null` in place of the products leaves nothing but the button. The tap gives the same mounted
// `Widget` a new record, which its boundary has to try again.
test('the next record in the same place is drawn again', async () => {
  const page = await drawInApp(<Row />, await newStore());
  expect(page.textContent).toBe('Reload');
  await tap('Reload');
  expect(page.textContent).toContain('Potato');
});
