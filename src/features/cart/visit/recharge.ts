// The customer adds money on the way to an order: because the wallet is short, or to save more. The order follows by
// itself, once.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { fetchPromoCodeDeals } from '@/core/api/wallet';
import type { PaymentRouteParams } from '@/core/navigation';
import type { CartSummary } from '@/core/records/cart';
import type { RechargeStatus, WalletOffer } from '@/core/records/payment';
import { openPayment } from '@/features/payment';
import { ActionCreators, selectAccessToken } from '@/store';
import type { CartVisit } from './CartVisit';
import { orderRequest } from './requests';

/** `now`: the cart as the refused order has priced it. The wallet may have changed since the customer saw the bill. */
export function rechargeForOrder(visit: CartVisit, now?: CartSummary): void {
  const cart = now ?? visit.state.now.apiData;
  const params = {
    isFromCart: true,
    amt: cart?.to_pay_amount,
    getTotalSavingValue: cart?.total_saving_order_texts?.new_total_save_amount,
    isOfferApplied: false,
  };
  addMoney(visit, params);
}

/** A guest has no wallet, and so no offers. */
export async function getPromoCodes({ store, state }: CartVisit): Promise<void> {
  const accessToken = selectAccessToken(store.getState());
  if (!accessToken) return;
  const { success, data } = await fetchPromoCodeDeals(accessToken);
  if (success && data) state.set({ walletRechargeCoupons: data });
}

/** The banner on the bill: the payment screen opens with the offer that brings what the banner promises. */
export function bannerPressed(visit: CartVisit): void {
  const { apiData, walletRechargeCoupons } = visit.state.now;
  reportEvent('Cart Screen Recharge Click');

  const savings = apiData?.total_saving_order_texts;
  const toPay = Math.max(0, apiData?.to_pay_amount ?? 0);
  const offer = getVal(walletRechargeCoupons ?? [], apiData?.recharge_order_info?.save_amount);
  const least = offer ? offer.min_recharge : 0;
  const params = {
    isFromCart: true,
    amt: apiData?.to_pay_amount,
    getTotalSavingValue: savings?.total_save_amount ?? savings?.new_total_save_amount,
    // More than the offer asks for is recharged as it is.
    rewardWalletToPay: least !== undefined && toPay > least ? null : toPay,
    isFromBanner: true,
    couponAmt: offer?.min_recharge,
    cartBannerClick: true,
  };
  addMoney(visit, params);
}

/** The smallest offer that pays back what is to be saved, else the largest. */
export function getVal(
  offers: readonly WalletOffer[],
  saveAmount: string | number = 0,
): WalletOffer | undefined {
  const wanted = Number.parseInt(String(saveAmount).replace('₹', ''), 10);
  const sorted = [...offers].sort((one, other) => (one.cashback_amount ?? 0) - (other.cashback_amount ?? 0));
  return sorted.find(({ cashback_amount = 0 }) => cashback_amount >= wanted) ?? sorted.at(-1);
}

function addMoney(visit: CartVisit, params: PaymentRouteParams): void {
  const wanted = JSON.stringify(orderRequest(visit));
  openPayment(visit.store, params, (status) => {
    if (!visit.isOver) rechargeEnded(visit, status, wanted);
  });
}

function rechargeEnded(visit: CartVisit, { success }: RechargeStatus, wanted: string) {
  const { store } = visit;
  store.dispatch(ActionCreators.clearWalletResponse());
  if (!visit.walletReplayDone) {
    reportEvent('Add money response', { screen: 'Cart', status: success ? 'success' : 'failure' });
  }
  // Who has come back before the answer may have changed the cart. That order, and any further one, needs a tap, and
  // the button has to tell the new amount first.
  if (visit.walletReplayDone || JSON.stringify(orderRequest(visit)) !== wanted) {
    return visit.callNewCartValidationApi();
  }
  if (!success) return;
  // So does one for whoever looks for more on another page by now.
  if (!visit.navigation.isFocused()) return visit.callNewCartValidationApi();
  visit.walletReplayDone = true;
  visit.confirmCheckoutNew();
}
