import { expect } from 'vitest';
import type { Service } from '../service/main.ts';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

const BOX = 'What are you looking for?';

async function search(app: Customer, service: Service, text: string): Promise<void> {
  await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
  await app.tap('Search');
  await app.type(BOX, text);
}

journey('found by three letters and a few filters, and put into the cart', async ({ app, service }) => {
  await search(app, service, 'fru');
  await app.see('Results for “fru”');
  await app.hear('Search');
  await app.tap('Lab tested');
  await app.seeNo('Add Elaichi Banana');
  await app.tap(/^Price$/);
  await app.tap('Above ₹60');
  await app.tap('Apply');
  await app.see(/^Above ₹60$/);
  await app.add('Pomegranate');
  await app.tap('View Cart');
  await app.page.waitForURL('**/cart');
  const sent = service
    .received('products/search')
    .map(({ body }) => body as { filters: { title: string }[] });
  expect(sent.map(({ filters }) => filters.map(({ title }) => title))).toEqual([
    [],
    ['Lab tested'],
    ['Lab tested', 'Above ₹60'],
  ]);
  // The search doesn't lie between the cart and Home.
  await app.back();
  await app.see('Shop by category');
});

journey('on a broken line nothing is lost that was on the screen', async ({ app, service }) => {
  service.next('products/search').refuse({ message: 'Please wait a moment.' });
  await search(app, service, 'fru');
  await app.see('Please wait a moment.');
  await app.tap('Try again');
  await app.see('Add Banana');
  service.next('products/search').refuse({ message: 'Not now.' });
  await app.tap('On offer');
  await app.see('Not now.');
  await app.see('Add Banana');

  await app.tap(/^Clear$/);
  await app.loseConnection();
  // The box still has the focus.
  await app.page.keyboard.type('onion');
  await app.see('Try again');
  await app.regainConnection();
  await app.see('Add Onion');
});

journey('what was found once is one tap away, until it is forgotten', async ({ app, service }) => {
  await search(app, service, 'onion');
  await app.add('Onion', 2);
  await app.tap(/^Clear$/);
  await app.see('Recent searches');
  await app.page.getByRole('button', { name: 'Onion', exact: true }).first().tap();
  await app.see('Results for “Onion”');
  expect(await app.read(BOX)).toBe('Onion');
  expect(service.received('recent/search')).toHaveLength(1);
  await app.tap(/^Clear$/);
  await app.tap('Clear recent searches');
  await app.seeNo('Recent searches');
});

journey('on a tall phone the suggestions go on by themselves', async ({ app, service }) => {
  await app.page.setViewportSize({ width: 412, height: 915 });
  await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
  await app.tap('Search');
  await app.see('In season');
});

journey('what the shop lacks can be suggested', async ({ app, service }) => {
  await search(app, service, 'durian');
  await app.tap('Suggest it to us');
  await app.see('Please tell us what you are looking for');
  await app.type('For example, raw jackfruit', 'Durian from Kerala');
  await app.tap('Suggest it to us');
  await app.see('Shop by category');
  expect(service.received('spa/consumer/searched').map(({ body }) => body)).toEqual([
    { message: 'Durian from Kerala' },
  ]);
});
