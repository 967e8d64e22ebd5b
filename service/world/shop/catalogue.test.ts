/*
 * Checks the finished product records against each other and against the picture files, rather
 * than testing functions one at a time. The records are gathered once when the module loads, and
 * most checks pass them through a helper that returns the offenders, so a failure names the
 * products at fault. Prices, rewards and pack contents are worked out again from their parts. The
 * lists behind categories and collections must not be empty, and picture paths are put together
 * from the records and looked up with contentFile.
 */
import { expect, test } from 'vitest';
import type { ComboPackItem, ProductItem } from '../../../src/core/records/product.ts';
import { contentFile } from '../../contentHost.ts';
import { amountOf, categories, products } from './catalogue.ts';
import { collections, productsIn, productsOn } from './catalogueCollections.ts';
import { combos, deals, memberProducts, productOf } from './catalogueOffers.ts';
import { seenBy } from './catalogueView.ts';

const everything = [...products, ...combos, ...deals(), ...memberProducts];

/**
 * Rupees for a kilo, litre or piece: 250 g at ₹15 gives 60.
 */
const perUnit = ({ price, pack_qt = '' }: ProductItem) => price / amountOf(pack_qt).amount;

const wrong = (items: readonly ProductItem[], isRight: (item: ProductItem) => boolean) =>
  items.filter((item) => !isRight(item)).map(({ id, name }) => `${id} ${name}`);

test('each thing has its own number, and is found by it', () => {
  // A repeated number would also hide a product, as the map behind productOf keeps the last record
  // for an id.
  expect(new Set(everything.map(({ id }) => id)).size).toBe(everything.length);
  // Compares ids and not objects, because deals() returns fresh copies.
  expect(wrong(everything, ({ id, prod_id }) => id === prod_id && productOf(id)?.id === id)).toEqual([]);
});

test('prices add up', () => {
  const priced = [...products, ...deals()];
  expect(
    wrong(priced, ({ price, striked_price, selling_price = 0, pack_qt = '' }) => {
      // A product with a former price must show no unit price. Otherwise unit price times amount
      // has to lead back to the price, within 0.05 since the division may not come out even.
      return striked_price
        ? selling_price === 0
        : Math.abs(selling_price * amountOf(pack_qt).amount - price) < 0.05;
    }),
  ).toEqual([]);
  expect(
    wrong(priced, ({ price, striked_price: former }) => price > 0 && (!former || former > price)),
  ).toEqual([]);
  expect(
    wrong(everything, ({ price, reward_price_diff: reward = 0, net_reward_price: net = price }) => {
      // Deals keep the net price of the product they copy but set the reward to 0, so a zero
      // reward passes before the net price is compared.
      return reward === 0 || (reward < price && net === price - reward);
    }),
  ).toEqual([]);
  expect(
    wrong(combos, ({ striked_price, combo_prod_list }) => {
      const parts: ComboPackItem[] = JSON.parse(String(combo_prod_list));
      return parts.reduce((sum, { actual_price = 0 }) => sum + actual_price, 0) === striked_price;
    }),
  ).toEqual([]);
  // The larger pack is never dearer.
  expect(
    wrong(products, (product) => {
      // The second pack of a good has the id after the first; a product without such a neighbour
      // passes.
      const larger = products.find(({ id }) => id === product.id + 1);
      return !larger || perUnit(larger) <= perUnit(product);
    }),
  ).toEqual([]);
});

test('every category, sub-category and collection holds something', () => {
  const shelves = categories.flatMap(({ sub_cat = [] }) => sub_cat);
  expect(shelves.filter(({ id }) => productsOn(id!).length === 0)).toEqual([]);
  expect(collections.filter((collection) => productsIn(collection).length === 0)).toEqual([]);
});

test('every picture is there', () => {
  const seen = everything.map(seenBy(undefined));
  // Paths built without a check are required: a missing id becomes "prodsmall/undefined" and fails
  // below. The others may be left out.
  const named = [...seen, ...seen.flatMap(({ sub_prod }) => sub_prod ?? [])].flatMap((item) => [
    `prodsmall/${item.small_image_id}`,
    `prodsmall/${item.large_image_id}`,
    `${item.is_flash_deal ? 'category' : 'prodsmall'}/${item.image_id}`,
    item.spec_image_id && `promotions/${item.spec_image_id}`,
    item.sub_prod_image_id && `promoproducts/${item.sub_prod_image_id}`,
    item.safe_icon,
    item.fresh_icon,
    item.lumeno_icon,
    item.tracebility_icon && `product-feed-banners/${item.tracebility_icon}`,
  ]);
  const tiles = categories.flatMap(({ new_image_id, rect_strip_img, sub_cat = [] }) =>
    [new_image_id, rect_strip_img, ...sub_cat.map(({ filter_chip_image }) => filter_chip_image)].map(
      (name) => name && `category/${name}`,
    ),
  );
  const heads = collections.map(({ image }) => image && `promotions/${image}`);
  const names = new Set([...named, ...tiles, ...heads].filter((name) => name !== undefined));
  expect([...names].filter((name) => !contentFile(`images/${name}`))).toEqual([]);
});
