import { expect } from 'vitest';
import { balance, movements } from '../service/world/money/ledger.ts';
import { customerOfPhone } from '../service/world/people/customers.ts';
import type { Person } from '../service/world/people/people.ts';
import { journey, type Scene } from './journey.ts';

const PAY = /^Pay ₹/;
const OTHER_UPI = 'Other UPI';
/** A link: the screen's own address leads Home, since nobody is paying for anything then. */
const PAYMENTS = '/?ScreenName=Payment';

/** Pooja, who has ₹50, on the payment screen. */
async function openPayments({ app, service }: Scene): Promise<Person> {
  const pooja = service.customer({ wallet: 50 });
  await app.signIn(pooja.phone);
  await app.open(PAYMENTS);
  return pooja;
}

const cash = ({ phone }: Person) => balance(customerOfPhone(phone)!, 'cash');

journey('money is added by every way to pay, once for each', async (scene) => {
  const { app, service } = scene;
  const pooja = await openPayments(scene);
  const ways = [
    'PhonePe',
    'GPay',
    'Paytm',
    OTHER_UPI,
    'Credit or debit card',
    'Net banking',
    'Mobile wallets',
  ];
  for (const [index, way] of [...ways, 'Meal card'].entries()) {
    if (index > 0) await app.open(PAYMENTS);
    await app.type('Amount', `${100 + index}`);
    await app.tap(way);
    await app.answerPartner();
    await app.atHome();
  }
  expect(cash(pooja)).toBe(50 + 8 * 100 + 28);
  expect(service.received('recharge/init')).toHaveLength(8);
  expect(service.received('recharge/status')).toHaveLength(8);
});

journey('whoever fails, leaves or is cut off is told, and pays at the next try', async (scene) => {
  const { app } = scene;
  const pooja = await openPayments(scene);
  for (const [way, button, message] of [
    ['Credit or debit card', 'Fail', 'Your bank declined this payment.'],
    ['Net banking', 'Leave', 'Transaction Cancelled, Please Try Again'],
    ['Mobile wallets', 'Break off', 'Something went wrong.'],
    ['Meal card', 'Leave', 'Payment cancelled.'],
  ]) {
    await app.tap(way!);
    await app.answerPartner(button!);
    await app.see(new RegExp(`^${message}`));
    await app.tap(/^OK$/);
    expect(cash(pooja)).toBe(50);
  }
  // The partners' pages leave nothing behind that Back would have to pass.
  await app.back();
  await app.atHome();
  await app.open(PAYMENTS);
  await app.tap('Net banking');
  await app.answerPartner();
  await app.atHome();
  expect(cash(pooja)).toBe(50 + 999);
});

journey('a page that never answers can be left', async (scene) => {
  const { app, service } = scene;
  await openPayments(scene);
  const page = service.next('GET /pay/').hold();
  await app.tap('Credit or debit card');
  await page.arrived;
  await app.page.getByRole('button', { name: 'Back', exact: true }).last().tap();
  await app.tap(/^No$/);
  await app.page.getByRole('button', { name: 'Back', exact: true }).last().tap();
  await app.tap(/^Yes$/);
  await app.see('Not paid yet');
});

journey('hasty taps start one recharge', async (scene) => {
  const { app, service } = scene;
  await openPayments(scene);
  const answer = service.next('recharge/init').hold();
  await app.find('Mobile wallets').first().scrollIntoViewIfNeeded();
  const row = await app.find('Net banking').first().boundingBox();
  const other = await app.find('Mobile wallets').first().boundingBox();
  for (const { x, y } of [row!, row!, other!]) await app.page.touchscreen.tap(x + 60, y + 20);
  await answer.arrived;
  await app.page.touchscreen.tap(row!.x + 60, row!.y + 20);
  answer.release();
  await app.answerPartner();
  await app.atHome();
  expect(service.received('recharge/init')).toHaveLength(1);
});

journey('money that moved without a word is found at the next tap, not paid again', async (scene) => {
  const { app, service } = scene;
  const pooja = await openPayments(scene);
  service.next('recharge/status').answer('Bad gateway', 502);
  await app.tap('Net banking');
  await app.answerPartner();
  await app.see('Ohh! Something went wrong.');
  await app.tap('Net banking');
  await app.atHome();
  expect(cash(pooja)).toBe(50 + 999);
  expect(service.received('recharge/init')).toHaveLength(1);
});

journey('money that moved before a reload is found', async (scene) => {
  const { app, service } = scene;
  const pooja = await openPayments(scene);
  const status = service.next('recharge/status').hold();
  await app.tap('Net banking');
  await app.answerPartner();
  await status.arrived;
  await app.open(PAYMENTS);
  await app.see('₹999 has been added to your cash wallet.');
  expect(cash(pooja)).toBe(50 + 999);
});

journey('ways to pay that could not be had are asked for again', async (scene) => {
  scene.service.next('payment/options').refuse({ message: 'Payments are closed for a minute.' });
  await openPayments(scene);
  await scene.app.see('Payments are closed for a minute.');
  await scene.app.tap('Try again');
  await scene.app.see('Net banking');
});

/** Pooja orders for ₹166, and is led to the payment screen. */
async function orderTooMuch({ app, service }: Scene): Promise<Person> {
  const pooja = service.customer({ wallet: 50 });
  await app.signIn(pooja.phone);
  await app.add('Potato', 5);
  await app.tap('View Cart');
  await app.tap(/^Place Order/);
  return pooja;
}

journey('a short wallet is topped up once, and the order follows by itself', async (scene) => {
  const { app, service } = scene;
  const pooja = await orderTooMuch(scene);
  await app.see('To Pay:');
  await app.type('Amount', '100');
  await app.tap('Net banking');
  await app.see('Amount cannot be less than cart value');
  await app.type('Amount', '500');
  await app.tap('Net banking');
  await app.answerPartner();
  await app.page.waitForURL('**/rate-us');
  expect(service.received('recharge/init')).toHaveLength(1);
  expect(movements(customerOfPhone(pooja.phone)!, 'cash').slice(-2)).toMatchObject([
    { amount: 500 },
    { amount: -166 },
  ]);
  expect(cash(pooja)).toBe(50 + 500 - 166);
});

journey('whoever reloads the page while paying orders with what has been paid', async (scene) => {
  const { app, service } = scene;
  const pooja = await orderTooMuch(scene);
  const status = service.next('recharge/status').hold();
  await app.tap('Net banking');
  await app.answerPartner();
  await status.arrived;
  await app.page.reload();
  await app.atHome();
  await app.tap('View Cart');
  await app.tap(/^Place Order/);
  await app.page.waitForURL('**/rate-us');
  expect(service.moved(pooja, 'cash')).toEqual([116, -166]);
});

journey('a Cart that has to close leaves the payment above it alone', async (scene) => {
  const { app, service } = scene;
  const pooja = await orderTooMuch(scene);
  await app.tap('Net banking');
  await app.page.frameLocator('iframe').getByRole('button', { name: PAY }).waitFor();
  service.next('cart/validation').refuse({ code: 5016, message: 'We are taking a break.' });
  await app.loseConnection();
  await app.see(/You are offline/);
  await app.regainConnection();
  await app.see('We are taking a break.');
  await app.answerPartner();
  await app.atHome();
  expect(cash(pooja)).toBe(50 + 116);
});

journey(
  'a placed order shows its gifts, its delivery and a film, and leads home',
  async ({ app, service }) => {
    service.set({ orderFilm: true });
    await app.signIn(service.customer({ referralItems: true }).phone);
    await app.add('Onion', 4);
    await app.tap('View Cart');
    await app.tap('Close');
    await app.tap(/^Place Order/);
    await app.see('Enjoy your gifts!');
    await app.see('Banana and Coriander');
    await app.back();
    await app.tap('Close');
    await app.seeNo('Enjoy your gifts!');
    const orderId = service.received('reward/scheme/eligibility')[0]?.query.order_id;
    await app.see(`Order ID: ${orderId}`);
    await app.see('Harvest time');
    await app.tap('Play the film');
    await app.page.frameLocator('iframe').locator('video').waitFor();
    await app.tap('Close');
    await app.tap('Continue shopping');
    await app.atHome();
    await app.seeNo('View Cart');
    expect(service.events('Reward Wallet Video Play')).toHaveLength(1);
  },
);
