import '@/testing/api';
import { act } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { ProductItem } from '@/core/records/product';
import { ActionCreators as make, type Store } from '@/store';
import { drawInApp, newStore } from '@/testing/app';
import { look, tap } from '@/testing/draw';
import { NewAddBtn } from './NewAddBtn';
import { QuantityComponent } from './QuantityComponent';
import { useCartTaps } from './useCartTaps';

vi.stubGlobal('fetch', async () => new Response());

let store: Store;
beforeEach(async () => {
  store = await newStore();
});

const quantity = (id: number) => store.getState().appReducer.cart.cartItems?.[id]?.qty;

function Feed({ products }: { products: ProductItem[] }) {
  const { itemQtyAdded, itemQtyRemoved } = useCartTaps('Home');
  return products.map((item) => (
    <NewAddBtn key={item.id} item={item} addProduct={itemQtyAdded} removeProduct={itemQtyRemoved} />
  ));
}

test('in a feed of 300 products a tap draws one button again', async () => {
  // A button that is drawn reads the name of its product.
  let drawn = 0;
  const products = Array.from(
    { length: 300 },
    (_, id): ProductItem => ({
      id,
      prod_id: id,
      price: 10,
      get name() {
        drawn++;
        return `Product ${id}`;
      },
    }),
  );
  await drawInApp(<Feed products={products} />, store);
  expect(drawn).toBe(300);

  await tap('Add Product 17');
  await tap('One more Product 17');
  expect(quantity(17)).toBe(2);
  await look();
  await tap('One less Product 17');
  await tap('One less Product 17');
  expect(quantity(17)).toBeUndefined();
  await tap('Add Product 17');
  // For each of the five taps the button that changes, and the event that reports it.
  expect(drawn - 300).toBeLessThanOrEqual(20);
});

test('while the cart is checked, its buttons do nothing', async () => {
  const item = { id: 1, prod_id: 1, name: 'Tomato', price: 10 };
  const handler = vi.fn();
  await drawInApp(
    <>
      <NewAddBtn item={item} addProduct={handler} removeProduct={handler} />
      <QuantityComponent item={item} qty={2} itemQtyAdded={handler} itemQtyRemoved={handler} />
    </>,
    store,
  );
  await look();
  const buttons = ['Add Tomato', 'One more Tomato', 'One less Tomato'];
  await act(async () => store.dispatch(make.setDisableClickRecommended(true)));
  for (const button of buttons) await tap(button);
  expect(handler).not.toHaveBeenCalled();
  await act(async () => store.dispatch(make.setDisableClickRecommended(false)));
  for (const button of buttons) await tap(button);
  expect(handler).toHaveBeenCalledTimes(3);
});

test('a free item and a deal can only leave the cart, the free one after a question', async () => {
  const gift = { id: 2, prod_id: 2, name: 'Gift', price: 0 };
  const deal = { id: 3, prod_id: 3, name: 'Deal', price: 1 };
  const remove = vi.fn();
  const ask = vi.fn();
  const shared = { qty: 1, itemQtyAdded: vi.fn(), itemQtyRemoved: remove, referralItemRemovedClick: ask };
  const page = await drawInApp(
    <>
      <QuantityComponent {...shared} item={gift} isReferralItem={1} isFromCart />
      <QuantityComponent {...shared} item={deal} isFlashDeal isFromCart />
      <QuantityComponent {...shared} item={{ ...deal, name: 'Two' }} qty={2} isFlashDeal isFromCart />
    </>,
    store,
  );
  const names = [...page.querySelectorAll('[role=button]')].map((button) =>
    button.getAttribute('aria-label'),
  );
  expect(names).toEqual(['Remove Gift', 'Remove Deal', 'One less Two']);
  await look();
  await tap('Remove Gift');
  expect(ask).toHaveBeenCalledWith(gift);
  expect(remove).not.toHaveBeenCalled();
  await tap('Remove Deal');
  expect(remove).toHaveBeenCalledWith(deal);
});
