import { expect } from 'vitest';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

const celebration = 'Membership Activated Successfully !!';

/** Scrolls Home down to the membership. */
async function findShelf(app: Customer, button: string): Promise<void> {
  const shelf = app.find(button).first();
  await app.page.mouse.move(180, 400);
  for (let step = 0; step < 20 && !(await shelf.count()); step++) {
    await app.page.mouse.wheel(0, 300);
    await app.page.waitForTimeout(100);
  }
  await shelf.scrollIntoViewIfNeeded();
}

journey('a customer joins, and takes free produce', async ({ app, service }) => {
  const asha = service.customer({ name: 'Asha Rao' });
  await app.signIn(asha.phone);
  await app.open('/lumenova');
  await app.see('Free for you every day');
  await app.hear('Lumeno Membership');
  await app.tap('3 months, ₹599');
  await app.see(/^₹599$/);
  await app.tap('Become a member');
  await app.see('₹599 will be paid from your cash wallet.');
  await app
    .find(/^Confirm$/)
    .first()
    .dblclick();
  await app.see(celebration);
  await app.seeNo(celebration);
  expect(service.moved(asha, 'cash')).toEqual([-599]);
  expect(service.events('membership_first_purchase')).toHaveLength(1);

  await findShelf(app, 'Add Coriander');
  await app.add('Coriander', 2);
  await app.see('View Cart');
  await app.open('/lumenova');
  await app.tap('Membership history');
  await app.see('Your free produce');
  await app.page.keyboard.press('Escape');
});

journey('who ends the membership gets the days back that are left', async ({ app, service }) => {
  const anita = service.customer({ membership: 'active' });
  await app.signIn(anita.phone);
  await findShelf(app, 'Get Refund');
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
