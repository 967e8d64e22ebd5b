// What a tap in the menu does.
import { showDialog } from '@/components/overlays';
import { reportEvent, reportToFirebase } from '@/core/analytics/AnalyticsEvent';
import { isPartnerAvailable } from '@/core/deliveryPoint';
import { navigate, type RouteName, type RouteParams } from '@/core/navigation';
import { DrawerConstant } from '@/core/records/menu';
import { openAddress } from '@/platform/opener';
import { type Store, selectAccessToken, selectPricingZoneId, selectUserLocation } from '@/store';
import { signOut } from '@/store/signOut';

/** The screens that need nothing from whoever opens them. */
type PlainRoute = { [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never }[RouteName];

interface Way {
  route: PlainRoute;
  /** What CleverTap and Firebase call the tap. */
  eventName: string;
  event: string;
  forGuests?: true;
}

const ways: Partial<Record<number, Way>> = {
  [DrawerConstant.HELP_CENTRE]: {
    route: 'HelpCenter',
    eventName: 'Hamberger Help Centre Clicked',
    event: 'Hamberger_Help_Centre_Clicked',
    forGuests: true,
  },
  [DrawerConstant.REFER_AND_EARN]: {
    route: 'Refer Your Neighbor',
    eventName: 'Hamberger Refer&Earn Clicked',
    event: 'Hamberger_ReferNEarn_Clicked',
  },
  [DrawerConstant.MY_WALLET]: {
    route: 'CashWallet',
    eventName: 'Hamberger Wallet Clicked',
    event: 'Hamberger_Wallet_Clicked',
  },
  [DrawerConstant.REWARD_WALLET]: {
    route: 'RewardWallet',
    eventName: 'Hamberger Reward Wallet Clicked',
    event: 'Hamberger_Reward_Wallet_Clicked',
  },
  [DrawerConstant.MY_SAVINGS]: {
    route: 'MySavings',
    eventName: 'Hamberger MySavings Clicked',
    event: 'Hamberger_MySavings_Clicked',
  },
  [DrawerConstant.SUBSCRIPTION]: {
    route: 'MySubscription',
    eventName: 'subscription_menu_tap',
    event: 'subscription_menu_tap',
  },
  [DrawerConstant.ORDER_HISTORY]: {
    route: 'Orders',
    eventName: 'Hamberger Order History Clicked',
    event: 'Hamberger_Order_History_Clicked',
  },
  [DrawerConstant.UPDATE_ADDRESS]: {
    route: 'DeliveryLocationScreen',
    eventName: 'Hamberger Update Profile Clicked',
    event: 'Hamberger_Update_Profile_Clicked',
  },
  [DrawerConstant.SERVICEABLE_AREA]: {
    route: 'WeDeliver',
    eventName: 'Hamberger Servicable Areas Clicked',
    event: 'Hamberger_Servicable_Areas_Clicked',
    forGuests: true,
  },
  [DrawerConstant.INBOX]: {
    route: 'AppInbox',
    eventName: 'Hamberger AppInbox Clicked',
    event: 'Hamberger_AppInbox_Clicked',
  },
  [DrawerConstant.MY_MEMBERSHIP]: {
    route: 'Lumenova',
    eventName: 'Hamburger Membership Clicked',
    event: 'Hamberger_Membership_Clicked',
  },
  [DrawerConstant.PROFILE]: {
    route: 'Profile',
    eventName: 'Hamberger Profile Clicked',
    event: 'Hamberger_Profile_Clicked',
    forGuests: true,
  },
};

/** What the menu leads to. */
export const MENU_ROUTES = Object.values(ways).flatMap((way) => way?.route ?? []);

export function itemPressed(id: number, store: Store, closeDrawer: () => void): void {
  const { appReducer } = store.getState();
  const isSignedIn = Boolean(selectAccessToken(store.getState()));
  const way = ways[id];

  if (id === DrawerConstant.DELIVERY_PARTNER) {
    if (isPartnerAvailable(appReducer.agentDetail, appReducer.locationResponse)) {
      whatsappIconClick(store, closeDrawer);
    } else {
      deliveryLocationClicked(store);
    }
  } else if (id === DrawerConstant.LOGOUT) {
    closeDrawer();
    signOut(store);
  } else if (id === DrawerConstant.LOGIN) {
    closeDrawer();
    reportEvent('Sign-in/Signup click');
    navigate('NewLogin');
  } else if (id === DrawerConstant.UPDATE_ADDRESS && !isSignedIn) {
    deliveryLocationClicked(store);
  } else if (way && (way.forGuests || isSignedIn)) {
    const membership_state = appReducer.drawerData?.header_data?.membership_state ?? '';
    reportEvent(way.eventName, id === DrawerConstant.MY_MEMBERSHIP ? { membership_state } : {});
    reportToFirebase(way.event, { screen: 'Hamberger' });
    navigate(way.route);
  }
}

/** The promise of safe produce, with its price zone's details. */
export function headerClick({ getState }: Store): void {
  if (!selectAccessToken(getState()) || !selectPricingZoneId(getState())) return;
  reportEvent('Safe Produce Hamburger Click');
  navigate('HundredPercentSafe');
}

/** The partner tells the customers of a neighbourhood in a group what there is. */
function whatsappIconClick({ getState }: Store, closeDrawer: () => void): void {
  closeDrawer();
  const partner = getState().appReducer.agentDetail?.agent_info;
  if (!partner) return;
  reportEvent('Whatsapp Clicked');
  reportToFirebase('Whatsapp_Clicked');
  if (partner.whatsapp_link) openAddress(partner.whatsapp_link, ['whatsapp']);
  else showDialog({ title: 'No Whatsapp group found for your partner.' });
}

function deliveryLocationClicked({ getState }: Store): void {
  const { societyName, area, city } = selectUserLocation(getState()) ?? {};
  const location = societyName || area || city || 'Click here';
  reportToFirebase('Drawer_Delivery_Location_Click', { screen: 'Drawer', location });
  navigate('DeliveryLocationOptions');
}
