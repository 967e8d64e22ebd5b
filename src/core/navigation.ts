// Going to another screen, from anywhere. `RouteParams` holds every screen's name and what it reads from whoever
// opens it; the `routes.ts` of its feature says what is behind the name.
import {
  CommonActions,
  createNavigationContainerRef,
  DrawerActions,
  type RouteProp,
  StackActions,
} from '@react-navigation/native';
import type { NativeStackNavigationOptions, NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { AddressSaveBody, Degrees, SlotPreferenceData, UserLocation } from './records/address';
import type { ProductMedia, ReportPage } from './records/browse';
import type { BannerElement, CategoryTile, FeedWidget } from './records/feed';
import type { CaseAction } from './records/help';
import type { MembershipToPay } from './records/membership';
import type { ConfirmCheckout } from './records/order';
import type { ProductItem } from './records/product';
import type { AccountDeletion } from './records/session';
import type { ActivatedSubscription, SubscriptionProduct } from './records/subscription';
import type { LedgerKind } from './records/wallet';

/** What a map hands back to the screen that asked for a delivery point. */
export interface AddressReturnParams {
  fromAddress?: boolean;
  addressObj?: UserLocation;
  /** What saved the point; the complete-address form completes its `body`. */
  addressObjdata?: { body: AddressSaveBody };
  isConsumerDetailsCalled?: boolean;
  slotPreferenceData?: SlotPreferenceData | null;
  societyObjId?: string | null;
  prodId?: number | string;
}

/** Where a map starts, and the flow that opened it. */
export interface MapProps extends Omit<UserLocation, 'latitude' | 'longitude'> {
  lat?: Degrees;
  lon?: Degrees;
  latitude?: Degrees;
  longitude?: Degrees;
  fromSelectApartmentPopup?: boolean;
  addressMissedMatch?: boolean;
  apartmentFlow?: boolean;
}

export interface MapScreenParams {
  mapProps?: MapProps;
  fromSearch?: boolean;
  fromCart?: boolean;
  fromSubs?: boolean;
  isFromMySubs?: boolean;
  prodId?: number | string;
  isFromProfileScreen?: boolean;
}

export interface PaymentRouteParams {
  /** Rupees; a link may bring it as text. */
  amt?: number | string;
  isFromCart?: boolean;
  isFromWallet?: boolean;
  isFromSubscription?: boolean;
  isFromMembership?: boolean;
  isFromReferral?: boolean;
  isFromBanner?: boolean;
  isFromDeeplink?: boolean;
  isOfferApplied?: boolean;
  getTotalSavingValue?: string;
  rewardWalletToPay?: number | null;
  couponAmt?: number;
  coupon?: string;
  cartBannerClick?: boolean;
  membership_data?: MembershipToPay;
  membership_plan_id?: number;
  /** Set by `openPayment`: who hears how the recharge ended. */
  askedBy?: number;
}

/** A type, not an interface: the navigation library asks for one. */
export type RouteParams = {
  ConfigPickerScreen: undefined;
  Home: undefined;
  NewLogin: undefined;
  CategoryDetail: {
    item: Partial<Omit<CategoryTile, 'id'>> & {
      id?: number;
      sub_cat?: number | { id: number; name?: string }[] | null;
    };
    fromOrderSuccessScr?: boolean;
  };
  AppInbox: undefined;
  MySavings: undefined;
  Cart: (AddressReturnParams & { isCheckoutProgress?: boolean }) | undefined;
  Tnc: { url?: string; isFromRefer?: boolean } | undefined;
  DeliveryLocationOptions: { mapProps?: { isFromUpdateProfile?: boolean } } | undefined;
  /** One map under two names, which say who finds its places. */
  GoogleMapComponent: MapScreenParams | undefined;
  MapMyIndiaComponent: MapScreenParams | undefined;
  /** Where a product comes from. */
  PopUp: undefined;
  HelpCenter: undefined;
  'Refer Your Neighbor': undefined;
  Search: undefined;
  Faq: undefined;
  PartnerAndOtherIssue: { orderId: number | string; ticketType: string };
  RaiseIssue: {
    selectedissue?: CaseAction;
    orderId?: number | string;
    caseConfigItemId?: number;
    caseTypeId?: number;
  };
  AllTickets: undefined;
  TicketDetails: { ticketId: number | string; ticketType: string };
  /** All orders, to choose the one that the trouble is with. */
  OrderIssueList: undefined;
  /** The answers on one topic. */
  OtherIssue: { issue: { title?: string; issue_type?: string | number } };
  /** The page after an order. */
  RateUs: { data?: ConfirmCheckout } | undefined;
  /** Completes a new address. */
  UpdateAddress:
    | {
        addressObj?: UserLocation;
        slotPreferenceData?: SlotPreferenceData | null;
        societyObjId?: string | null;
        clearFlatAndBlock?: boolean;
        addressMissedMatch?: boolean;
        apartmentFlow?: boolean;
        isFromProfileScreen?: boolean;
      }
    | undefined;
  DeliveryLocationScreen: { isFromProfileScreen?: boolean } | undefined;
  Profile: undefined;
  MySubscription: AddressReturnParams | undefined;
  WeDeliver: { city?: { id?: number } } | undefined;
  WebviewComponent: { youtubeLink?: string } | undefined;
  BannerDetail: {
    bannerId: number | string;
    /** What led here, for analytics. */
    bannerDetail?: BannerElement & { rank?: number };
    isSubscription?: boolean;
    /** The picture above the products, and what it opens. */
    associatedBannerDetails?: {
      image_id?: string;
      action_id?: number;
      addition_action_data?: number | string;
      url?: string;
    };
    /** Without a picture. */
    fromCatDet?: boolean;
  };
  ViewStoryComponent: { productName?: string; link?: string; videoId?: string } | undefined;
  Orders: undefined;
  'Order Details': {
    /** Text when a link brings it. */
    selectedOrderId?: number | string;
    /** The `section_id` to scroll to. */
    goTo?: number;
  };
  Ticket: { orderId: number | string; ticketType: string; isFromTicketDetails?: boolean };
  /** The page after subscribing. */
  ActiveSubscription: { res: ActivatedSubscription };
  PauseSubscriptionScreen: { item?: SubscriptionProduct; id?: number; isFromProdSubscription?: boolean };
  Subscription: AddressReturnParams | undefined;
  Payment: PaymentRouteParams | undefined;
  AccountDelete: { res: AccountDeletion };
  CashWallet:
    | { amount?: number | string; id?: number; isFromMembership?: boolean; savingAmount?: number }
    | undefined;
  CashWalletHistory: { redirection?: LedgerKind; title?: string } | undefined;
  RewardWallet: undefined;
  RewardWalletHistory: undefined;
  MiniFeed: { feedId?: number | string } | undefined;
  BrandUSP: undefined;
  HundredPercentSafe: { value?: { pricing_zone_id?: number | string } } | undefined;
  ViewPDFScreen: { pdfData?: ReportPage[] };
  /** All videos of a strip of products. */
  VideoDetail: { items: FeedWidget };
  VideoInfromation: { items: FeedWidget; selectedItem?: ProductItem };
  ReferEarning: undefined;
  /** The membership. */
  Lumenova: undefined;
  ProductDetail: { prod_id: number; item?: ProductItem; itemType?: number };
  ImageGallery: { items: ProductMedia[]; index?: number; header?: string };
};

export type RouteName = keyof RouteParams;

/** The props of the component behind a route. */
export interface ScreenProps<Name extends RouteName> {
  navigation: NativeStackNavigationProp<RouteParams, Name>;
  route: RouteProp<RouteParams, Name>;
}

export interface Route<Name extends RouteName> {
  /** Fetches the screen's code when it is first opened: `async () => (await import('./Cart')).Cart` */
  load: () => Promise<ComponentType<ScreenProps<Name>>>;
  options?: NativeStackNavigationOptions;
  /** For a screen whose parameters choose its content: other content opens a new page. */
  getId?: (params: NonNullable<RouteParams[Name]>) => string | number | undefined;
  /** The screen says nothing without its parameters, or without what came before it. */
  reloadsToHome?: true;
  /** What a tap here mostly opens. Its code is fetched ahead, so that the tap finds it. */
  next?: RouteName;
}

/** What a feature's `routes.ts` offers: `export const cartRoutes: Routes<'Cart'> = { … }`. */
export type Routes<Names extends RouteName> = { [Name in Names]: Route<Name> & WhenReloaded<Name> };

/** A reload forgets the parameters: a screen that can't do without can't come back. */
type WhenReloaded<Name extends RouteName> = undefined extends RouteParams[Name]
  ? unknown
  : Required<Pick<Route<Name>, 'reloadsToHome'>>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}

export const navigationRef = createNavigationContainerRef<RouteParams>();

type Target<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [name: Name, params?: RouteParams[Name]]
  : [name: Name, params: RouteParams[Name]];

/** Opens a screen, or returns to it when it is open already. Before the app has drawn, nothing happens. */
export function navigate<Name extends RouteName>(...[name, params]: Target<Name>): void {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
}

/** Puts a screen in the place of the one that shows. The first one may ask for it while it is still being drawn. */
export function replaceScreen<Name extends RouteName>(...[name, params]: Target<Name>): void {
  const replace = () => navigationRef.dispatch(StackActions.replace(name, params));
  if (navigationRef.isReady()) {
    replace();
    return;
  }
  const stop = navigationRef.addListener('ready', () => {
    stop();
    replace();
  });
}

/** Home as the only screen: nothing leads back to what was open. */
export function openHome(): void {
  if (navigationRef.canGoBack()) navigationRef.dispatch(StackActions.popToTop());
  replaceScreen('Home');
}

/** One screen back; from the first one of a stack to Home. */
export function goBack(): void {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  else navigate('Home');
}

/** Shows the menu at the side. */
export function openDrawer(): void {
  if (navigationRef.isReady()) navigationRef.dispatch(DrawerActions.openDrawer());
}

/** The name of the screen that shows. */
export function currentRouteName(): string | undefined {
  return navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
}

/** Tells two screens of one name apart. */
export function currentRouteKey(): string | undefined {
  return navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;
}
