// Balances and ledgers of the wallets.
import type {
  CashLedgerEntry,
  CashWalletInfo,
  LedgerPage,
  RewardDebitLine,
  RewardLedgerEntry,
  RewardWalletInfo,
  WalletDetail,
} from '../../src/core/records/wallet.ts';
import { WEIGHT_REFUND } from '../../src/core/records/wallet.ts';
import { type Handlers, signedIn } from '../api.ts';
import { picturesFor } from '../contentAddress.ts';
import { pageOf } from '../paging.ts';
import { dateText, timeText } from '../world/days.ts';
import { balance, lastDayOf, movements, rewardCredits, type Wallet } from '../world/money/ledger.ts';
import { rupees } from '../world/money/rupees.ts';
import { ordersOf } from '../world/orders/orders.ts';
import type { Customer } from '../world/people/customers.ts';

/**
 * Entries on one page of a ledger, for cash, meal card and reward alike.
 */
const PAGE = 15;

/** The pages of ledgers are counted from 0. */
function ledgerPage<Entry>(entries: Entry[], page: unknown): LedgerPage<Entry> {
  // pageOf counts from 1, hence the step: page_no '0' asks it for page 1 and brings the first 15
  // entries, '2' asks for page 3. Number comes first because a query value is text, and '2' + 1
  // would be '21'.
  const { items, more } = pageOf(entries, Number(page) + 1, PAGE);
  return { ledger_data: items, is_next: more };
}

/** Newest first, each with the balance that it left. */
function ledgerOf(customer: Customer, wallet: Wallet): CashLedgerEntry[] {
  // Running balance over all movements of the wallet. It relies on movements being in order of
  // time from the oldest, so the list is turned round only after the sums are made.
  let left = 0;
  return movements(customer, wallet)
    .map(({ at, amount, remark, orderId, weightRefund }) => {
      // Rounded at every step, so that fractions of a paisa can't pile up over a long ledger.
      left = rupees(left + amount);
      // The sign of amount decides the column: after +500 and then -120 the second row has debit
      // 120, credit 0 and balance 380, and the final reverse puts it on top.
      return {
        date: dateText(at),
        time: timeText(at),
        debit: Math.max(0, -amount),
        credit: Math.max(0, amount),
        balance: left,
        remark,
        added_by: weightRefund ? WEIGHT_REFUND : 0,
        order_id: orderId ?? 0,
        showIcon: remark.startsWith('Recharge'),
      };
    })
    .reverse();
}

export const handlers: Handlers = {
  'GET payment/ext/consumer/balance/v1/': (call) => {
    const customer = signedIn(call);
    // The app has its own field for each wallet; the names on the right are those that the ledger
    // knows.
    const data: WalletDetail = {
      balance: balance(customer, 'cash'),
      bonus_balance: balance(customer, 'reward'),
      sodexo_balance: balance(customer, 'mealCard'),
    };
    return { data };
  },

  'GET payment/ext/wallet/info/v1/': (call) => {
    const customer = signedIn(call);
    const cash = balance(customer, 'cash');
    const mealCard = balance(customer, 'mealCard');
    // Goes by movements and not by the balance, so a meal card that has been spent down to 0 keeps
    // its row, while a customer who never had one sees the cash wallet alone.
    const hasMealCard = movements(customer, 'mealCard').length > 0;
    // The total adds both wallets, and reward money is left out of it. The ledger_param of a row
    // is what the ledger call further down gets back as type, so the two have to agree.
    const data: CashWalletInfo = {
      balance: rupees(cash + mealCard),
      balance_info: [
        {
          name: 'Cash wallet',
          value: cash,
          start_color: '#1D7A43',
          end_color: '#0B4D28',
          ledger_param: 'kelvo_wallet',
          ledger_title: 'Cash wallet',
        },
        ...(hasMealCard
          ? [
              {
                name: 'Meal card',
                value: mealCard,
                start_color: '#3C5BC6',
                end_color: '#22357C',
                ledger_param: 'sodexo_wallet' as const,
                ledger_title: 'Meal card',
              },
            ]
          : []),
      ],
    };
    return { data };
  },

  'GET payment/ext/wallet/ledger/v1/': (call) => {
    // Only 'sodexo_wallet' leads to the meal card. Any other type, 'kelvo_wallet' or none at all,
    // falls back to cash.
    const wallet = call.query.type === 'sodexo_wallet' ? 'mealCard' : 'cash';
    return { data: ledgerPage(ledgerOf(signedIn(call), wallet), call.query.page_no) };
  },

  'GET payment/ext/reward/wallet/info/v1/': (call) => {
    const customer = signedIn(call);
    const credits = rewardCredits(customer);
    // Picks the credit that runs out soonest among those with something left and a last day. With
    // one ending in 25 days and another in 10, the second is taken. The filter makes a new array,
    // so the sort does not disturb credits, which is read again below.
    const [next] = credits
      .filter(({ left, movement }) => left > 0 && movement.expires)
      .sort((one, other) => (one.movement.expires ?? 0) - (other.movement.expires ?? 0));
    // reward_transaction_exist asks whether there was ever a credit, even if it is used up or
    // expired. Without a credit that is about to end, reward_expiry_info is missing from the
    // answer altogether.
    const data: RewardWalletInfo = {
      balance_info: {
        name: 'Reward wallet',
        value: balance(customer, 'reward'),
        reward_transaction_exist: credits.length > 0,
        start_color: '#FFE600',
        end_color: '#FFB800',
        marketing_banner: 'reward_banner.webp',
        thumbnail: 'reward_film.webp',
        video_link: 'rewards',
      },
      ...(next && {
        reward_expiry_info: {
          big_string: `₹${next.left}`,
          small_string: 'expiring soon',
          string_2: `Use it by ${lastDayOf(next.movement)}`,
        },
      }),
    };
    return { data };
  },

  'GET payment/ext/reward/wallet/ledger/v1/': (call) => {
    const entries = rewardCredits(signedIn(call)).map(
      ({ movement, used, left, expired }): RewardLedgerEntry => {
        const { id, amount, at, remark } = movement;
        // The unused part is either what expired or what is still left: a credit of 50 with 20
        // used shows 30 both before and after its last day, and expired_flag tells the two apart.
        return {
          id,
          reward: amount,
          entry_time: dateText(at),
          used,
          unused: expired || left,
          expired_flag: expired > 0,
          expiry_slot: lastDayOf(movement),
          remark,
        };
      },
    );
    // The list is turned before it is cut into pages, so page 0 begins with the last credit.
    // reverse works in place, but on the array that map has just made.
    return { data: ledgerPage(entries.reverse(), call.query.page_no) };
  },

  'GET payment/ext/reward/wallet/debit/ledger/v1/': (call) => {
    const customer = signedIn(call);
    // The id is the one that the reward ledger gave for a credit. A missing one becomes NaN, which
    // equals nothing, and the list stays empty.
    const credit = Number(call.query.id);
    // Follows one credit through everything that drew on it. A movement may take from several
    // credits, so the share's amount is told and not the whole: an order that took 30 from this
    // credit and 20 from another shows ₹30. Movements without shares, or without an order, add
    // nothing.
    const data = movements(customer, 'reward').flatMap(({ from = [], orderId, remark }): RewardDebitLine[] =>
      from
        .filter((share) => share.credit === credit && orderId)
        .map(({ amount }) => ({ amount_string: `₹${amount}`, order_string: remark })),
    );
    return { data };
  },

  'GET payment/ext/reward/wallet/tnc/v1/': (call) => {
    // True from the first order on. It governs both the line about expiry and the example picture,
    // so a customer without orders gets two bullet points and no image_link.
    const many = ordersOf(signedIn(call)).length > 0;
    return {
      data: {
        bold_title: 'Reward money',
        light_title: 'and how to use it',
        bullet_points: [
          { line: 'Products with a yellow price can be paid partly with reward money.', is_bold: false },
          { line: 'It is used automatically when you order.', is_bold: true },
          ...(many ? [{ line: 'It expires 30 days after you get it.', is_bold: false }] : []),
        ],
        ...(many && { image_link: picturesFor(call)('reward_example.webp') }),
      },
    };
  },
};
