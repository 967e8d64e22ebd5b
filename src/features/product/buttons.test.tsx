import '@/testing/api';
import { act } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { ProductItem } from '@/core/records/product';
import { ActionCreators as make, type Store } from '@/store';
import { drawInApp, newStore } from '@/testing/app';
import { look, tap } from '@/testing/draw';
import { NewAddBtn } from './NewAddBtn';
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

test('while the cart is checked, nothing is added to it', async () => {
  const item = { id: 1, prod_id: 1, name: 'Tomato', price: 10 };
  const handler = vi.fn();
  await drawInApp(<NewAddBtn item={item} addProduct={handler} removeProduct={handler} />, store);
  await act(async () => store.dispatch(make.setDisableClickRecommended(true)));
  await tap('Add Tomato');
  expect(handler).not.toHaveBeenCalled();
  await act(async () => store.dispatch(make.setDisableClickRecommended(false)));
  await tap('Add Tomato');
  expect(handler).toHaveBeenCalledTimes(1);
});
