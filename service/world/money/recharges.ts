// Recharges of the cash wallet: started here, and paid on a page of vendors/pay.ts.
import { randomBytes } from 'node:crypto';
import type { PaymentPageOutcome } from '../../../src/core/records/payment.ts';
import { membershipChanges, startMembership } from '../members/membership.ts';
import { planOf } from '../members/plans.ts';
import { remembered } from '../memory.ts';
import type { Customer } from '../people/customers.ts';
import { payForRecharge } from '../people/referral.ts';
import { move } from './ledger.ts';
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
  /** How often the customer had bought or ended a membership when it began. */
  changesBefore: number;
  outcome?: PaymentPageOutcome;
}

const recharges = remembered(() => new Map<string, Recharge>());

export function startRecharge(wanted: Omit<Recharge, 'id' | 'changesBefore' | 'outcome'>): Recharge {
  const id = `KTX${randomBytes(12).toString('hex')}`;
  const recharge = { ...wanted, id, changesBefore: membershipChanges(wanted.customer) };
  recharges.now.set(recharge.id, recharge);
  return recharge;
}

export const rechargeOf = (id: string): Recharge | undefined => recharges.now.get(id);

/** The first word about a payment counts. What was paid is in the wallet at once, also when the app never asks again. */
export function endRecharge(recharge: Recharge, outcome: PaymentPageOutcome): void {
  if (recharge.outcome) return;
  recharge.outcome = outcome;
  if (outcome === 'paid') credit(recharge);
}

function credit({ id, customer, amount, method, offerCode, plan, changesBefore }: Recharge): void {
  move(customer, { wallet: 'cash', amount, remark: `Recharge by ${method}`, cause: `recharge:${id}` });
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
  // The bank may confirm it late. Whoever has bought or ended a plan meanwhile doesn't want another one.
  if (wanted && membershipChanges(customer) === changesBefore) startMembership(customer, wanted);
}
