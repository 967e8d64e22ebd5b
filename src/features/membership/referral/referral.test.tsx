/*
 * Opens the refer page inside the app's stack with a prepared answer, taps the button and looks at
 * what reached shareWithPicture. The first test runs through the schemes and gifts to see whose
 * words are sent; the second holds the sharing open to see that taps don't pile up.
 */
import '@/testing/api';
import { act } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import * as api from '@/core/api';
import { shareWithPicture } from '@/core/handOffs';
import type { ReferralSchemeProduct } from '@/core/records/referral';
import { drawInApp, inStack, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { ReferralComponent } from './ReferralComponent';

// Vitest lifts this above the imports, so the page gets the mock too.
vi.mock('@/core/handOffs', () => ({ shareWithPicture: vi.fn() }));
vi.stubGlobal('fetch', async () => Response.json({}));

beforeEach(() => {
  // Forgets earlier calls, so that calls[0] and the counts belong to the current test.
  vi.clearAllMocks();
});

const open = async () =>
  drawInApp(inStack('Refer Your Neighbor', ReferralComponent), await newStore({ access_token: 't' }));

const chosen = { is_selected: true };
/**
 * The extra fields come last and win over the defaults. All gifts share the prod_id 1, so the id
 * can't tell them apart.
 */
const gift = (prod_name: string, more: Partial<ReferralSchemeProduct> = {}): ReferralSchemeProduct => ({
  prod_id: 1,
  prod_name,
  refer_now_text: `Free ${prod_name}`,
  refer_now_image: `${prod_name}.png`,
  ...more,
});

// With Kiwi and Okra both marked as selected, the later one, Okra, is expected.
test.each([
  ['the scheme itself', { scheme_type: 'reward', refer_now_text: 'Join' }, 'Join'],
  [
    'the last gift that the service has chosen',
    product(gift('Kiwi', chosen), gift('Okra', chosen)),
    'Free Okra',
  ],
  [
    'one that is out of stock, if another is there',
    product(gift('Kiwi', { ...chosen, not_in_stock: true }), gift('Okra')),
    'Free Kiwi',
  ],
  ['nothing while no gift is chosen', product(gift('Kiwi')), ''],
  ['nothing when all are out of stock', product(gift('Kiwi', { not_in_stock: true })), undefined],
  ['nothing when there are none', product(), undefined],
])('an invitation speaks of %s', async (_, info, text) => {
  vi.mocked(api.referAndEarnNewApi).mockResolvedValue({ success: true, ...info });
  await open();
  await tap('Refer Now');
  // The second argument is the text. An empty string means that sharing was called without words;
  // undefined means that it wasn't called at all.
  expect(vi.mocked(shareWithPicture).mock.calls[0]?.[1]).toBe(text);
});

test('while the picture is on its way, further taps invite nobody', async () => {
  // The promise's executor runs at once, so arrive is already the real resolver when the page
  // opens.
  let arrive = () => {};
  vi.mocked(shareWithPicture).mockReturnValueOnce(new Promise((done) => (arrive = done)));
  vi.mocked(api.referAndEarnNewApi).mockResolvedValue({ success: true, refer_now_text: 'Join' });
  await open();
  await tap('Refer Now');
  await tap('Refer Now');
  expect(shareWithPicture).toHaveBeenCalledOnce();
  // Ends the first sharing and lets invite lower its flag; without this the third tap would be
  // ignored as well.
  await act(async () => arrive());
  await tap('Refer Now');
  expect(shareWithPicture).toHaveBeenCalledTimes(2);
});

/**
 * A function declaration is hoisted, so the table above can already call it.
 */
function product(...product_data: ReferralSchemeProduct[]) {
  return { scheme_type: 'product', scheme_json: { product_data } };
}
