/*
 * Tests the money ledger mostly from outside: requests shop, recharge and cancel, and the balances
 * they answer with are compared with sums the tests keep themselves. The ledger's own functions
 * are read directly to check opening balances and that movements add up. All tests share the world
 * in memory, so it is reset before each one. A recharge takes two steps, starting it and then
 * ending its payment, and asking for its status is a separate request.
 */
import { beforeEach, expect, test } from 'vitest';
import type { OrderSummary } from '../../../src/core/records/order.ts';
import type { RechargeStatus } from '../../../src/core/records/payment.ts';
import type { CashLedgerEntry, LedgerPage } from '../../../src/core/records/wallet.ts';
import { ask, tokenOf } from '../../testing/ask.ts';
import { type Basket, balances, check, endPayment, order, requestFor } from '../../testing/shopping.ts';
import { resetWorld } from '../memory.ts';
import { seeded } from '../orders/orderHistory.ts';
import { customerOfPhone } from '../people/customers.ts';
import { people } from '../people/people.ts';
import { scenario } from '../scenario.ts';
import { products } from '../shop/catalogue.ts';
import { balance, movements, type Wallet } from './ledger.ts';
import { rupees } from './rupees.ts';

// Ledgers live in memory between tests. The last two tests use the same customer and expect exact
// balances, so without the reset the second would start with the first one's money.
beforeEach(resetWorld);

/**
 * The first test lists its expected amounts in this order.
 */
const wallets: Wallet[] = ['cash', 'mealCard', 'reward'];

// The first balance asked for builds the customer's ledger from the opening movements. The phone
// number stands in both arrays so that a failure shows whose balance is wrong.
test('everybody begins with the money that people.ts promises, and a ledger that leads there', () => {
  for (const { phone, wallet = 0, mealCard = 0, rewards = 0 } of people) {
    const customer = customerOfPhone(phone)!;
    expect([phone, ...wallets.map((one) => balance(customer, one))]).toEqual([
      phone,
      wallet,
      mealCard,
      rewards,
    ]);
  }
});

/** Starts a recharge, and says on the payment page how it ends. */
async function recharge(token: string, amount: number, outcome: string, coupon_code = ''): Promise<string> {
  // The payment can be ended only after this request, which gives its id. No status is asked for
  // here; the last test depends on that.
  const body = { amount: String(amount), payment_method_id: 4, coupon_code, membership_id: -1 };
  const { data } = await ask<{ data: { id: string } }>('POST bhugtan/recharge/init/v1/', { token, body });
  endPayment(data.id, outcome);
  return data.id;
}

const statusOf = (token: string, transaction_id: string) =>
  ask<RechargeStatus>('GET bhugtan/recharge/status/v1/', { token, query: { transaction_id } });

test.each(['1', '2', '3'])('after an hour of shopping the books agree to the paisa (%s)', async (seed) => {
  const random = seeded(Number(seed));
  // A whole number from 0 to count - 1.
  const upTo = (count: number) => Math.floor(random() * count);
  const phone = '9000000001';
  const token = await tokenOf(phone);
  const customer = customerOfPhone(phone)!;
  // Kept by hand, from what the answers tell the customer.
  const own = { money: 1800, reward: 120 };
  // Reward money spent per order, needed again when that order is cancelled.
  const rewardOf = new Map<number | undefined, number>();
  const done = { orders: 0, refusals: 0, cancelled: 0, recharges: 0 };
  // Puts paise into the prices, so that sums which are not rounded would drift.
  scenario.now.priceRise = 0.35;

  for (let step = 0; step < 150; step++) {
    // 0 to 5 places an order, 6 and 7 recharge, 8 and 9 try to cancel.
    const deed = upTo(10);
    if (deed < 6) {
      const basket: Basket = {};
      // The limit is drawn again on every pass. The first pass always runs, so a basket is never
      // empty, and it gets six lines at most. A product drawn twice keeps its last quantity.
      for (let line = 0; line <= upTo(6); line++) basket[products[upTo(products.length)]!.id] = 1 + upTo(4);
      const coupon_code = ['', '', 'FRESH20', 'GREEN50', 'BACK30'][upTo(5)];
      const request = requestFor(basket, { coupon_code });
      for (const item of [...request.items, ...request.t2_items]) item.price += scenario.now.priceRise;
      // Checked before ordering, because the reward share of each item is read from this answer.
      const { data: seen } = await check(token, request);
      const { success, data } = await order(token, request);
      if (success) {
        done.orders++;
        own.money -= data!.total_payable_amount;
        // One request can place two orders, and each is cancelled by itself, so their rewards are
        // kept apart.
        for (const [part, placed] of [
          [seen!.t1_cart, data!.t1_order],
          [seen!.t2_cart, data!.t2_order],
        ] as const) {
          const reward = part.active_items.reduce((all, { reward_amount = 0 }) => all + reward_amount, 0);
          rewardOf.set(placed.order_id, reward);
          own.reward -= reward;
        }
        // The same request again must be refused; the comparison at the end of the step would show
        // if it had moved money.
        expect(await order(token, request)).toMatchObject({ error: { code: 5011 } });
      } else done.refusals++;
    } else if (deed < 8) {
      const amount = 100 + upTo(9) * 100;
      const outcome = ['paid', 'paid', 'failed', 'left', 'error'][upTo(5)]!;
      const id = await recharge(token, amount, outcome, 'ADD500');
      // Asked twice, so that a second credit would show in the balances.
      const asked = [await statusOf(token, id), await statusOf(token, id)];
      expect(asked.map(({ success }) => success)).toEqual([outcome === 'paid', outcome === 'paid']);
      if (outcome !== 'paid') continue;
      done.recharges++;
      own.money += amount;
      // ADD500 needs 500: a recharge of 400 adds its money but no reward, one of 500 adds 40 as
      // well.
      own.reward += amount >= 500 ? 40 : 0;
    } else {
      const page = await ask<{ orders: OrderSummary[] }>('GET myorders/consumer/consumer/orders/v2/', {
        token,
      });
      // May be an order from before the test. Only those still in the placed state may be
      // cancelled.
      const one = page.orders[upTo(page.orders.length)]!;
      const { success } = await ask(`PUT myorders/consumer/cancel/order/v3/${one.id}/`, { token, body: {} });
      expect(success).toBe(one.status_text === 'Order placed');
      if (!success) continue;
      done.cancelled++;
      own.money += one.total_amount;
      own.reward += rewardOf.get(one.id)!;
    }
    // Cash and meal card are compared as one sum, because `own.money` doesn't record which of them
    // paid.
    const { balance: cash, sodexo_balance, bonus_balance } = await balances(token);
    const [money, reward] = [rupees(own.money), rupees(own.reward)];
    expect([step, rupees(cash + sodexo_balance), bonus_balance]).toEqual([step, money, reward]);
  }

  // The hour had something of everything.
  expect(Math.min(...Object.values(done))).toBeGreaterThan(5);
  // Replays each wallet from its oldest movement: it may at no point fall below 0, and must end at
  // the balance.
  for (const wallet of wallets) {
    let sum = 0;
    for (const { amount } of movements(customer, wallet)) {
      sum = rupees(sum + amount);
      expect(sum).toBeGreaterThanOrEqual(0);
    }
    expect(sum).toBe(balance(customer, wallet));
  }
  const { data } = await ask<{ data: LedgerPage<CashLedgerEntry> }>('GET payment/ext/wallet/ledger/v1/', {
    token,
    query: { type: 'kelvo_wallet', page_no: '0' },
  });
  // The first entry of page 0 must carry the balance of now.
  expect(data.ledger_data[0]?.balance).toBe(balance(customer, 'cash'));
});

test('a recharge asked about ten times is credited once, and only for its owner', async () => {
  const token = await tokenOf('9000000011');
  const id = await recharge(token, 500, 'paid', 'add500');
  const stranger = await tokenOf('9000000012');
  expect(await statusOf(stranger, id)).toMatchObject({ success: false });
  // Ten requests at once. The customer starts with 50, so one credit makes 550 and a second would
  // make 1050. The code in small letters must count too.
  const answers = await Promise.all(Array.from({ length: 10 }, () => statusOf(token, id)));
  expect(answers.every(({ success }) => success)).toBe(true);
  expect(await balances(token)).toMatchObject({ balance: 550, bonus_balance: 40 });
  expect(await balances(stranger)).toMatchObject({ balance: 166 });
});

test('money that was paid arrives though the app never asked', async () => {
  const token = await tokenOf('9000000011');
  // No status request follows: reading the balances must be enough to bring the money in.
  await recharge(token, 100, 'paid');
  expect((await balances(token)).balance).toBe(150);
});
