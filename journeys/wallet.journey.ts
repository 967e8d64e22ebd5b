import { expect } from 'vitest';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

const ADD = /^Add Money$/;
const APPLY = /^APPLY$/;

async function payAndReturn(app: Customer, message: string): Promise<void> {
  await app.tap('Net banking');
  await app.answerPartner();
  await app.see('Recharge successful');
  await app.see(message);
  await app.tap('Continue');
}

async function applyCode(app: Customer, code: string): Promise<void> {
  await app.type('Code', code);
  await app.page.getByRole('dialog').getByRole('button', { name: 'APPLY' }).tap();
}

journey('each rupee that is added can be found again, with the cashback that was promised', async (scene) => {
  const { app, service } = scene;
  const pooja = service.customer({ wallet: 50 });
  await app.signIn(pooja.phone);
  await app.tap(/^Wallet/);
  await app.hear('My Wallet');

  // A card.
  await app.tap(APPLY, 1);
  await app.see('₹100 cashback in your reward wallet');
  await app.tap(ADD);
  await app.see('Add money to Kelvo cash wallet');
  await payAndReturn(app, '₹1000 has been added to your cash wallet.');

  // A code that is refused, then another one.
  await app.see('₹1050');
  await app.type('Amount', '300');
  await app.tap('Apply other offer codes');
  await applyCode(app, 'NOTHING');
  await app.see('This coupon code is not valid');
  await applyCode(app, 'MONSOON');
  await app.see('₹25 cashback in your reward wallet');
  await app.tap(ADD);
  await payAndReturn(app, '₹300 has been added to your cash wallet.');

  // None. The partner's page is left once, and once nobody hears how it ended.
  await app.type('Amount', '77');
  await app.tap(ADD);
  await app.tap('Net banking');
  await app.page.frameLocator('iframe').getByRole('button', { name: 'Leave' }).tap();
  await app.tap(/^OK$/);
  await app.tap('Net banking');
  const pay = app.page.frameLocator('iframe').getByRole('button', { name: /^Pay ₹/ });
  await pay.waitFor();
  service.next('recharge/status').answer('Bad gateway', 502);
  await pay.tap();
  await app.see('Ohh! Something went wrong.');
  await app.tap('Net banking');
  await app.see('Recharge successful');
  await app.tap('Continue');

  expect(service.moved(pooja, 'cash')).toEqual([1000, 300, 77]);
  expect(service.moved(pooja, 'reward')).toEqual([100, 25]);
  await app.tap(/^Transaction history/);
  await app.hear('Cash wallet');
  for (const sum of ['₹1427', '₹77', '₹1350', '₹300']) await app.see(sum);
  await app.back();
  await app.back();
  await app.see('Wallet, ₹1427');
  await app.see('Reward wallet, ₹125');
});

journey('an offer that was not accepted is let go, and says why', async ({ app, service }) => {
  await app.signIn(service.customer({ wallet: 50 }).phone);
  await app.open('/cash-wallet');
  service.next('wallet/coupon').refuse({ message: 'Only on weekdays.' });
  await app.tap(APPLY);
  await app.see(/Only on weekdays/);
  await app.seeNo(/^APPLIED$/);
  service.next('wallet/coupon').answer('Bad gateway', 502);
  await app.tap(APPLY);
  await app.see(/Something went wrong/);
  await app.seeNo(/^APPLIED$/);
  await app.tap(ADD);
  await app.see('Payment option');
  expect(await app.read('Amount')).toBe('500');
  await app.seeNo(/cashback in your reward wallet/);
});

journey('a long ledger comes page by page, and tells what lies behind a refund', async ({ app, service }) => {
  await app.signIn(service.customer({ orders: 24 }).phone);
  service.next('wallet/info').refuse({});
  await app.open('/cash-wallet');
  await app.tap('Try again');
  service.next('wallet/ledger').refuse({});
  await app.tap(/^Transaction history/);
  await app.tap('Try again');
  service.next('weight_refund').refuse({});
  const refund = app.find(/^Refund for lower weight/).first();
  await refund.tap();
  await app.tap('Try again');
  await app.see(/Weighed a little less/);
  const rows = app.find(/^Order \d/);
  await expect
    .poll(
      async () => {
        await rows.last().scrollIntoViewIfNeeded();
        return service.received('wallet/ledger').at(-1)?.query.page_no;
      },
      { timeout: 20_000 },
    )
    .toBe('2');

  await app.open('/reward-wallet-history');
  await app.hear('Reward bonus transactions');
  await app.see(/^Expired: /);
});

journey('reward money is followed to the order that used it', async ({ app, service }) => {
  await app.signIn(service.customer({ rewards: 120 }).phone);
  await app.tap(/^Reward wallet/);
  await app.hear('Reward Wallet');
  await app.see('expiring soon');
  await app.tap('How to use rewards');
  await app.see('Order as usual');
  await app.tap('Transaction history');
  await app.tap(/^What ₹50 was used for/);
  await app.see(/^Order \d+$/);
  await app.back();
  await app.tap(/RECHARGE NOW/);
  await app.see('My Wallet');
});
