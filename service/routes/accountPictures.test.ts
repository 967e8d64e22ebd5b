// @vitest-environment node
import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { beforeEach, expect, test } from 'vitest';
import { ask, tokenOf } from '../ask.ts';
import { resetWorld } from '../world/memory.ts';
import { scenario } from '../world/scenario.ts';

/**
 * Ends with a slash, so names can be appended directly.
 */
const content = fileURLToPath(new URL('../content/', import.meta.url));

beforeEach(resetWorld);

/** Every file that an answer names, in whatever record of it. */
function filesIn(value: unknown): string[] {
  // A name has no space and one of these four endings, so sentences in an answer are passed over.
  // Full addresses of pictures match as well.
  if (typeof value === 'string') return /^[^ ]+\.(svg|webp|png|json)$/.test(value) ? [value] : [];
  // Object.values walks arrays and records alike; the first check keeps null out, whose type is
  // "object" too.
  return value && typeof value === 'object' ? Object.values(value).flatMap(filesIn) : [];
}

/**
 * Answers give bare names without a folder, so a file counts as present if it lies in one of
 * these.
 */
const folders = ['images/', 'images/rne/', 'images/prodsmall/', 'static/lotties/'];
const exists = (name: string) =>
  name.startsWith('http')
    ? existsSync(content + name.replace('http://service/content/', ''))
    : folders.some((folder) => existsSync(content + folder + name));

// Some calls are repeated with other phones because the answer may differ by customer.
test.each([
  ['9000000032', 'GET cons/registration/address/correction/v1/'],
  ['9000000001', 'GET cons/consumer/hamburger/menu/v3/'],
  ['9000000001', 'GET cons/registration/mark/delete/v1/'],
  ['9000000001', 'POST appconfig/kelvoapp/'],
  ['9000000001', 'GET cons/refer_and_earn/home/new/v1/'],
  ['9000000029', 'GET cons/refer_and_earn/home/new/v1/'],
  ['9000000101', 'GET cons/refer_and_earn/home/new/v1/'],
  ['9000000001', 'GET cons/refer_and_earn/active/earnings/v1/'],
  ['9000000029', 'GET cons/refer_and_earn/active/earnings/v1/'],
  ['9000000029', 'GET cons/refer_and_earn/next/order/earnings/v1/'],
  ['9000000015', 'GET helpcentre/case/dashboard/v1/?widget_type=1'],
  ['9000000015', 'GET helpcentre/case/dashboard/v1/?widget_type=2'],
  ['9000000015', 'GET helpcentre/case/list/v1/'],
  ['9000000015', 'GET helpcentre/case/order/listing/v1/'],
])('the pictures that %s gets from %s are there', async (phone, call) => {
  // Without a forced update the app configuration answers only with a flag and names no picture,
  // so its case would fail below.
  scenario.now.forcedUpdate = true;
  const token = await tokenOf(phone);
  const [path = '', query = ''] = call.split('?');
  const files = filesIn(await ask(path, { token, query: Object.fromEntries(new URLSearchParams(query)) }));
  // An answer without names would otherwise pass the next check without testing anything.
  expect(files).not.toEqual([]);
  // Comparing the missing names with an empty list makes a failure show which ones they are.
  expect(files.filter((name) => !exists(name))).toEqual([]);
});
