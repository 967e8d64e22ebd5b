// What each payment partner's file gives, and what they all say in the same words.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import type { EventData } from '@/core/analytics/services';
import { COMMON_ERROR } from '@/core/config/AppTexts';
import type { InstalledUpiApp, PaymentOption } from '@/core/records/payment';
import type { PaymentPartners } from '@/platform/pay';
import { selectCommonConstant } from '@/store';
import type { PaymentVisit, Result } from '../visit/PaymentVisit';

/** `Data`: what the service says about a payment that it has started. */
export interface Gateway<Data> {
  /** By which the service knows the payment; empty when only its end tells. */
  idOf(data: Data): string;
  /** Hands the customer to the partner. */
  pay(data: Data, attempt: Attempt): Promise<Next>;
}

export interface Attempt {
  visit: PaymentVisit;
  partners: PaymentPartners;
  option: PaymentOption;
  app?: InstalledUpiApp;
  amount: string | number;
}

/** Ask the service how the payment has ended; tell the customer this, if it hasn't; or say nothing. */
export type Next =
  { ask: string; refreshesWallet?: boolean; staysLocked?: boolean } | { tell: Result } | null;

export const tell = (title: string, message: string): Next => ({ tell: { title, message } });
export const cancelled = tell('Transaction Cancelled', 'Transaction Cancelled, Please Try Again');

export function oopsOf({ store }: PaymentVisit): Next {
  return tell('Oops!', selectCommonConstant(store.getState()).oopsErrorText || COMMON_ERROR);
}

export function report(name: string, data?: EventData): void {
  reportEvent(name, { screen: 'Wallet', ...data });
}
