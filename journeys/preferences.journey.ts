import { expect } from 'vitest';
import type { Service } from '../service/main.ts';
import { hoursText } from '../service/world/days.ts';
import type { Person } from '../service/world/people/people.ts';
import type { PreferenceUpdateBody } from '../src/core/records/cart.ts';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

const PLACE_ORDER = /^Place Order/;
const SAVE = /^Save$/;

async function openCart(app: Customer, { phone }: Person): Promise<void> {
  await app.signIn(phone);
  await app.add('Potato', 3);
  await app.tap('View Cart');
}

/** The same words may stand on the screen behind. */
const choose = (app: Customer, option: string) => app.page.getByRole('radio', { name: option }).tap();

async function order(app: Customer): Promise<void> {
  await app.tap(PLACE_ORDER);
  await app.page.waitForURL('**/rate-us');
}

/** What was saved: slot, way to deliver and bag, one row for each time. */
const saved = (service: Service) =>
  service
    .received('cart/consumer/preferences')
    .filter(({ method }) => method === 'POST')
    .map(({ body }) => body as PreferenceUpdateBody)
    .map(({ slot_selection, delivery_preference, bag_selection }) => [
      slot_selection,
      delivery_preference,
      bag_selection,
    ]);

journey(
  'who is asked when the cart opens chooses, orders, and changes it again',
  async ({ app, service }) => {
    await openCart(app, service.customer({ preferencesDue: 'beforeOrder' }));
    await choose(app, hoursText(7, 8));
    await choose(app, 'Leave at the door');
    await app.tap(SAVE);
    await order(app);
    await app.see('Leave at the door');

    await app.tap('Change delivery preferences');
    await choose(app, 'Hand it to me');
    await app.tap(SAVE);
    await app.seeNo('Leave at the door');
    await app.see('Hand it to me');
    expect(saved(service)).toEqual([
      [2, 2, 1],
      [2, 3, 1],
    ]);
  },
);

journey('who is asked with the order places it with one more tap', async ({ app, service }) => {
  await openCart(app, service.customer({ preferencesDue: 'withOrder' }));
  await app.tap(PLACE_ORDER);
  await app.tap(SAVE);
  // Who has chosen nothing so far can do so after the order.
  const nothing = { preference_list: [{}], consumer_preferences_data: [], preference_edit_show: true };
  service.next('GET /api/cons/cart/consumer/preferences').answer({ success: true, data: nothing });
  await order(app);
  await app.tap('Change delivery preferences');
  await app.tap(SAVE);
  expect(service.received('order/place')).toHaveLength(2);
});

journey('a time that is gone meanwhile is chosen anew', async ({ app, service }) => {
  await openCart(app, service.customer({ preferencesDue: 'changedMeanwhile' }));
  await app.tap(PLACE_ORDER);
  await choose(app, hoursText(6, 7));
  await app.tap(SAVE);
  await app.see('Our delivery slots have just changed. Please choose again.');
  await choose(app, hoursText(8, 9));
  await app.tap(SAVE);
  await order(app);
  await app.see(hoursText(8, 9));
  expect(saved(service).map(([slot]) => slot)).toEqual([1, 3]);
});

journey('Home asks for the slot, and at the next visit for the bag', async ({ app, service }) => {
  await app.signIn(service.customer({ preferencesDue: 'onHome' }).phone);
  await app.see('Choose a delivery slot');
  await choose(app, hoursText(7, 8));
  await app.tap(SAVE);
  await app.seeNo('Choose a delivery slot');
  await app.open();
  await app.see('Choose your bag');
  await choose(app, 'Cloth bag');
  await app.tap(SAVE);
  await app.seeNo('Choose your bag');
  expect(saved(service)).toEqual([
    [2, 0, 0],
    [0, 0, 2],
  ]);
});
