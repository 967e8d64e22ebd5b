import { expect } from 'vitest';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

const celebration = 'Membership Activated Successfully !!';

/** Home's row about the membership, known by its button or by its brand. */
const findShelf = (app: Customer, sign = 'Lumeno') =>
  app.scrollTo(app.page.getByAltText(sign).or(app.find(sign)));

/** The same products are sold above the shelf, too. */
async function takeFree(app: Customer, product: string, packs: number): Promise<void> {
  const onShelf = (label: string) =>
    app.page.getByAltText('Lumeno').locator(`xpath=following::*[@aria-label="${label}"]`).first();
  await onShelf(`Add ${product}`).tap();
  for (let pack = 1; pack < packs; pack++) await onShelf(`One more ${product}`).tap();
}

journey('a customer joins, and orders free produce', async ({ app, service }) => {
  const asha = service.customer({ name: 'Asha Rao' });
  await app.signIn(asha.phone);
  await app.open('/lumenova');
  await app.see('Free for you every day');
  await app.hear('Lumeno Membership');
  await app.tap('3 months, ₹599');
  await app.see(/^₹599$/);
  // The second tap isn't meant for the sheet that rises under the finger.
  await app.find('Become a member').first().dblclick();
  await app.see('₹599 will be paid from your cash wallet.');
  expect(service.received('membership/activate')).toEqual([]);
  await app
    .find(/^Confirm$/)
    .first()
    .dblclick();
  await app.see(celebration);
  await app.seeNo(celebration);
  expect(service.moved(asha, 'cash')).toEqual([-599]);
  expect(service.events('membership_first_purchase')).toHaveLength(1);

  await findShelf(app);
  await takeFree(app, 'Potato', 2);
  await app.tap('View Cart');
  await app.tap(/^Place Order/);
  await app.see(/^Order ID/);
  await app.open('/lumenova');
  await app.tap('Membership history');
  await app.see('1000 g taken');
  await app.page.keyboard.press('Escape');
  await app.seeNo('1000 g taken');
});

journey('a renewal keeps count of the free produce in the cart', async ({ app, service }) => {
  const lakshmi = service.customer({ membership: 'ending' });
  await app.signIn(lakshmi.phone);
  await findShelf(app);
  await takeFree(app, 'Potato', 1);
  await app.tap(/^Renew now$/i);
  await app.tap('Renew now');
  await app.tap(/^Confirm$/);
  await app.see(celebration);
  await app.seeNo(celebration);
  expect(service.moved(lakshmi, 'cash')).toEqual([-249]);
  await findShelf(app);
  await takeFree(app, 'Onion', 2);
  await app.see("You've used today's free items");
});

journey('who ends the membership gets the days back that are left', async ({ app, service }) => {
  const anita = service.customer({ membership: 'active' });
  await app.signIn(anita.phone);
  await findShelf(app);
  await app.tap('Get Refund');
  await app.see('Days left');
  // Tomorrow it would pay less than it says.
  await app.putAway();
  await app.takeOut();
  await app.seeNo('Days left');
  await app.tap('Get Refund');
  await app.see('Days left');
  await app
    .find(/^End it$/)
    .first()
    .dblclick();
  await app.see(/^Your membership has ended/);
  expect(service.moved(anita, 'cash')).toEqual([157]);
  await findShelf(app, 'Know how');
});

journey('a short wallet is topped up on the way', async ({ app, service }) => {
  const pooja = service.customer({ wallet: 50 });
  await app.signIn(pooja.phone);
  await app.open('/lumenova');
  await app.tap('Become a member');
  await app.see('Daily membership, 1 month');
  await app.tap('Net banking');
  await app.answerPartner();
  await app.see(celebration);
  expect(service.moved(pooja, 'cash').reduce((sum, amount) => sum + amount, 0)).toBe(-50);
});

journey('a plan that came with a recharge is not sold again', async ({ app, service }) => {
  const pooja = service.customer({ wallet: 50 });
  await app.signIn(pooja.phone);
  await app.open('/lumenova');
  await app.tap('Become a member');
  await app.see('Daily membership, 1 month');
  // Nobody hears that the money has arrived.
  service.next('recharge/status').answer('Bad gateway', 502);
  await app.tap('Net banking');
  await app.answerPartner();
  await app.see('Ohh! Something went wrong.');
  await app.back();
  await app.see('Renew now');
  expect(await app.find('Become a member').count()).toBe(0);
  expect(service.moved(pooja, 'cash')).toEqual([199, -249]);
});

journey(
  'a connection that breaks pays nothing twice, and Home shows what is true',
  async ({ app, service }) => {
    const asha = service.customer({ name: 'Asha Rao' });
    await app.signIn(asha.phone);
    await app.open('/lumenova');
    const purchase = service.next('membership/activate').hold();
    await app.tap('Become a member');
    await app.tap(/^Confirm$/);
    await purchase.arrived;
    await app.loseConnection();
    await app.see('Ohh! Something went wrong.');
    await app.regainConnection();
    await app.see(celebration);
    await app.seeNo(celebration);
    expect(service.moved(asha, 'cash')).toEqual([-249]);

    const anita = service.customer({ membership: 'active' });
    await app.page.context().clearCookies();
    await app.page.evaluate(() => localStorage.clear());
    await app.signIn(anita.phone);
    service.next('membership/cancel/v2').loseAnswer();
    await findShelf(app);
    await app.tap('Get Refund');
    await app.tap(/^End it$/);
    await app.seeNo('Days left');
    await app.tap('Get Refund');
    await app.see('Your membership has been successfully canceled.');
    await findShelf(app, 'Know how');
    expect(service.moved(anita, 'cash')).toEqual([157]);
  },
);
