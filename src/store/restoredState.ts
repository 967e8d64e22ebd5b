// What can be kept of an app slice that an earlier run has stored: it may be damaged, or of another version.
import type { Cart, CartLine } from '@/core/records/product';
import { type AppState, initialAppState } from './appReducer';

type Optional = { [Field in keyof AppState]: null extends AppState[Field] ? Field : never }[keyof AppState];

/** What a field may hold beside a value of its initial kind. */
const examples: Record<Optional, object | string> & Partial<Record<keyof AppState, unknown>> = {
  userTokenResult: {},
  userOTPResult: {},
  loginData: {},
  referralCode: '',
  referalCodeProdId: '',
  tooltipData: {},
  snackBar: {},
  snackBarWithIcon: {},
  subscriptionSnackBar: {},
  cartId: '',
  aovCouponData: {},
  userLocation: {},
  locationResponse: {},
  addressDetail: {},
  agentDetail: {},
  slots: [],
  isInSociety: '',
  appConfig: {},
  drawerData: {},
  walletDetail: {},
  walletMinVal: '',
  rewardWalletMinVal: '',
  installInfo: {},
  uniqueID: '',
  advId: '',
  uuId: '',
  baseUrlDev: '',
  appCrashDetect: {},
};

export function restoredState(stored: unknown): AppState {
  if (kindOf(stored) !== 'record') return initialAppState;
  const state = { ...initialAppState };
  for (const field of Object.keys(initialAppState) as (keyof AppState)[]) {
    const value = (stored as AppState)[field];
    const kinds = [kindOf(initialAppState[field]), kindOf(examples[field])];
    if (value !== undefined && kinds.includes(kindOf(value))) Object.assign(state, { [field]: value });
  }
  return {
    ...state,
    cart: isCart(state.cart) ? state.cart : {},
    // The requests that would lower these two ended with the process.
    isLoading: false,
    addressRequested: false,
    // What was said then was for that moment.
    snackBar: null,
    snackBarWithIcon: null,
    subscriptionSnackBar: null,
  };
}

/** What the service tells anew may have been the cause of a failure, and would bring the next one. */
export function stateAfterFailure(state: AppState): AppState {
  return { ...state, appConfig: null, loginData: null, slots: null, aovCouponData: null };
}

function kindOf(value: unknown): string {
  if (value === null) return 'null';
  // Every list of the slice holds records.
  if (Array.isArray(value)) return value.every(isRecord) ? 'list' : 'other';
  return typeof value === 'object' ? 'record' : typeof value;
}

function isRecord(value: unknown): boolean {
  return kindOf(value) === 'record';
}

/** All or nothing: with a part of its lines the sums would be wrong. */
function isCart({ cartItems = {}, flashDealItems = [], referralRemovedItem = [], ...sums }: Cart): boolean {
  const isLine = (line: CartLine) => isRecord(line?.item) && typeof line.qty === 'number';
  return (
    isRecord(cartItems) &&
    Object.values(cartItems).every(isLine) &&
    kindOf(flashDealItems) === 'list' &&
    flashDealItems.every(isLine) &&
    kindOf(referralRemovedItem) === 'list' &&
    Object.values(sums).every((sum) => typeof sum === 'number')
  );
}
