import { expect } from 'vitest';
import type { Service } from '../service/main.ts';
import type { Person } from '../service/world/people/people.ts';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

const PLACE_ORDER = /^Place Order/;

/** Signs in, puts packs of potatoes at ₹32 into the cart, and opens it. */
async function fillCart(app: Customer, { phone }: Person, packs: number): Promise<void> {
  await app.signIn(phone);
  await app.add('Potato', packs);
  await app.tap('View Cart');
  await app.see(PLACE_ORDER);
}

const orders = (service: Service) => service.received('order/place');

journey('a wallet that just covers the order pays it to the last rupee', async ({ app, service }) => {
  const sanjay = service.customer({ wallet: 166 });
  await fillCart(app, sanjay, 5);
  await app.see('Total: ₹160');
  await app.tap('Place Order  ·  ₹166');
  await app.page.waitForURL('**/rate-us');
  expect(service.moved(sanjay, 'cash')).toEqual([-166]);
  await app.back();
  await app.see('Menu');
  await app.seeNo('View Cart');
  await app.see('₹0');
});

journey('meal card and reward money pay before the cash wallet', async ({ app, service }) => {
  const asha = service.customer({ name: 'Asha Rao' });
  await fillCart(app, asha, 10);
  await app.see('Place Order  ·  ₹296');
  await app.seeNo('To pay');
  await app.tap('Place Order  ·  ₹296');
  await app.page.waitForURL('**/rate-us');
  expect([
    service.moved(asha, 'reward'),
    service.moved(asha, 'mealCard'),
    service.moved(asha, 'cash'),
  ]).toEqual([[-30], [-296], []]);
});

journey('the finger that opens the cart orders nothing as it leaves', async ({ app, service }) => {
  await fillCart(app, service.customer({ name: 'Asha Rao' }), 8);
  await app.tap(/^Banana/);
  await app.press('View Cart', 60);
  await app.see(PLACE_ORDER);
  // The button takes the next tap again.
  await app.find(PLACE_ORDER).first().tap({ trial: true });
  expect(orders(service)).toHaveLength(0);
});

journey('two taps on the button are one order', async ({ app, service }) => {
  const asha = service.customer({ name: 'Asha Rao' });
  await fillCart(app, asha, 5);
  const answer = service.next('order/place').hold();
  // In its first second the button takes no tap.
  await app.find(PLACE_ORDER).first().tap({ trial: true });
  const button = await app.find(PLACE_ORDER).first().boundingBox();
  for (let tap = 0; tap < 3; tap++) await app.page.touchscreen.tap(button!.x + 50, button!.y + 20);
  await answer.arrived;
  await app.page.touchscreen.tap(button!.x + 50, button!.y + 20);
  answer.release();
  await app.page.waitForURL('**/rate-us');
  expect(orders(service)).toHaveLength(1);
  expect(service.moved(asha, 'mealCard')).toEqual([-151]);
});

journey('a placed order is confirmed before the last details have come', async ({ app, service }) => {
  await fillCart(app, service.customer({ name: 'Asha Rao' }), 5);
  const details = service.next('consumer/preferences').hold();
  await app.tap(PLACE_ORDER);
  await app.see('Order confirmed');
  await app.see('Arriving on');
  details.release();
  await app.tap('Continue shopping');
  await app.see('Menu');
});

journey('an order whose answer is lost is neither paid nor placed twice', async ({ app, service }) => {
  const sanjay = service.customer({ wallet: 166 });
  await fillCart(app, sanjay, 3);
  service.next('order/place').loseAnswer();
  await app.tap(PLACE_ORDER);
  await app.see('Already ordered');
  await app.tap(/^Ok$/);
  await app.see('Menu');
  await app.seeNo('View Cart');
  expect(service.moved(sanjay, 'cash')).toEqual([-117]);
});

journey('without a connection nothing is ordered until the next tap', async ({ app, service }) => {
  const sanjay = service.customer({ wallet: 166 });
  await fillCart(app, sanjay, 3);
  await app.loseConnection();
  await app.tap(PLACE_ORDER);
  await app.see(/You are offline/);
  await app.regainConnection();
  await app.seeNo(/You are offline/);
  expect(orders(service)).toHaveLength(0);
  await app.tap(PLACE_ORDER);
  await app.page.waitForURL('**/rate-us');
  expect(service.moved(sanjay, 'cash')).toEqual([-117]);
});

journey('who is told of new prices orders at the new ones', async ({ app, service }) => {
  const sanjay = service.customer({ wallet: 166 });
  await fillCart(app, sanjay, 4);
  service.set({ priceRise: 2 });
  await app.tap('Place Order  ·  ₹149');
  await app.see('Prices have changed');
  expect(service.moved(sanjay, 'cash')).toEqual([]);
  await app.tap(/^Ok$/);
  await app.tap('Place Order  ·  ₹157');
  await app.page.waitForURL('**/rate-us');
  expect(service.moved(sanjay, 'cash')).toEqual([-157]);
});

journey(
  'a mouse closes the box about the delivery charge as it opened it, or anywhere',
  async ({ app, service }) => {
    await fillCart(app, service.customer({ wallet: 166 }), 2);
    const icon = app.find('How the delivery charge is worked out');
    // The bill comes to rest under the mouse.
    await icon.hover();
    await icon.click();
    await app.see('Below ₹149');
    await icon.click();
    await app.seeNo('Below ₹149');
    await icon.click();
    await app.see('Below ₹149');
    await app.find('My cart').first().click();
    await app.seeNo('Below ₹149');
  },
);

journey('the cart follows each tap, and closes with its last pack', async ({ app, service }) => {
  await fillCart(app, service.customer({ wallet: 166 }), 2);
  // A minus that has just come takes no tap.
  await app.page.waitForTimeout(300);
  await app.tap('One more Potato');
  await app.see('Total: ₹96');
  await app.tap('One less Potato');
  await app.see('Total: ₹64');
  await app.tap('One less Potato');
  await app.see('Total: ₹32');
  await app.tap('One less Potato');
  await app.see('Menu');
  await app.seeNo('View Cart');
});

journey('what comes a day later is brought up to the upper edge of the list', async ({ app, service }) => {
  await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
  await app.add('Potato');
  await app.scrollTo(app.find('Add Avocado'));
  await app.add('Avocado');
  await app.tap('View Cart');
  await app.tap('VIEW');
  // The list comes to rest.
  await app.page.waitForTimeout(1000);
  const depth = await app
    .find('Remove all')
    .first()
    .evaluate((element) => {
      let list = element;
      while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!;
      return element.getBoundingClientRect().top - list.getBoundingClientRect().top;
    });
  expect(depth).toBeGreaterThan(0);
  expect(depth).toBeLessThan(40);
});
