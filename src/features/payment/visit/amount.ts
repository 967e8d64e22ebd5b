// How much is added to the wallet: what the opener asks for, what the customer types, and what can't be paid.
import type { PaymentRouteParams } from '@/core/navigation';

const USUAL_AMOUNT = '999';

/** Rupees that the opener wants to have paid. Without a word on who asks, a number counts for nothing. */
function amountAsked(params: PaymentRouteParams): number {
  const { isFromCart, isFromSubscription, isFromWallet, isFromDeeplink, isFromReferral, isFromMembership } =
    params;
  const isAsked =
    isFromCart || isFromSubscription || isFromWallet || isFromDeeplink || isFromReferral || isFromMembership;
  const amount = Number(params.amt);
  return isAsked && amount > 0 && Number.isFinite(amount) ? amount : 0;
}

/** Recharges are whole rupees, so that what is to pay is always covered. */
export function startAmount(params: PaymentRouteParams): string {
  const asked = amountAsked(params);
  return asked > 0 ? String(Math.ceil(asked)) : USUAL_AMOUNT;
}

/** What the order costs, as the strip above the amount says it. */
export function toPayAmt(params: PaymentRouteParams): number {
  const { isFromBanner, rewardWalletToPay } = params;
  return isFromBanner && rewardWalletToPay != null ? rewardWalletToPay : amountAsked(params);
}

export const digitsOf = (typed: string): string => typed.replace(/\D/g, '');

export const isPayable = (amount: string | number): boolean =>
  /^\d+$/.test(String(amount)) && Number(amount) >= 1;

export function isBelowCart({ isFromCart, amt }: PaymentRouteParams, amount: string | number): boolean {
  return Boolean(isFromCart) && Number(amt) > Number(amount);
}
