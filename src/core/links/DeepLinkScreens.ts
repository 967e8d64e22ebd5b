// What a link opens, by its `ScreenName`. A web link gives its values by their place in the query, a Branch link by name.
import { mayOpen } from '@/platform/schemes';
import { settings } from '../config/settings';
import type { RouteName, RouteParams } from '../navigation';

export interface BranchLinkData {
  ScreenName?: string;
  amount?: string;
  bannerID?: string;
  CategoryId?: string;
  SubCategoryId?: string;
  prodId?: string;
  orderId?: string;
  feedId?: string;
  link?: string;
  pricingZoneId?: string;
  [field: string]: string | undefined;
}

/** The screen's parameters; or, when the link lacks what the screen shows, what happens in its place. */
type Outcome<Name extends RouteName> = RouteParams[Name] | 'home' | 'orders' | 'stay';

interface LinkTo<Name extends RouteName> {
  route: Name;
  /** What guests can't see: they come to Home. Some screens are closed to them only from a Branch link. */
  forCustomers?: true | 'branch';
  needsCart?: true;
  /** Without it, the screen gets the pairs of the query as they are. */
  web?: (pairs: string[]) => Outcome<Name>;
  /** Without it, the screen gets nothing. */
  branch?: (data: BranchLinkData) => Outcome<Name> | 'browser';
}

type LinkedScreen = { [Name in RouteName]: LinkTo<Name> }[RouteName];

export const DeepLinkScreens: Record<string, LinkedScreen> = {
  Home: { route: 'Home' },
  Cart: { route: 'Cart', forCustomers: 'branch', needsCart: true },
  Order: { route: 'Orders', forCustomers: true },
  Wallet: {
    route: 'CashWallet',
    forCustomers: true,
    branch: ({ amount }) => (amount ? { amount, isFromDeeplink: true } : undefined),
  },
  Refer: { route: 'Refer Your Neighbor', forCustomers: true },
  Deal: {
    route: 'BannerDetail',
    web: (pairs) => given('bannerId', valueIn(pairs[1])) ?? 'stay',
    branch: ({ bannerID }) => given('bannerId', bannerID) ?? 'stay',
  },
  CategoryDetail: {
    route: 'CategoryDetail',
    web: (pairs) => category(valueIn(pairs[1]), valueIn(pairs[2])),
    branch: ({ CategoryId, SubCategoryId }) => category(CategoryId, SubCategoryId),
  },
  MySubscription: { route: 'MySubscription', forCustomers: true, web: () => undefined },
  Subscription: {
    route: 'Subscription',
    forCustomers: true,
    web: (pairs) => subscription(valueIn(pairs[1])) ?? 'stay',
    branch: ({ prodId }) => subscription(prodId) ?? 'home',
  },
  Payment: {
    route: 'Payment',
    forCustomers: true,
    branch: ({ amount }) => (amount ? { amt: amount, isFromDeeplink: true } : undefined),
  },
  MySavings: { route: 'MySavings', forCustomers: true },
  RewardWallet: { route: 'RewardWallet', forCustomers: true },
  OrderDetail: {
    route: 'Order Details',
    forCustomers: true,
    web: (pairs) => order(valueIn(pairs[0])),
    branch: ({ orderId }) => order(orderId),
  },
  MiniFeed: {
    route: 'MiniFeed',
    web: (pairs) => given('feedId', valueIn(pairs[1])) ?? 'stay',
    branch: ({ feedId }) => ({ feedId }),
  },
  Webview: {
    route: 'WebviewComponent',
    web: () => 'home',
    // Inside the app, without an address, a stranger's page would look like a part of it.
    branch: ({ link = '' }) => {
      if (isOwnPage(link)) return { youtubeLink: link };
      return mayOpen(link) ? 'browser' : 'home';
    },
  },
  BrandUSP: { route: 'BrandUSP', web: () => 'home' },
  HundredPercentSafe: {
    route: 'HundredPercentSafe',
    forCustomers: true,
    web: (pairs) => (pairs[1] ? { value: { pricing_zone_id: valueIn(pairs[1]) } } : 'stay'),
    branch: ({ pricingZoneId }) => ({ value: { pricing_zone_id: pricingZoneId } }),
  },
  ReferEarning: { route: 'ReferEarning', forCustomers: true, web: () => undefined },
  Lumenova: { route: 'Lumenova', web: () => undefined },
  Pdp: {
    route: 'ProductDetail',
    web: (pairs) => given('prod_id', numberOf(valueIn(pairs[1]))) ?? 'stay',
    branch: ({ prodId }) => given('prod_id', numberOf(prodId)) ?? 'home',
  },
  OrderRelated: { route: 'HelpCenter', forCustomers: true },
  HelpCentre: { route: 'HelpCenter' },
  MembershipScreen: { route: 'Lumenova', forCustomers: true },
};

function isOwnPage(address: string): boolean {
  return URL.canParse(address) && new URL(address).href.startsWith(settings.webSite);
}

/** Links are written by hand: whatever stands after a second "=" doesn't count. */
function valueIn(pair: string | undefined): string | undefined {
  return pair?.split('=')[1];
}

function given<Name extends string, Value>(name: Name, value: Value | undefined) {
  return value ? ({ [name]: value } as Record<Name, Value>) : undefined;
}

/** From the digits that a text begins with. */
function numberOf(text: string | undefined): number | undefined {
  return Number.parseInt(text ?? '', 10) || undefined;
}

function category(id: string | undefined, sub_cat: string | undefined) {
  return { item: { id: numberOf(id), sub_cat: numberOf(sub_cat) } };
}

/** The id becomes part of addresses and file names. */
function order(selectedOrderId = '') {
  return /^[\w-]+$/.test(selectedOrderId) ? { selectedOrderId } : 'orders';
}

function subscription(prodId: string | undefined) {
  return prodId ? { prodId, fetchSubscriptionFromApi: true } : undefined;
}
