import { expect } from 'vitest';
import { journey } from './journey.ts';

journey('a coupon lowers what is paid, and a refused one leaves it', async ({ app, service }) => {
  const imran = service.customer({ name: 'Imran Khan' });
  await app.signIn(imran.phone);
  await app.add('Potato', 7);
  await app.tap('View Cart');
  await app.see('Place Order  ·  ₹230');
  await app.tap(/FRESH20 APPLY/);
  await app.see('You save ₹20 with FRESH20');
  await app.see('Place Order  ·  ₹210');
  await app.tap(/GREEN50 APPLY/);
  await app.see('Add items worth ₹175 more to use GREEN50.');
  await app.see('You save ₹20 with FRESH20');

  await app.tap('Have another code?');
  await app.see('Enter here');
  expect(await app.page.locator('#frame').evaluate((frame) => frame.scrollTop)).toBe(0);
  await app.page.keyboard.press('Escape');
  await app.seeNo('Enter here');
  // A mouse may miss what is drawn small.
  await app
    .find('Have another code?')
    .first()
    .click({ position: { x: 20, y: -8 } });
  await app.type(/^Code$/, '<b>FREE');
  await app.tap(/^Apply$/);
  await app.see('This coupon code is not valid.');
  await app.tap('Close');
  await app.see('You save ₹20 with FRESH20');
  await app.tap('Place Order  ·  ₹210');
  await app.page.waitForURL('**/rate-us');
  expect(service.moved(imran, 'cash')).toEqual([-210]);
});

journey('the offer that the cart promises brings its cashback, once', async ({ app, service }) => {
  const leela = service.customer({ rewards: 8 });
  await app.signIn(leela.phone);
  await app.add('Potato', 3);
  await app.see('Your reward money has run out');
  await app.tap('Close');
  for (let pack = 3; pack < 5; pack++) await app.tap('One more Potato');
  await app.tap('View Cart');
  await app.see('Place Order  ·  ₹158');
  await app.tap('Recharge now to get it instantly');
  await app.see('₹40 cashback in your reward wallet');
  expect(await app.read('Amount')).toBe('500');

  // The first word on the payment is lost, so the service is asked again.
  service.next('recharge/status').loseAnswer();
  await app.tap('Net banking');
  await app.answerPartner('Pay ₹500');
  await app.page.waitForURL('**/rate-us');
  expect(service.received('recharge/status')).toHaveLength(2);
  expect([service.moved(leela, 'cash'), service.moved(leela, 'reward')]).toEqual([
    [500, -151],
    [40, -15],
  ]);
  // The cashback has made the products cheaper than what delivers them free, and costs nothing else.
  await app.open('/orders');
  await app.see(/^₹151 /);
});
