import { beforeEach, expect, test, vi } from 'vitest';
import { type BannerClickParams, navigateOnBannerClick, navigateOnCategoryClick } from './actionRouters';

const { opened, ref } = vi.hoisted(() => {
  const opened: unknown[] = [];
  const ref = {
    isReady: () => true,
    getCurrentRoute: () => ({ params: { feedId: 7 } }),
    dispatch: ({ payload }: { payload: unknown }) => opened.push(['push', payload]),
  };
  return { opened, ref };
});
vi.mock('../navigation', () => ({
  navigate: (...target: unknown[]) => opened.push(target),
  navigationRef: ref,
}));
vi.mock('@/platform/opener', () => ({
  openAddress: (address: string, schemes: string[]) => opened.push(['outside', address, schemes]),
}));

beforeEach(() => {
  opened.length = 0;
});

const page = 'https://shop.test/story';
const report = 'https://shop.test/soil/9';
const outside = ['tel', 'mailto', 'market', 'whatsapp'];

type Tap = BannerClickParams;
const banners: [tap: Tap, customer: unknown[], guest?: unknown[]][] = [
  [{ actionId: 0 }, []],
  [{ actionId: 1 }, ['Home']],
  [{ actionId: 10, savingAmount: 40 }, ['CashWallet', { id: 10, savingAmount: 40 }]],
  [{ actionId: 11 }, []],
  [{ actionId: 13 }, ['CashWallet', { id: 13 }]],
  [
    { actionId: 24, data: { banner_id: 5 } },
    ['BannerDetail', { bannerId: 5 }],
    ['BannerDetail', { bannerId: 5 }],
  ],
  [{ actionId: 24, data: {} }, []],
  [{ actionId: 25, prodId: 31 }, ['Subscription', { prodId: 31 }]],
  [{ actionId: 27, cartItems: [] }, []],
  [{ actionId: 27, cartItems: [31] }, ['Cart', { isCheckoutProgress: true }]],
  [
    { actionId: 28, amountToPay: '', isFromCart: true },
    ['Payment', { isFromCart: true, isFromSubscription: false }],
  ],
  [
    { actionId: 29, prodId: { id: 7, sub_cat: 3 } },
    ['CategoryDetail', { item: { id: 7, sub_cat: 3 } }],
    ['CategoryDetail', { item: { id: 7 } }],
  ],
  [
    { actionId: 29, prodId: 7 },
    ['CategoryDetail', { item: { id: 7 } }],
    ['CategoryDetail', { item: { id: 7 } }],
  ],
  [{ actionId: 29, prodId: 7, fromPlp: true }, []],
  [
    { actionId: 29, prodId: null },
    ['CategoryDetail', { item: { id: 0 } }],
    ['CategoryDetail', { item: { id: 0 } }],
  ],
  [{ actionId: 40 }, ['Home']],
  [{ actionId: 41, data: { url: page } }, ['WebviewComponent', { youtubeLink: page }]],
  [
    { actionId: 41, associatedBannerDetails: { url: '' }, data: { url: page } },
    ['WebviewComponent', { youtubeLink: page }],
  ],
  [{ actionId: 41, data: { url: 'file:///etc/hosts' } }, []],
  [{ actionId: 41, data: { url: report } }, []],
  [{ actionId: 41, data: { url: report }, pricing_zone_id: 2 }, ['HundredPercentSafe']],
  [{ actionId: 42, data: { url: 'tel:1800' } }, ['outside', 'tel:1800', outside]],
  [{ actionId: 42 }, []],
  [{ actionId: 44 }, []],
  [{ actionId: 999 }, ['Home']],
];

test.each(banners)('a banner with %o', (tap, customer, guest = []) => {
  navigateOnBannerClick({ ...tap, accessToken: 't' });
  expect(opened.flat()).toEqual(customer);
  opened.length = 0;
  navigateOnBannerClick(tap);
  expect(opened.flat()).toEqual(guest);
});

test('a recharge from a banner carries its amount, and only the cart refreshes the feed', () => {
  const refreshFeedApi = vi.fn();
  const tap = { accessToken: 't', refreshFeedApi, amountToPay: 120, coupon: 'MANGO', isFromBanner: true };
  navigateOnBannerClick({ ...tap, actionId: 28 });
  navigateOnBannerClick({ ...tap, actionId: 27 });
  expect(opened).toEqual([
    [
      'Payment',
      expect.objectContaining({ amt: 120, coupon: 'MANGO', isFromBanner: true, isFromCart: false }),
    ],
  ]);
  expect(refreshFeedApi).not.toHaveBeenCalled();
  navigateOnBannerClick({ ...tap, actionId: 27, cartItems: [1] });
  expect(refreshFeedApi).toHaveBeenCalledOnce();
});

type Element = Parameters<typeof navigateOnCategoryClick>[0];
const elements: [element: Element, customer: unknown[], guest: unknown[]][] = [
  [{ action_id: 10 }, ['CashWallet'], ['CashWallet']],
  [{ action_id: 22 }, ['MySubscription'], ['NewLogin']],
  [{ action_id: 24, content_id: 5 }, ['BannerDetail', { bannerId: 5 }], ['BannerDetail', { bannerId: 5 }]],
  [{ action_id: 25, content_id: 31 }, ['Subscription', { prodId: 31 }], ['NewLogin']],
  [
    { action_id: 29, category_id: 7, content_id: 3 },
    ['CategoryDetail', { item: { id: 7, sub_cat: 3 } }],
    ['CategoryDetail', { item: { id: 7, sub_cat: 3 } }],
  ],
  [
    { action_id: 29, content_id: 7 },
    ['CategoryDetail', { item: { id: 7 } }],
    ['CategoryDetail', { item: { id: 7 } }],
  ],
  [{ action_id: 41, content_id: report }, ['HundredPercentSafe'], []],
  [{ action_id: 41, content_id: 'javascript:alert(1)' }, [], []],
  [{ action_id: 43, content_id: 7 }, [], []],
  [{ action_id: 43, content_id: '7' }, [], []],
  [
    { action_id: 43, content_id: 8 },
    ['push', { name: 'MiniFeed', params: { feedId: 8 } }],
    ['push', { name: 'MiniFeed', params: { feedId: 8 } }],
  ],
  [{ action_id: 46 }, [], []],
];

test.each(elements)('a tile with %o', (element, customer, guest) => {
  navigateOnCategoryClick(element, 2, 't');
  expect(opened.flat()).toEqual(customer);
  opened.length = 0;
  navigateOnCategoryClick(element, 2, null);
  expect(opened.flat()).toEqual(guest);
});
