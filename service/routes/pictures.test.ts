/*
 * Asks the service a table of calls and checks that the files named in the answers can be found
 * among its content. filesIn collects the names from an answer of whatever shape, and each row
 * says in which folders the app would look for them. Before a call is sent, the customer and the
 * scenario are put into a state in which optional pictures appear too. Both lists are compared
 * with an empty one, so a failure shows the missing names themselves.
 */
import { beforeEach, expect, test } from 'vitest';
import { contentFile } from '../contentHost.ts';
import { ask, tokenOf } from '../testing/ask.ts';
import { requestFor } from '../testing/shopping.ts';
import { resetWorld } from '../world/memory.ts';
import { ordersOf } from '../world/orders/orders.ts';
import { customerOfPhone } from '../world/people/customers.ts';
import { scenario } from '../world/scenario.ts';

// Rows share customers and write to them, so what one row sets must not reach the next.
beforeEach(resetWorld);

/** Every file that an answer names, in whatever record of it. */
function filesIn(value: unknown): string[] {
  // The whole string has to be a name without spaces, so texts for the customer are not taken for
  // files. Endings count in lower case only, and json is among them.
  if (typeof value === 'string') return /^[^ ]+\.(svg|webp|png|json)$/.test(value) ? [value] : [];
  // Goes down through arrays and records alike; null, numbers and booleans end the search with an
  // empty list.
  return value && typeof value === 'object' ? Object.values(value).flatMap(filesIn) : [];
}

/** Where most screens ask for theirs. */
const USUAL = ['', 'prodsmall/'];

/**
 * Her rows include the one with ORDER in its path, which needs a customer who has an order.
 */
const ASHA = '9000000001';

// A third entry replaces the usual folders and does not add to them: the payment options have to
// be found in 'payments/' alone. That is stricter than looking everywhere, as a picture in the
// wrong folder fails. Some calls stand here for several phones, because the answer depends on the
// customer's state.
test.each<[phone: string, call: string, folders?: string[]]>([
  [ASHA, 'POST spa/consumer/cart/validation/v6/', [...USUAL, 'category/', 'product-feed-banners/', 'rne/']],
  [ASHA, 'GET cons/cart/delivery/preferences/v2/?screen_type=12'],
  [ASHA, 'GET cons/cart/consumer/preferences/v3/'],
  [ASHA, 'GET bhugtan/payment/options/v1/', ['payments/']],
  [ASHA, 'GET payment/ext/reward/wallet/info/v1/'],
  [ASHA, 'GET payment/ext/reward/wallet/tnc/v1/'],
  [ASHA, 'GET cons/payment/reward/page/info/v1/'],
  [ASHA, 'GET cons/payment/saving/screen/data/v1/'],
  [ASHA, 'GET cons/payment/life/saving/v1/?screen_type=0'],
  [ASHA, 'GET myorders/consumer/consumer/orders/v2/'],
  [ASHA, 'GET myorders/consumer/consumer/order/v6/ORDER/'],
  [ASHA, 'GET myorders/consumer/total/order/rating/v3'],
  [ASHA, 'GET myorders/membership/details/v2/', ['membership_images_PNG/', 'prodsmall/']],
  [ASHA, 'GET myorders/membership/ledger/v1/', ['membership_images_PNG/']],
  [ASHA, 'GET kelvosubscription/constant/info/v1/', ['subscription/']],
  [ASHA, 'GET kelvosubscription/product/info/v1/?prod_id=5010', ['subscription/', 'prodsmall/']],
  [ASHA, 'GET kelvosubscription/mysubscriptions/list/v1/', ['subscription/', ...USUAL]],
  ['9000000032', 'GET cons/registration/address/correction/v1/'],
  [ASHA, 'GET cons/consumer/hamburger/menu/v3/'],
  [ASHA, 'GET cons/registration/mark/delete/v1/'],
  [ASHA, 'POST appconfig/kelvoapp/'],
  [ASHA, 'GET cons/refer_and_earn/home/new/v1/', ['rne/', ...USUAL]],
  ['9000000029', 'GET cons/refer_and_earn/home/new/v1/', ['rne/', ...USUAL]],
  ['9000000101', 'GET cons/refer_and_earn/home/new/v1/', ['rne/', ...USUAL]],
  [ASHA, 'GET cons/refer_and_earn/active/earnings/v1/', ['rne/', 'prodsmall/']],
  ['9000000029', 'GET cons/refer_and_earn/active/earnings/v1/', ['rne/', 'prodsmall/']],
  ['9000000029', 'GET cons/refer_and_earn/next/order/earnings/v1/', ['rne/', 'prodsmall/']],
  ['9000000015', 'GET helpcentre/case/dashboard/v1/?widget_type=1'],
  ['9000000015', 'GET helpcentre/case/dashboard/v1/?widget_type=2'],
  ['9000000015', 'GET helpcentre/case/list/v1/'],
  ['9000000015', 'GET helpcentre/case/order/listing/v1/'],
])('the pictures that %s gets from %s are there', async (phone, call, folders = USUAL) => {
  const token = await tokenOf(phone);
  const customer = customerOfPhone(phone)!;
  // Undefined for a customer without orders, hence the check before last is written to.
  const [last] = ordersOf(customer);
  // Some answers have theirs only then.
  if (last) last.asked = false;
  customer.membership = 'active';
  // Set for every row, though it matters only to answers that look at it.
  scenario.now.forcedUpdate = true;
  // Splits method and path from the query, which ask wants as a record. Only the first order's id
  // ever takes the place of ORDER.
  const [path = '', query = ''] = call.replace('ORDER', String(last?.id)).split('?');
  const answer = await ask(path, {
    token,
    query: Object.fromEntries(new URLSearchParams(query)),
    body: path.startsWith('POST') ? requestFor({ 1010: 2, 1019: 1, 4110: 1 }) : undefined,
  });
  const files = filesIn(answer);
  // An answer without any file would make the check below pass on nothing.
  expect(files).not.toEqual([]);
  // Made anew for each row because it closes over that row's folders. One folder that holds the
  // file is enough.
  const exists = (name: string) =>
    name.startsWith('http')
      ? contentFile(name.replace('http://service/content/', ''))
      : folders.some((folder) => contentFile(`images/${folder}${name}`));
  expect(files.filter((name) => !exists(name))).toEqual([]);
});
