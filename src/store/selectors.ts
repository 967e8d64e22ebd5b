// What screens read most, for `useAppSelector` and for handlers: `selectAccessToken(store.getState())`.
import { networkLoggingEnable } from '@/core/logs/testers';
import type { CommonConstant, RemoteConstants } from '@/core/records/config';
import type { CartLine } from '@/core/records/product';
import type { RootState } from './rootReducer';

// One record for every "none", or a component would be drawn again for nothing.
const NO_LINES: Record<string, CartLine> = {};
const NO_CONSTANTS: RemoteConstants & CommonConstant = {};

/** A request that counts is under way. */
export const selectIsBusy = ({ appReducer, checkoutReducer, orderReducer }: RootState) =>
  [appReducer, checkoutReducer, orderReducer].some((slice) => slice.isLoading);

/** Nothing for a guest. */
export const selectAccessToken = ({ appReducer }: RootState) => appReducer.userTokenResult?.access_token;
export const selectUser = ({ appReducer }: RootState) => appReducer.userTokenResult;
export const selectConsumerId = ({ appReducer }: RootState) => appReducer.drawerData?.consumer_info?.id;

/** Nothing for a customer without a name, who is called like the app. */
export const selectName = ({ appReducer }: RootState) => {
  const title = appReducer.drawerData?.header_data?.title;
  return title === 'Kelvo' ? undefined : title;
};

/** Whether the viewers of events, requests and the debug log are offered. */
export const selectIsTester = ({ appReducer }: RootState) =>
  networkLoggingEnable(appReducer.userTokenResult?.user_id, appReducer.uniqueID);

export const selectCart = ({ appReducer }: RootState) => appReducer.cart;
/** By the product's key in the cart. */
export const selectCartLines = ({ appReducer }: RootState) => appReducer.cart.cartItems ?? NO_LINES;
export const selectCartId = ({ appReducer }: RootState) => appReducer.cartId;
/** Quantity buttons do nothing while it is being checked. */
export const selectIsCartLocked = ({ checkoutReducer }: RootState) => checkoutReducer.disbaleClickRecommended;

/** Rupees in the cash wallet, and in the reward wallet. */
export const selectBalance = ({ appReducer }: RootState) => appReducer.walletDetail?.balance ?? 0;
export const selectRewardBalance = ({ appReducer }: RootState) => appReducer.walletDetail?.bonus_balance ?? 0;

/** The current delivery slot. */
export const selectSlot = ({ appReducer }: RootState) => appReducer.slots?.[0];
export const selectUserLocation = ({ appReducer }: RootState) => appReducer.userLocation;
/** The saved address. */
export const selectAddress = ({ appReducer }: RootState) => appReducer.addressDetail?.address;
/** The delivery partner's; 0 for nobody, and as long as nobody knows. */
export const selectAgentId = ({ appReducer }: RootState) => appReducer.agentDetail?.agent_info?.id ?? 0;
/** False only once the service has said that nobody delivers to the customer. */
export const selectIsServed = ({ appReducer }: RootState) => appReducer.agentDetail?.agent_info?.id !== 0;
export const selectPricingZoneId = ({ appReducer }: RootState) =>
  appReducer.drawerData?.header_data?.pricing_zone_id;

export const selectRemoteConstants = ({ appReducer }: RootState): RemoteConstants =>
  appReducer.appConfig?.remote_constants ?? NO_CONSTANTS;
/** Texts and small values of the service. */
export const selectCommonConstant = (state: RootState): CommonConstant =>
  selectRemoteConstants(state).commonConstant ?? NO_CONSTANTS;
