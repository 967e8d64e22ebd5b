import { expect } from 'vitest';
import type { Service } from '../service/main.ts';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

const PLACE_ORDER = /^Place Order/;
const bodies = (service: Service, path: string) => service.received(path).map(({ body }) => body);

async function orderPotatoes(app: Customer): Promise<void> {
  await app.add('Potato', 5);
  await app.tap('View Cart');
  await app.tap(PLACE_ORDER);
}

/** From the menu to the map, and with another society back to the form. */
async function moveTo(app: Customer, society: string): Promise<void> {
  await app.tap('Menu');
  await app.tap('Delivery address');
  await app.hear('Delivery Location');
  await app.tap(/^Change$/);
  await app.chooseLocation(society);
  await app.see('Confirm changes');
  await app.hear('Update Address');
}

journey('an order goes on by itself once the flat is told, and only then', async ({ app, service }) => {
  await app.signIn(service.customer({ address: 'incomplete' }).phone);
  await orderPotatoes(app);
  await app.tap('Complete your address', 1);
  await app.tap('Confirm');
  await app.see('Add delivery address');
  // Once closed, it comes back with the next order, and over the map.
  await app.tap('Close');
  await app.seeNo('Add delivery address');
  await app.tap(PLACE_ORDER);
  await app.tap('Complete your address', 1);
  await app.tap('Confirm');
  await app.tap('Tower / Block');
  await app.type('Search for your tower', 'e');
  await app.tap('Block E');
  await app.tap('Add delivery address');
  await app.see('Please enter Flat / House number*');
  await app.see('Please choose a time');
  await app.type('Flat / House number', '904');
  await app.tap(/^7/);

  service.next('update/address').refuse({ message: 'Not now.' });
  await app.tap('Add delivery address');
  await app.see('Not now.');
  expect(service.received('order/place')).toHaveLength(2);
  await app.tap('Add delivery address');
  await app.see('Order confirmed');
  await app.see('Block E , 904');
  expect(service.received('order/place')).toHaveLength(3);
  expect(bodies(service, 'update/address').at(-1)).toMatchObject({
    societyName: 'Amaltas Residency',
    flat_no: '904',
    block: 'Block E',
    tower: 'Block E',
    slot_selection: 2,
  });
});

journey('a refused address is chosen anew, and the order goes there', async ({ app, service }) => {
  await app.signIn(service.customer({ address: 'refusedAtOrder' }).phone);
  await orderPotatoes(app);
  await app.tap('PROCEED');
  await app.tap(/^Change$/);
  await app.tap('Confirm');
  await app.tap('Confirm changes');
  await app.tap('View Cart');
  await app.tap(PLACE_ORDER);
  await app.see('Order confirmed');
});

journey('an order for the old door is delivered a day later at the new one', async ({ app, service }) => {
  await app.signIn(service.customer().phone);
  await orderPotatoes(app);
  await app.tap('Continue shopping');
  await moveTo(app, 'Kadamba Court');
  await app.tap('Tower / Block');
  await app.tap('Tower 2');
  await app.type('Flat / House number', '21');
  const check = service.next('probable/agent').hold();
  await app.tap('Confirm changes');
  await check.arrived;
  await app.page.keyboard.press('Enter');
  check.release();
  await app.see('Your new delivery partner is away tomorrow');
  // It has to be answered.
  await app.page.keyboard.press('Escape');
  await app.tap('Deliver later');
  await app.see('Shop by category');
  expect([service.received('move/order').length, service.received('save/address').length]).toEqual([1, 1]);

  await moveTo(app, 'Gulmohar Enclave');
  await app.type('Tower / Block', 'House 3');
  await app.type('Flat / House number', '1');
  await app.tap('Confirm changes');
  await app.see('Shop by category');
  expect(service.received('move/order')).toHaveLength(1);
});

journey('whoever is asked on Home for the society lives in it then', async ({ app, service }) => {
  await app.signIn(service.customer({ correctionDue: true }).phone);
  await app.tap(/^Yes$/);
  await app.tap('Neem Grove');
  await app.tap('Submit');
  await app.tap('Confirm');
  await app.tap('Tower / Block');
  await app.tap('Enter it');
  await app.type('Tower / Block', 'Old tower');
  await app.type('Flat / House number', '3');
  await app.tap('Confirm changes');
  await app.see('Shop by category');
  await app.seeNo('Do you live in a society?');
  expect(bodies(service, 'save/address')).toMatchObject([
    { societyName: 'Neem Grove', flat_no: '3', tower: 'Old tower', via_address_correction_popup: true },
  ]);
});
