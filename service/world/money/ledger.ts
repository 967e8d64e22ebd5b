// Every rupee that a customer has goes through this ledger, once. A balance is the sum of its movements.
import { DAY, dateText } from '../days.ts';
import { rememberedFor } from '../memory.ts';
import type { Customer } from '../people/customers.ts';
import { openingMovements } from './ledgerOpening.ts';
import { rupees, sumOf } from './rupees.ts';

export type Wallet = 'cash' | 'mealCard' | 'reward';

export interface Movement {
  id: number;
  at: number;
  wallet: Wallet;
  /** Rupees; below 0 when they are taken out. */
  amount: number;
  /** What it happened for, told to the customer. */
  remark: string;
  /** The same cause moves money once, however often it is told. */
  cause: string;
  orderId?: number;
  /** A refund because an order weighed less; its lines can be asked for. */
  weightRefund?: boolean;
  /** Reward money ends then, 30 days after it came unless said otherwise. */
  expires?: number;
  /** The reward credits that reward money was taken from. */
  from?: { credit: number; amount: number }[];
}

export type Change = Omit<Movement, 'id' | 'at' | 'from'> & { at?: number };

const REWARD_DAYS = 30;

const ledgers = rememberedFor((customer: Customer) => {
  const ledger: Movement[] = [];
  for (const change of openingMovements(customer)) enter(ledger, change);
  return ledger;
});

function ledgerOf(customer: Customer): Movement[] {
  const ledger = ledgers(customer);
  expire(ledger);
  return ledger;
}

/** Moves money, and says whether it did: false when this cause has moved money before. */
export function move(customer: Customer, change: Change): boolean {
  const ledger = ledgerOf(customer);
  if (ledger.some(({ cause }) => cause === change.cause)) return false;
  enter(ledger, change);
  return true;
}

export const balance = (customer: Customer, wallet: Wallet): number => balanceIn(ledgerOf(customer), wallet);

const balanceIn = (ledger: Movement[], wallet: Wallet): number =>
  sumOf(ledger, (movement) => (movement.wallet === wallet ? movement.amount : 0));

/** Oldest first. */
export function movements(customer: Customer, wallet: Wallet): Movement[] {
  return ledgerOf(customer).filter((movement) => movement.wallet === wallet);
}

export interface Credit {
  movement: Movement;
  used: number;
  left: number;
  /** What was left when its day had come. */
  expired: number;
}

/** The last whole day on which reward money can be used. */
export const lastDayOf = ({ expires = 0 }: Movement): string => dateText(expires - DAY);

/** The reward money that was given, and what became of it; oldest first. */
export const rewardCredits = (customer: Customer): Credit[] => creditsIn(ledgerOf(customer));

function creditsIn(ledger: Movement[]): Credit[] {
  const taken = (credit: number, lapsed: boolean) =>
    sumOf(
      ledger
        .filter(({ cause }) => isLapse(cause) === lapsed)
        .flatMap(({ from = [] }) => from.filter((share) => share.credit === credit)),
      ({ amount }) => amount,
    );
  return ledger
    .filter(({ wallet, amount }) => wallet === 'reward' && amount > 0)
    .map((movement) => {
      const used = taken(movement.id, false);
      const expired = taken(movement.id, true);
      return { movement, used, expired, left: rupees(movement.amount - used - expired) };
    });
}

function enter(ledger: Movement[], change: Change): void {
  const movement: Movement = {
    at: Date.now(),
    ...change,
    id: ledger.length + 1,
    amount: rupees(change.amount),
  };
  if (rupees(balanceIn(ledger, movement.wallet) + movement.amount) < 0) {
    throw new Error(`${movement.remark}: ${-movement.amount} is more than the wallet holds.`);
  }
  if (movement.wallet === 'reward') {
    if (movement.amount > 0) movement.expires ??= movement.at + REWARD_DAYS * DAY;
    else movement.from = sharesOf(ledger, -movement.amount);
  }
  ledger.push(movement);
}

/** What ends first is spent first. */
function sharesOf(ledger: Movement[], wanted: number): Movement['from'] {
  const open = creditsIn(ledger)
    .filter(({ left }) => left > 0)
    .sort((one, other) => (one.movement.expires ?? Infinity) - (other.movement.expires ?? Infinity));
  let missing = wanted;
  return open.flatMap(({ movement, left }) => {
    const amount = Math.min(left, missing);
    missing = rupees(missing - amount);
    return amount > 0 ? { credit: movement.id, amount } : [];
  });
}

const LAPSE = 'expired:';
const isLapse = (cause: string) => cause.startsWith(LAPSE);

/** Takes out what is left of rewards whose day has come. */
function expire(ledger: Movement[]): void {
  for (const { movement, left } of creditsIn(ledger)) {
    const { id, expires = Infinity } = movement;
    if (left === 0 || expires > Date.now()) continue;
    ledger.push({
      id: ledger.length + 1,
      at: expires,
      wallet: 'reward',
      amount: -left,
      remark: 'Reward expired',
      cause: LAPSE + id,
      from: [{ credit: id, amount: left }],
    });
  }
}
