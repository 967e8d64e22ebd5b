// What a tap on a banner, a tile or a popup's button opens: the server sends an action code with some data, and
// these two turn the pair into a screen. When the data is missing, the tap does nothing.
import { StackActions } from '@react-navigation/native';
import { openAddress } from '@/platform/opener';
import { mayOpen } from '@/platform/schemes';
import { actionIdValue as action } from '../config/AppConstants';
import { navigate, navigationRef, type PaymentRouteParams } from '../navigation';
import type { BannerElement, WidgetElement } from '../records/feed';

type Maybe<T> = T | null | undefined;

type PaymentFields = Omit<
  PaymentRouteParams,
  'amt' | 'isFromWallet' | 'isFromMembership' | 'isFromDeeplink' | 'membership_data' | 'membership_plan_id'
>;

export interface BannerClickParams extends PaymentFields {
  /** Without one the customer is a guest. */
  accessToken?: string | null;
  actionId?: number | null;
  /** A product, or a category with its sub-category. */
  prodId?: number | { id: number; sub_cat?: number } | null;
  data?: Pick<BannerElement, 'banner_id' | 'url'> | null;
  associatedBannerDetails?: { url?: string } | null;
  /** The product ids in the cart. */
  cartItems?: (number | string)[] | null;
  refreshFeedApi?: (() => void) | null;
  /** A saving that a recharge offer would bring. */
  savingAmount?: number;
  /** The tap came from a category listing, which doesn't open another one. */
  fromPlp?: boolean;
  pricing_zone_id?: number | null;
  amountToPay?: number | string;
}

// What a server's link may open outside the app, besides a web page.
const OUTSIDE_SCHEMES = ['tel', 'mailto', 'market', 'whatsapp'];

export function navigateOnBannerClick(tap: BannerClickParams) {
  const { accessToken, actionId, data, savingAmount = 0, fromPlp = false } = tap;
  if (!actionId || actionId < 0) return;

  const prodId = tap.prodId ?? 0;
  const category = typeof prodId === 'object' ? prodId : { id: prodId };
  if (!accessToken) {
    if (actionId === action.DEALS_FOR_YOU) openDeals(data);
    if (actionId === action.PLP && !fromPlp) navigate('CategoryDetail', { item: { id: category.id } });
    return;
  }

  const link = tap.associatedBannerDetails?.url || data?.url;
  switch (actionId) {
    case action.CASH_WALLET:
      return navigate('CashWallet', { id: action.CASH_WALLET, savingAmount });
    case action.WEIGHT_DISCREPENCY:
      return;
    case action.REWARD_WALLET:
      return navigate('RewardWallet');
    case action.SUDEXO_WALLET:
      return navigate('CashWallet', { id: action.SUDEXO_WALLET });
    case action.MY_SUBSCRIPTION:
    case action.PAUSE_SUBSCRIPTION:
      return navigate('MySubscription');
    case action.DEALS_FOR_YOU:
      return openDeals(data);
    case action.SUBSCRIPTION:
      return navigate('Subscription', { prodId: category.id });
    case action.ReferralComponent:
      return navigate('Refer Your Neighbor');
    case action.Cart:
      if (!tap.cartItems?.length) return;
      tap.refreshFeedApi?.();
      return navigate('Cart', { isCheckoutProgress: true });
    case action.Payment:
      return navigate('Payment', paymentParams(tap));
    case action.PLP:
      if (!fromPlp) navigate('CategoryDetail', { item: category });
      return;
    case action.MY_SAVINGS:
      return navigate('MySavings');
    case action.INAPP_WEBVIEW:
      return openPage(link, Boolean(tap.pricing_zone_id));
    case action.OUTSIDE_WEBVIEW:
      return openOutside(link);
    case action.HUNDRED_PERCENT_SAFE:
      if (tap.pricing_zone_id) navigate('HundredPercentSafe');
      return;
    case action.REFERALEARNING:
      return navigate('ReferEarning');
    case action.MEMBERSHIP:
      return navigate('Lumenova');
    default:
      return navigate('Home');
  }
}

export function navigateOnCategoryClick(
  element: WidgetElement,
  pricingZoneId: Maybe<number>,
  accessToken: Maybe<string>,
) {
  const { action_id, category_id, content_id } = element;
  const maySeeReport = Boolean(pricingZoneId && accessToken);
  switch (action_id) {
    case action.PLP: {
      // Categories and their parts have numbers; only links and some feeds are named by text.
      const id = content_id as number;
      return navigate('CategoryDetail', { item: category_id ? { id: category_id, sub_cat: id } : { id } });
    }
    case action.DEALS_FOR_YOU:
      return navigate('BannerDetail', { bannerId: content_id as number });
    case action.OUTSIDE_WEBVIEW:
      return openOutside(content_id);
    case action.INAPP_WEBVIEW:
      return openPage(content_id, maySeeReport);
    case action.MINI_FEED:
      return openMiniFeed(content_id);
    case action.HUNDRED_PERCENT_SAFE:
      if (maySeeReport) navigate('HundredPercentSafe');
      return;
    case action.REWARD_WALLET:
      return navigate('RewardWallet');
    case action.Payment:
      return navigate('Payment');
    case action.CASH_WALLET:
      return navigate('CashWallet');
    case action.ReferralComponent:
      return navigate('Refer Your Neighbor');
    case action.REFERALEARNING:
      return navigate('ReferEarning');
    case action.MY_SUBSCRIPTION:
      return navigate(accessToken ? 'MySubscription' : 'NewLogin');
    case action.SUBSCRIPTION:
      return accessToken ? navigate('Subscription', { prodId: content_id }) : navigate('NewLogin');
    case action.HOME:
      return navigate('Home');
  }
}

function openDeals(banner: BannerClickParams['data']): void {
  if (banner?.banner_id) navigate('BannerDetail', { bannerId: banner.banner_id });
}

function openOutside(link: unknown): void {
  if (typeof link === 'string') openAddress(link, OUTSIDE_SCHEMES);
}

/** A link to a lab report opens the app's own page about it, for whoever may see it. */
function openPage(link: unknown, maySeeReport: boolean): void {
  if (typeof link !== 'string') return;
  if (link.includes('/soil/')) {
    if (maySeeReport) navigate('HundredPercentSafe');
  } else if (mayOpen(link)) navigate('WebviewComponent', { youtubeLink: link });
}

/** A mini feed may lead to another one, and back leads to the first. */
function openMiniFeed(feedId: Maybe<number | string>): void {
  if (!navigationRef.isReady()) return;
  const shown = navigationRef.getCurrentRoute()?.params as { feedId?: number | string } | undefined;
  // Links bring it as text.
  if (String(shown?.feedId) !== String(feedId))
    navigationRef.dispatch(StackActions.push('MiniFeed', { feedId }));
}

function paymentParams(tap: BannerClickParams): PaymentRouteParams {
  const { isFromCart = false, isFromSubscription = false, amountToPay } = tap;
  if (!Number(amountToPay)) return { isFromCart, isFromSubscription };
  return {
    isFromCart,
    isFromSubscription,
    amt: amountToPay,
    getTotalSavingValue: tap.getTotalSavingValue,
    rewardWalletToPay: tap.rewardWalletToPay,
    couponAmt: tap.couponAmt,
    isFromBanner: tap.isFromBanner,
    cartBannerClick: tap.cartBannerClick,
    isOfferApplied: tap.isOfferApplied,
    coupon: tap.coupon,
    isFromReferral: tap.isFromReferral,
  };
}
