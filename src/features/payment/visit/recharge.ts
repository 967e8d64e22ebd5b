// From the tap on a way to pay to the service's word on how it ended. One payment at a time, and one answer for each.
import { showError } from '@/components/overlays/showError';
import { branchEvent, LATER_MS, reportEvent } from '@/core/analytics/AnalyticsEvent';
import type { ApiResponse } from '@/core/api/types';
import { paymentStatusApiCall } from '@/core/api/wallet';
import { COMMON_ERROR } from '@/core/config/AppTexts';
import { goBack, navigate } from '@/core/navigation';
import type {
  InstalledUpiApp,
  PaymentInit,
  PaymentOption,
  RechargeInitRequest,
  RechargeStatus,
} from '@/core/records/payment';
import {
  ActionCreators,
  answerTo,
  selectAccessToken,
  selectCartId,
  selectCommonConstant,
  selectSlot,
} from '@/store';
import { handlePaymentGatway, transactionIdOf } from '../gateways';
import type { Next } from '../gateways/Gateway';
import { partnersFor } from '../gateways/partners';
import { answerOpener } from '../openPayment';
import { isBelowCart, isPayable } from './amount';
import type { PaymentVisit, Result } from './PaymentVisit';
import { forgetPayment, rememberPayment, unheardPayments } from './unheard';

/** The service can't be asked. */
const unknownEnd: Result = { title: 'Oops!', message: COMMON_ERROR };

export async function paymentAction(
  visit: PaymentVisit,
  option: PaymentOption,
  app?: InstalledUpiApp,
): Promise<void> {
  const { store, state, params } = visit;
  if (state.now.paymentOptionClicked) return;

  const { amount } = state.now;
  if (!isPayable(amount)) {
    const { minimumAmountText } = selectCommonConstant(store.getState());
    return showError(store, minimumAmountText || 'Minimum amount should be Rs: 1');
  }
  const accessToken = selectAccessToken(store.getState());
  const body = rechargeInitRequest(visit, option, app);
  if (params.isFromCart) {
    setTimeout(branchEvent, LATER_MS, 'INITIATE_PURCHASE', { payOption: String(option.payment_method) });
  }
  reportEvent('payment-option', { body });
  if (isBelowCart(params, amount)) return showError(store, 'Amount cannot be less than cart value');

  state.set({ paymentOptionClicked: true, tapped: app ?? option, result: null });
  const hasPaid = await hasPaidBefore(visit);
  if (hasPaid === undefined) return tell(visit, unknownEnd);
  if (hasPaid || visit.isOver) return;

  const request = ActionCreators.fetchPaymentInititateData({ accessToken, body });
  const answer = await answerTo(store, request);
  // What a partner signs payments with isn't kept.
  store.dispatch(ActionCreators.clearPaytmMoney());
  if (visit.isOver) return;
  if (!answer.success) {
    const message = answer.error?.message || 'Something went wrong.';
    return tell(visit, { title: 'Oops!', message });
  }

  reportEvent('payment-screen-view');
  const init = answer as PaymentInit;
  await remember(visit, transactionIdOf(init));
  const next = await handlePaymentGatway(init, { visit, partners: partnersFor(visit), option, app, amount });
  await follow(visit, next);
}

function rechargeInitRequest(
  { store, state, params }: Pick<PaymentVisit, 'store' | 'state' | 'params'>,
  option: PaymentOption,
  app?: InstalledUpiApp,
): RechargeInitRequest {
  const now = store.getState();
  const { isFromCart, membership_data, membership_plan_id } = params;
  return {
    amount: state.now.amount,
    upi_intent_method: app?.package ?? '',
    payment_method_id: option.payment_method_id,
    coupon_code: state.now.couponCode,
    cart_id: (isFromCart && selectCartId(now)) || 0,
    slot_id: (isFromCart && selectSlot(now)?.id) || 0,
    use_saved_card: option.use_saved_card ?? false,
    membership_id: membership_plan_id ?? -1,
    membership_amount: membership_data?.membership_plan_amount,
    membership_to_pay: membership_data?.amount,
  };
}

async function follow(visit: PaymentVisit, next: Next): Promise<void> {
  const { store, state } = visit;
  if (!next) return unlock(visit);
  if ('tell' in next) {
    // A partner's refusal is no proof: its page may have been closed after the money had left the bank.
    const hasPaid = await hasPaidBefore(visit);
    if (!hasPaid) tell(visit, hasPaid === undefined ? unknownEnd : next.tell);
    return;
  }

  await remember(visit, next.ask);
  const accessToken = selectAccessToken(store.getState());
  const request = ActionCreators.fetchPaymentStatusData({ transaction_id: next.ask, accessToken });
  const status = await answerTo(store, request);
  if (next.refreshesWallet) store.dispatch(ActionCreators.fetchWalletDetailRequest(accessToken));
  state.set({ paymentOptionClicked: Boolean(next.staysLocked), tapped: null });
  takeStatus(visit, status);
}

function takeStatus(visit: PaymentVisit, status: ApiResponse<RechargeStatus>): void {
  const { store, state, params, navigation } = visit;
  const isCovered = !visit.isOver && !navigation.isFocused();
  if (status.success === undefined || isCovered) {
    // Nobody has heard how it ended. The next tap asks again, before it starts another payment.
    state.set({ paymentOptionClicked: false, tapped: null });
    if (!isCovered) showError(store);
    return;
  }
  // One that isn't paid may be open still: the customer can be at the bank.
  if (status.success) {
    void forgetPayment(visit.transactionId);
    // Another question about it may still be on its way, and the opener hears of it once.
    visit.transactionId = undefined;
  }
  if (!visit.isOver) {
    reportEvent('Add money response', { screen: 'Wallet', status: status.success ? 'success' : 'failure' });
    if (status.success) leave(visit);
    else if (status.message) tell(visit, status);
    // The service has refused the question, and not the payment.
    else if (status.error) tell(visit, { title: 'Oops!', message: status.error.message || COMMON_ERROR });
  }
  answerOpener(params, status);
}

function leave(visit: PaymentVisit): void {
  const { store, state, params, navigation } = visit;
  visit.isOver = true;
  if (!params.isFromMembership) {
    goBack();
    return;
  }
  navigation.popToTop();
  if (Number(state.now.amount) === Number(params.membership_data?.amount)) return;
  navigate('CashWallet', { isFromMembership: true });
  store.dispatch(ActionCreators.shouldRefreshFeed());
}

async function remember(visit: PaymentVisit, transactionId: string): Promise<void> {
  visit.transactionId = transactionId;
  await rememberPayment(transactionId);
}

/** Whether money has arrived by an earlier payment, which nobody had told the customer. Nothing if nobody knows. */
export async function hasPaidBefore(visit: PaymentVisit): Promise<boolean | undefined> {
  const { store } = visit;
  const payments = await unheardPayments();
  const accessToken = selectAccessToken(store.getState());
  const answers = await Promise.all(
    payments.map((transaction_id) => paymentStatusApiCall({ accessToken, transaction_id })),
  );
  const paid = answers.findIndex(({ success }) => success);
  if (paid < 0) return answers.some(({ success }) => success === undefined) ? undefined : false;
  store.dispatch(ActionCreators.fetchWalletDetailRequest(accessToken));
  if (payments[paid] === visit.transactionId) {
    // Some openers read there how it ended.
    store.dispatch({ type: 'FETCH_PAYMENT_STATUS_SUCCESS', result: answers[paid] });
    takeStatus(visit, answers[paid]);
    return true;
  }
  await forgetPayment(payments[paid]);
  if (!visit.isOver) tell(visit, answers[paid]);
  return true;
}

/** The customer may pay otherwise. Meanwhile the bank may have confirmed what seemed to have come to nothing. */
export function unlock(visit: PaymentVisit): void {
  visit.state.set({ result: null, paymentOptionClicked: false, tapped: null });
  void hasPaidBefore(visit);
}

function tell({ state }: PaymentVisit, { title, message }: Result): void {
  state.set({ result: { title, message }, paymentOptionClicked: false, tapped: null });
}
