// The wallets: balances, ledgers, recharges, and what was saved.
import { exchange } from '@/platform/httpClient';
import { getBaseURL } from '../config/AppUrls';
import type {
  OfferBenefitInfo,
  PaymentInit,
  PaymentOptionsAnswer,
  RechargeInitRequest,
  RechargeStatus,
  WalletCouponAnswer,
  WalletOffer,
} from '../records/payment';
import type {
  CashLedgerEntry,
  CashWalletInfo,
  LedgerKind,
  LedgerPage,
  RewardDebitLine,
  RewardLedgerEntry,
  RewardPageInfo,
  RewardWalletInfo,
  SavingList,
  SavingMonthRow,
  SavingOrderRow,
  SavingScreen,
  WeightRefundLine,
} from '../records/wallet';
import { ApiEndpoints } from './ApiEndpoints';
import { ask, get, post } from './call';
import { getHeaders } from './headers';
import type { ApiResponse, Caller, Id, Token } from './types';

export const getCashWalletInfo = (token: Token) =>
  get<{ data: CashWalletInfo }>(ApiEndpoints.cashWalletInfo, token);

export const getRewardWalletInfo = (token: Token) =>
  get<{ data: RewardWalletInfo }>(ApiEndpoints.rewardWalletInfo, token);

export const getRewardPageInfo = (token: Token) =>
  get<RewardPageInfo>(ApiEndpoints.rewardWalletPageInfo, token);

export const howToApplyRerward = (token: Token) =>
  get<{ data: OfferBenefitInfo }>(ApiEndpoints.rewardTnC, token);

/** Pages count from 0, in both ledgers. */
export const getTransactionDetails = (token: Token, { type, page }: { type: LedgerKind; page: number }) =>
  get<{ data: LedgerPage<CashLedgerEntry> }>(ApiEndpoints.transactionDetails, token, { type, page_no: page });

export const getRewardTransaction = (token: Token, { page }: { page: number }) =>
  get<{ data: LedgerPage<RewardLedgerEntry> }>(ApiEndpoints.rewardTransactionDetails, token, {
    page_no: page,
  });

export const getRewardRefundDesc = (token: Token, { id }: { id: Id }) =>
  get<{ data: RewardDebitLine[] }>(ApiEndpoints.rewardRefundDescEP, token, { id });

/** `id` is the order's. */
export const getWeightRefundDesc = (token: Token, { id }: { id: Id }) =>
  get<{ data: WeightRefundLine[] }>(ApiEndpoints.weightRefundDescEP, token, { order_id: id });

// Recharges

export const fetchPromoCodeDeals = (token: Token) =>
  get<{ data: WalletOffer[] }>(ApiEndpoints.promoCodeListingApi, token);

interface WalletCouponRequest extends Caller {
  amount: Id;
  coupon_code: string;
}

export const fetchWalletCouponV3 = ({ accessToken, amount, coupon_code }: WalletCouponRequest) =>
  ask<WalletCouponAnswer>(ApiEndpoints.fetchWalletCouponV3EndPoint, accessToken, { amount, coupon_code });

/** The older form: the one operation that fails when the network or the answer does. */
export async function fetchWalletCoupon({ accessToken, amount, coupon_code }: WalletCouponRequest) {
  const body = JSON.stringify({ amount, coupon_code });
  const url = getBaseURL() + ApiEndpoints.fetchWalletCouponEndPoint;
  const { text } = await exchange(url, { method: 'POST', headers: getHeaders(accessToken), body }, 30000);
  return JSON.parse(text) as ApiResponse<WalletCouponAnswer>;
}

export const paymentOptionApiCall = (token: Token) =>
  get<PaymentOptionsAnswer>(ApiEndpoints.paymentOptionApi, token);

export const paymentInititateApiCall = ({ accessToken, body }: Caller & { body: RechargeInitRequest }) =>
  post<PaymentInit>(ApiEndpoints.paymentInitiateApi, accessToken, body);

export const paymentStatusApiCall = ({ accessToken, transaction_id }: Caller & { transaction_id: Id }) =>
  get<RechargeStatus>(ApiEndpoints.paymentStatusApi, accessToken, { transaction_id });

// Savings

export const getSavingApi = ({ accessToken }: Caller) =>
  get<SavingScreen>(ApiEndpoints.savingEP, accessToken);

export const getSavingMonthApi = ({ accessToken, screenType }: Caller & { screenType: number }) =>
  get<SavingList<SavingOrderRow | SavingMonthRow>>(ApiEndpoints.savingDataEP, accessToken, {
    screen_type: screenType,
  });

export const getSavingYearApi = ({ accessToken, month }: Caller & { month: Id }) =>
  get<SavingList<SavingOrderRow>>(ApiEndpoints.savingDataEP, accessToken, { month });
