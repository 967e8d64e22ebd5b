import { beforeEach, expect, test, vi } from 'vitest';
import { type BranchLinkData, BranchLinking, NavLinking, onLinkOpened } from '.';

interface Opened {
  name: string;
  params?: object;
  path?: string;
}

const { opened, shown, listeners, openAddress } = vi.hoisted(() => ({
  openAddress: vi.fn(),
  opened: [] as Opened[],
  shown: { route: 'Search' },
  listeners: [] as ((address: string) => void)[],
}));
vi.mock('../navigation', () => ({
  currentRouteName: () => shown.route,
  navigationRef: {
    isReady: () => true,
    dispatch: ({ payload }: { payload: Opened }) => opened.push(payload),
  },
}));
vi.mock('../config/settings', () => ({
  settings: { webLinkHost: 'links.test', webSite: 'https://site.test/pages/' },
}));
vi.mock('@/platform/localService', () => ({ LOCAL_SERVICE: 'http://page.test:8080' }));
vi.mock('@/platform/opener', () => ({ openAddress }));
vi.mock('@/platform/links', () => ({
  onAddress: (listener: (address: string) => void) => listeners.push(listener),
}));

beforeEach(() => {
  openAddress.mockClear();
  opened.length = 0;
  shown.route = 'Search';
});

const cart = { cartValue: 40 };
const CUSTOMER = { accessToken: 'a', cart };
const GUEST = { accessToken: null, cart };

/** A route with what its screen is given; or nothing. */
type Screen = [name: string, params?: object] | null;

function opens(link: () => void): Screen {
  opened.length = 0;
  link();
  const [{ name, params } = {} as Opened] = opened;
  return name ? (params ? [name, params] : [name]) : null;
}

// Where a guest sees the same, the row says so; else they come to Home.
test.each<[query: string, screen: string | Screen, guest?: 'the same']>([
  ['ScreenName=Home', 'Home'],
  ['ScreenName=Cart', 'Cart', 'the same'],
  ['ScreenName=Order', 'Orders'],
  ['ScreenName=Wallet&amount=500', 'CashWallet'],
  ['ScreenName=Refer', 'Refer Your Neighbor'],
  ['ScreenName=Deal&id=9', ['BannerDetail', { bannerId: '9' }], 'the same'],
  ['ScreenName=Deal', null, 'the same'],
  [
    'ScreenName=CategoryDetail&cat=12&sub=7x',
    ['CategoryDetail', { item: { id: 12, sub_cat: 7 } }],
    'the same',
  ],
  ['ScreenName=MySubscription&sel=Paused_subscriptions', ['MySubscription']],
  ['ScreenName=Subscription&id=5', ['Subscription', { prodId: '5', fetchSubscriptionFromApi: true }]],
  ['ScreenName=Payment', 'Payment'],
  ['ScreenName=MySavings', 'MySavings'],
  ['ScreenName=RewardWallet', 'RewardWallet'],
  ['id=31=x&ScreenName=OrderDetail', ['Order Details', { selectedOrderId: '31' }]],
  ['id=..%2F31&ScreenName=OrderDetail', ['Orders']],
  ['ScreenName=MiniFeed&id=4', ['MiniFeed', { feedId: '4' }], 'the same'],
  ['ScreenName=MiniFeed&id', null, 'the same'],
  ['ScreenName=Webview&link=https://x.test', 'Home'],
  ['ScreenName=BrandUSP', 'Home'],
  ['ScreenName=HundredPercentSafe&zone=3', ['HundredPercentSafe', { value: { pricing_zone_id: '3' } }]],
  ['ScreenName=ReferEarning', ['ReferEarning']],
  ['ScreenName=Lumenova', ['Lumenova'], 'the same'],
  ['ScreenName=Pdp&prodId=123', ['ProductDetail', { prod_id: 123 }], 'the same'],
  ['ScreenName=Pdp', null, 'the same'],
  ['ScreenName=OrderRelated', 'HelpCenter'],
  ['ScreenName=HelpCentre', 'HelpCenter', 'the same'],
  ['ScreenName=MembershipScreen', 'Lumenova'],
  ['ScreenName=cart', 'Home'],
  ['ScreenName=constructor', 'Home'],
  ['utm_source=sms', 'Home'],
])('?%s', (query, screen, forGuest) => {
  const withPairs = (name: string): Screen => [name, { value: query.split('&') }];
  const expected = typeof screen === 'string' ? withPairs(screen) : screen;
  const address = `https://links.test/app?${query}`;
  expect(opens(() => NavLinking(address, CUSTOMER))).toEqual(expected);
  expect(opens(() => NavLinking(address, GUEST))).toEqual(forGuest ? expected : withPairs('Home'));
});

test.each<[data: BranchLinkData, screen: Screen, guest?: 'the same']>([
  [{ ScreenName: 'Cart' }, ['Cart']],
  [{ ScreenName: 'Order' }, ['Orders']],
  [{ ScreenName: 'Wallet' }, ['CashWallet']],
  [{ ScreenName: 'Wallet', amount: '500' }, ['CashWallet', { amount: '500', isFromDeeplink: true }]],
  [{ ScreenName: 'Payment', amount: '500' }, ['Payment', { amt: '500', isFromDeeplink: true }]],
  [{ ScreenName: 'Deal', bannerID: '9' }, ['BannerDetail', { bannerId: '9' }], 'the same'],
  [{ ScreenName: 'Deal' }, null, 'the same'],
  [{ ScreenName: 'CategoryDetail', CategoryId: '12' }, ['CategoryDetail', { item: { id: 12 } }], 'the same'],
  [{ ScreenName: 'MySubscription', selected: 'x' }, ['MySubscription']],
  [
    { ScreenName: 'Subscription', prodId: '5' },
    ['Subscription', { prodId: '5', fetchSubscriptionFromApi: true }],
  ],
  [{ ScreenName: 'Subscription' }, ['Home']],
  [{ ScreenName: 'OrderDetail', orderId: '31' }, ['Order Details', { selectedOrderId: '31' }]],
  [{ ScreenName: 'OrderDetail', orderId: '../31' }, ['Orders']],
  [{ ScreenName: 'OrderDetail' }, ['Orders']],
  [{ ScreenName: 'MiniFeed', feedId: '4' }, ['MiniFeed', { feedId: '4' }], 'the same'],
  [
    { ScreenName: 'Webview', link: 'https://site.test/pages/a' },
    ['WebviewComponent', { youtubeLink: 'https://site.test/pages/a' }],
    'the same',
  ],
  [{ ScreenName: 'Webview', link: 'javascript:alert(1)' }, ['Home']],
  [{ ScreenName: 'BrandUSP' }, ['BrandUSP'], 'the same'],
  [
    { ScreenName: 'HundredPercentSafe', pricingZoneId: '3' },
    ['HundredPercentSafe', { value: { pricing_zone_id: '3' } }],
  ],
  [{ ScreenName: 'Pdp', prodId: '123' }, ['ProductDetail', { prod_id: 123 }], 'the same'],
  [{ ScreenName: 'Pdp', prodId: 'x1' }, ['Home']],
  [{ ScreenName: 'MembershipScreen' }, ['Lumenova']],
  [{}, ['Home']],
])('%o of a Branch link', (data, screen, forGuest) => {
  expect(opens(() => BranchLinking(data, CUSTOMER))).toEqual(screen);
  expect(opens(() => BranchLinking(data, GUEST))).toEqual(forGuest ? screen : ['Home']);
});

test.each([
  'https://x.test/',
  'https://site.test.x.test/pages/',
  'https://site.test@x.test/pages/',
  'https://site.test/pages/../login',
])('%s is a page of somebody else: it opens in the browser', (link) => {
  expect(opens(() => BranchLinking({ ScreenName: 'Webview', link }, CUSTOMER))).toBeNull();
  expect(openAddress).toHaveBeenCalledExactlyOnceWith(link);
});

test('an empty cart is not opened', () => {
  const empty = { accessToken: 'a', cart: {} };
  expect(opens(() => BranchLinking({ ScreenName: 'Cart' }, empty))).toEqual(['Home']);
});

test('a guest who signs in stays there when the link is for customers', () => {
  shown.route = 'NewLogin';
  expect(opens(() => NavLinking('https://links.test/?ScreenName=Order', GUEST))).toBeNull();
});

test('only addresses of our own are links', () => {
  const links: BranchLinkData[] = [];
  onLinkOpened((data) => links.push(data));
  const own = ['https://links.test/a?ScreenName=Cart', 'http://page.test:8080/?ScreenName=Cart'];
  const branch =
    'http://page.test:8080/?%2Bclicked_branch_link=true&ScreenName=Webview&link=https%3A%2F%2Fx.test';
  for (const address of [
    ...own,
    branch,
    'http://links.test/?ScreenName=Cart',
    'https://evil.test/?x=https://links.test/',
    'https://links.test.evil.test/',
    'https://links.test@evil.test/',
    'https://links.test%2F.evil.test/',
    'https://evil.test\\@links.test/',
    'https://asha:secret@links.test/?ScreenName=Cart',
    'https://links.test:444/',
    'javascript:alert(1)//https://links.test/',
    'data:text/html,https://links.test/',
    'file:///links.test/',
    '//links.test/',
    '',
  ]) {
    listeners[0]?.(address);
  }
  expect(links).toEqual([
    { '+non_branch_link': own[0] },
    { '+non_branch_link': own[1] },
    {
      '+clicked_branch_link': 'true',
      ScreenName: 'Webview',
      link: 'https://x.test',
      '~referring_link': branch,
    },
  ]);
});

test.each([
  ['ScreenName=Pdp&prodId=5', '/?ScreenName=Pdp&prodId=5'],
  ['ScreenName=Pdp&prodId=5&access_token=abc', undefined],
  ['ScreenName=Pdp&prodId=5&access%5Ftoken=abc', undefined],
])('after ?%s the address bar shows no token', (query, path) => {
  NavLinking(`https://links.test/${'a/../b'}?${query}`, CUSTOMER);
  expect(opened[0]?.path).toBe(path);
});
