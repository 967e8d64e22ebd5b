// @vitest-environment node
import { beforeEach, expect, test } from 'vitest';
import { ask, tokenOf } from '../ask.ts';
import { contentFile } from '../pictures.ts';
import { requestFor } from '../shopping.ts';
import { resetWorld } from '../world/memory.ts';
import { ordersOf } from '../world/orders/orders.ts';
import { customerOfPhone } from '../world/people/customers.ts';

// The test writes to the customer and to an order, so each row has to start from a new world.
beforeEach(resetWorld);

/** Every file that an answer names, in whatever record of it. */
function filesIn(value: unknown): string[] {
  // A file is a whole string without spaces that ends in one of four endings: 'reward_banner.webp'
  // counts, while 'rewards' and a sentence that mentions a picture do not.
  if (typeof value === 'string') return /^[^ ]+\.(svg|webp|png|json)$/.test(value) ? [value] : [];
  // Arrays are walked like records, by their values. The check for a truthy value comes first
  // because typeof null is 'object' too.
  return value && typeof value === 'object' ? Object.values(value).flatMap(filesIn) : [];
}

const folders = ['', 'rne/', 'promotions/', 'membership_images_PNG/', 'product-feed-banners/', 'category/'];
/**
 * A full address is cut down to its path under the content host, while a bare name may lie in any
 * one of the folders.
 */
const exists = (name: string) =>
  name.startsWith('http')
    ? contentFile(name.replace('http://service/content/', ''))
    : folders.some((folder) => contentFile(`images/${folder}${name}`));

test.each([
  'POST spa/consumer/cart/validation/v6/',
  'GET cons/cart/delivery/preferences/v2/?screen_type=12',
  'GET cons/cart/consumer/preferences/v3/',
  'GET bhugtan/payment/options/v1/',
  'GET payment/ext/reward/wallet/info/v1/',
  'GET payment/ext/reward/wallet/tnc/v1/',
  'GET cons/payment/reward/page/info/v1/',
  'GET cons/payment/saving/screen/data/v1/',
  'GET cons/payment/life/saving/v1/?screen_type=0',
  'GET myorders/consumer/consumer/orders/v2/',
  'GET myorders/consumer/consumer/order/v6/ORDER/',
  'GET myorders/consumer/total/order/rating/v3',
  'GET myorders/membership/details/v2/',
  'GET myorders/membership/ledger/v1/',
  'GET kelvosubscription/constant/info/v1/',
  'GET kelvosubscription/product/info/v1/?prod_id=5010',
  'GET kelvosubscription/mysubscriptions/list/v1/',
])('%s names pictures that are there', async (call) => {
  const customer = customerOfPhone('9000000001')!;
  const token = await tokenOf(customer.phone);
  const [last] = ordersOf(customer);
  // An order already asked about gets an empty Rating_list, and its answer would name no pictures.
  last!.asked = false;
  customer.membership = 'active';
  // The query is split off because ask takes it apart from the path: '?screen_type=0' becomes {
  // screen_type: '0' }.
  const [path = '', query = ''] = call.replace('ORDER', String(last!.id)).split('?');
  const answer = await ask(path, {
    token,
    query: Object.fromEntries(new URLSearchParams(query)),
    body: path.startsWith('POST') ? requestFor({ 1010: 2, 1019: 1, 4110: 1 }) : undefined,
  });
  const files = filesIn(answer);
  // Without this an answer that names nothing would pass the next check.
  expect(files).not.toEqual([]);
  expect(files.filter((name) => !exists(name))).toEqual([]);
});
