// Opens a visit to the Cart, follows the store through it, and clears up behind it.
import { StackActions } from '@react-navigation/native';
import { calculateDailyMembershipQtyAvailed } from '@/core/cart';
import { SCREENS } from '@/core/records/cart';
import { createNewest } from '@/core/state/newest';
import { watched } from '@/core/state/watched';
import { closeRewardModal } from '@/features/product/popups';
import { ActionCreators, type RootState, type Store, selectAccessToken, selectCartLines } from '@/store';
import { type CartVisit, initialCartState } from './CartVisit';
import { getCartCouponData, getCouponListing } from './coupons';
import { firebaseCheckoutEvent, reportReview } from './events';
import { unlock } from './feedback';
import { removeFlashDealData, setFlashDealData } from './flashDeals';
import { checkoutHandler, confirmCheckoutNew } from './order';
import { getPromoCodes } from './recharge';
import { isBilled } from './updateCart';
import { callNewCartValidationApi, dumpCartOnServer } from './validation';

/** The screen is drawn first, so that the way to the Cart is smooth. */
const START_MS = 100;

/** `isCheckoutProgress`: the customer came by a button of the shop, not by a link. */
export function createCartVisit(
  store: Store,
  navigation: CartVisit['navigation'],
  isCheckoutProgress = false,
): CartVisit {
  const visit: CartVisit = {
    store,
    // The last choice of packaging holds until the service has priced the cart with it.
    state: watched({
      ...initialCartState,
      packagingCharge: store.getState().localReducer.packageCharge ?? null,
    }),
    navigation,
    isCheckoutProgress,
    isOver: false,
    checks: createNewest(),
    billedPacks: '',
    retryValidationOnce: true,
    placeOrderDisabled: false,
    isOrdering: false,
    deliveryDateSheetShown: false,
    walletReplayDone: false,
    checkoutAfterAddressSave: false,
    partnerAssignDone: false,
    membershipExceptionOpen: false,
    callNewCartValidationApi: (wish) => void callNewCartValidationApi(visit, wish),
    checkoutHandler: () => checkoutHandler(visit),
    confirmCheckoutNew: () => confirmCheckoutNew(visit),
    goBack() {
      if (visit.isOver) return;
      visit.isOver = true;
      // "Payment" may lie above the Cart, and stays.
      const itself = { ...StackActions.pop(), target: navigation.getState().key };
      if (navigation.canGoBack()) navigation.dispatch(itself);
      else navigation.navigate('Home');
    },
  };
  return visit;
}

/** Returns the way to close it. */
export function openVisit(visit: CartVisit): () => void {
  const { store } = visit;
  // What was recharged before has nothing to do with this visit.
  store.dispatch(ActionCreators.clearWalletResponse());
  setFlashDealData(visit);
  const start = setTimeout(callDidMountMethod, START_MS, visit);
  const stop = followStore(visit);
  return () => {
    visit.isOver = true;
    clearTimeout(start);
    stop();
    unlock(visit);
    store.dispatch(ActionCreators.clearCheckoutReducer());
  };
}

function callDidMountMethod(visit: CartVisit): void {
  const { store, state } = visit;
  state.set({ shouldRenderNow: true });
  store.dispatch(ActionCreators.setDisableClickRecommended(true));
  const { packageCharge: packagingCharge } = store.getState().localReducer;
  void callNewCartValidationApi(visit, { packagingCharge }, SCREENS.HomeToCart);
  void getCartCouponData(visit);
  getCouponListing(visit);
  void getPromoCodes(visit);
  dumpCartOnServer(visit);
  if (visit.isCheckoutProgress) firebaseCheckoutEvent(visit, 'checkout_progress');
}

export function focus(visit: CartVisit): void {
  const { store } = visit;
  const now = store.getState();
  const grams = calculateDailyMembershipQtyAvailed(selectCartLines(now));
  store.dispatch(ActionCreators.setDailyMembershipQuantityAvailed(grams));
  closeRewardModal(store);
  const accessToken = selectAccessToken(now);
  if (accessToken) store.dispatch(ActionCreators.fetchAddressDetailRequest(accessToken));
  reportReview(visit);
}

/** Compares the store at each change with what it was before, so that nothing is acted on twice. */
function followStore(visit: CartVisit): () => void {
  const { store, state } = visit;
  let before = store.getState();
  const stopStore = store.subscribe(() => {
    const [last, now] = [before, store.getState()];
    before = now;
    if (!visit.isOver) takeChange(visit, last, now);
  });
  let { outStockProducts } = state.now;
  const stopState = state.subscribe(() => {
    if (state.now.outStockProducts === outStockProducts) return;
    outStockProducts = state.now.outStockProducts;
    removeFlashDealData(visit, outStockProducts);
  });
  return () => {
    stopStore();
    stopState();
  };
}

function takeChange(visit: CartVisit, before: RootState, now: RootState) {
  // The session has expired, and the cart is gone with it.
  if (selectAccessToken(before) && !selectAccessToken(now)) return visit.goBack();
  if (now.localReducer.networkReturns !== before.localReducer.networkReturns) {
    visit.callNewCartValidationApi();
  }
  // Another tab has changed the cart.
  const lines = selectCartLines(now);
  if (lines !== selectCartLines(before) && Object.keys(lines).length > 0 && !isBilled(visit)) {
    visit.callNewCartValidationApi();
  }
}
