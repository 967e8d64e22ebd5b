// Recharges of the cash wallet: started here, paid on a page of pay.ts, credited once the page says that they are.
import { randomBytes } from 'node:crypto';
import type { PaymentPageOutcome } from '../../../src/core/records/payment.ts';
import { planOf, startMembership } from '../members/membership.ts';
import { remembered } from '../memory.ts';
import type { Customer } from '../people/customers.ts';
import { payForRecharge } from '../people/referral.ts';
import { balance, move } from './ledger.ts';
import { offerOf } from './offers.ts';

/** What one recharge may bring at most. */
export const MOST = 100_000;

export interface Recharge {
  /** Nobody can guess it: whoever has it may say how the payment ended. */
  id: string;
  customer: Customer;
  amount: number;
  /** How the customer pays: "Card". */
  method: string;
  offerCode: string;
  /** The membership plan that the money is for. */
  plan?: number;
  outcome?: PaymentPageOutcome;
}

const recharges = remembered(() => new Map<string, Recharge>());

export function startRecharge(wanted: Omit<Recharge, 'id' | 'outcome'>): Recharge {
  const recharge = { ...wanted, id: `KTX${randomBytes(12).toString('hex')}` };
  recharges.now.set(recharge.id, recharge);
  return recharge;
}

export const rechargeOf = (id: string): Recharge | undefined => recharges.now.get(id);

/** The first word about a payment counts. */
export function endRecharge(recharge: Recharge, outcome: PaymentPageOutcome): void {
  recharge.outcome ??= outcome;
}

/** Puts the money of a paid recharge into the wallet, the first time that it is asked to. */
export function credit({ id, customer, amount, method, offerCode, plan, outcome }: Recharge): void {
  if (outcome !== 'paid') return;
  const change = { amount, remark: `Recharge by ${method}`, cause: `recharge:${id}` };
  if (!move(customer, { wallet: 'cash', ...change })) return;
  payForRecharge(customer);
  const offer = offerOf(offerCode);
  const fits = offer && amount >= offer.least;
  if (fits && offer.cashback > 0) {
    move(customer, {
      wallet: 'reward',
      amount: offer.cashback,
      remark: `Cashback for ${offer.code}`,
      cause: `cashback:${id}`,
    });
  }
  const wanted = planOf(plan ?? (fits ? offer.plan : undefined));
  if (wanted && balance(customer, 'cash') >= wanted.price) startMembership(customer, wanted);
}

/** Money that was paid reaches the wallet also when the app never came back to ask. */
export function creditAll(customer: Customer): void {
  for (const recharge of recharges.now.values()) if (recharge.customer === customer) credit(recharge);
}
