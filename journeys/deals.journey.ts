import { expect } from 'vitest';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

// On Home the flash deals come before the rows that sell the same products.

const popup = (app: Customer) => app.page.getByRole('dialog');

journey('who can have no more deals buys at the usual price', async ({ app, service }) => {
  service.set({ deals: 'exhausted' });
  await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
  await app.tap('Add Tomato');
  await app.see('You have used your deals for today');
  await popup(app).getByLabel('Add Tomato').tap();
  await popup(app).getByLabel('One more Tomato').tap();
  await app.tap('Close');
  await app.see('₹38.0');
  await expect.poll(() => service.events('Add to Cart')).toHaveLength(2);
  expect(service.events('Add to Cart')[0]?.data).toMatchObject({
    productId: 1010,
    productPrice: 22,
    addedFrom: 'Flash deal pop-up',
  });
});

journey('a deal keeps its packs, and what is beyond them costs the usual price', async ({ app, service }) => {
  await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
  await app.tap('Add Coriander');
  await app.tap('One more Coriander');
  await app.see('₹10.0');
  await app.tap('One more Coriander');
  await app.see('Only 2 at this price');
  await popup(app).getByLabel('Add Coriander').tap();
  await app.tap('Close');
  await app.see('2 items');
  await app.see('₹20.0');
});

journey('a deal that is sold out is offered at its usual price in the cart too', async ({ app, service }) => {
  await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
  await app.tap('Add Potato');
  await app.tap('View Cart');
  await app.see('Total: ₹29');
  await app.tap('Add Sweet Corn');
  await app.see('This deal is over');
  await popup(app).getByLabel('Add Sweet Corn').tap();
  await app.see('Total: ₹63');
  await app.tap('Close');
  await app.seeNo('This deal is over');
});

journey('a reward price is explained, also when the money for it is missing', async ({ app, service }) => {
  await app.signIn(service.customer({ name: 'Leela Menon' }).phone);
  const explain = () => app.tap('₹34 with the reward wallet');
  await explain();
  await app.see('You pay');
  await app.tap('Close');
  await app.tap('Add Onion');
  await app.tap('One more Onion');
  await app.see('Your reward money has run out');
  await app.tap('Close');
  await explain();
  await app.tap('Get it at ₹34 with the reward wallet');
  await app.page.waitForURL('**/cash-wallet');
  await app.back();
  await app.see('Menu');
  await app.seeNo('Recharge your wallet to earn reward money');
});
