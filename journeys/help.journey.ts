import { expect } from 'vitest';
import type { Person } from '../service/world/people/people.ts';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

/** As far as the help centre, by the menu. */
async function askForHelp(app: Customer, { phone }: Person): Promise<void> {
  await app.page.context().grantPermissions(['camera']);
  await app.signIn(phone);
  await app.tap('Menu');
  await app.tap(/^Help Center/);
  await app.see('Your last order');
}

const choose = (app: Customer, role: 'radio' | 'checkbox', name: string | RegExp) =>
  app.page.getByRole(role, { name }).tap();

async function takePhoto(app: Customer): Promise<void> {
  await app.tap(/^Add (more )?photo/);
  await app.tap('Take the photo');
}

journey('what was rotten comes back to the wallet, once and to the rupee', async ({ app, service }) => {
  const asha = service.customer({ name: 'Asha Rao' });
  await askForHelp(app, asha);
  await app.hear('Help Center');
  await app.tap(/^Items/);
  await app.hear('Item Related');
  await choose(app, 'checkbox', /^Cow Milk/);
  await app.tap('One more Cow Milk');
  await choose(app, 'radio', 'Not fresh');
  await choose(app, 'radio', 'Rotten');
  await choose(app, 'radio', '50%');
  await app.see('Cow Milk: Add a photo');

  // One photo can't be taken in, which is said; the next one is waited for.
  service.next('ticket/upload').refuse({});
  await takePhoto(app);
  await app.see('Ohh! Something went wrong.');
  await app.see('Cow Milk: Add a photo');
  const upload = service.next('ticket/upload').hold();
  await takePhoto(app);
  await app.see('Cow Milk: Your photo is on its way');
  upload.release();
  await app.seeNo('Cow Milk: Your photo is on its way');

  // A lost connection costs none of the answers.
  await app.loseConnection();
  await app.tap('Proceed');
  await app.tap(/^OK$/);
  await app.regainConnection();
  const check = service.next('case/ond').hold();
  await app.hurry('Proceed', -1);
  check.release();
  await app.see('₹66 refunded to your wallet');
  expect(service.received('POST /api/cons/ticket/raise')).toHaveLength(1);
  expect(service.moved(asha, 'cash')).toEqual([66]);
  await expect.poll(() => service.events('Support_Order')).toHaveLength(1);
  expect(service.events('Support_Order')[0]!.data).toMatchObject({
    ticketType: 'item',
    netPayableAmount: 322,
  });

  await app.tap(/^Close$/);
  await app.see('Issue amount: ₹66');
  await app.hear(`Ticket ${service.received('ticket/detail')[0]!.query.ticket_id}`);
  await app.back();
  await app.see('Your last ticket');

  // A solved one is found behind the same issue, and an answer there counts on its other page too.
  await app.tap(/^Items/);
  await app.see('Your complaint has been resolved');
  await app.tap(/^Yes$/);
  await app.see('Thank you! Happy cooking.');
  await app.back();
  await app.tap(/^Items of/);
  await app.see('Thank you for telling us');
  expect(await app.page.getByRole('radio', { name: 'Great' }).isChecked()).toBe(true);
});

journey('a complaint is changed, and its ticket is found again in its place', async ({ app, service }) => {
  const rekha = service.customer({ hasMixedOrder: true });
  await askForHelp(app, rekha);
  await app.tap(/^Items/);
  await app.tap(/^Sabzi Basics/);
  await choose(app, 'checkbox', /^Tomato 1 pack/);
  await choose(app, 'radio', 'Weighs less');
  await app.see('Refunded already:');
  await app.tap(/^Yes$/);
  await choose(app, 'radio', '50%');
  await choose(app, 'checkbox', /^Onion/);
  await app.page
    .getByRole('radiogroup', { name: 'Select issue' })
    .nth(1)
    .getByRole('radio', { name: 'Wrong item' })
    .tap();
  await takePhoto(app);
  await app.tap('Proceed');
  await app.see('₹20 refunded to your wallet');
  await app.tap(/^Close$/);

  await app.tap(/^Edit$/);
  await app.hear('Ticket');
  await app.hurry('UPDATE ISSUE', -1);
  await choose(app, 'checkbox', /^Onion/);
  await app.tap('Proceed');
  await app.see('₹20 refunded to your wallet');
  await app.tap(/^Close$/);
  await app.see('Resolved');
  await app.seeNo('Onion');
  expect(service.moved(rekha, 'cash')).toEqual([20]);
  // The form is gone, and the ticket is there once.
  await app.back();
  await app.see('Your last ticket');
});

journey('an order of which nothing came becomes another complaint', async ({ app, service }) => {
  const asha = service.customer({ name: 'Asha Rao' });
  await askForHelp(app, asha);
  await app.tap(/^Items/);
  await app.see('Which items have a problem?');
  for (const product of await app.page.getByRole('checkbox').all()) {
    await product.tap();
    await app.page.getByRole('radio', { name: 'Missing', checked: false }).tap();
    const more = app.page.getByRole('button', { name: /^One more/ }).last();
    await more.tap();
  }
  await app.tap('Proceed');
  await app.see(/^Sorry, nothing arrived/);
  await app.tap('Okay');
  await app.see('Your last ticket');
  await app.see('Not delivered');
  expect(service.moved(asha, 'cash')).toEqual([]);
  expect(service.events('Support_Order')).toEqual([]);
});

journey('support is reached in a chat by day, and calls back by night', async ({ app, service }) => {
  service.set({ supportOpen: true });
  await askForHelp(app, service.customer({ name: 'Asha Rao' }));
  await app.tap(/^Delivery partner/);
  await choose(app, 'radio', 'Was not polite');
  await app.hear(`Order ID ${service.received('order/detail')[0]!.query.order_id}`);
  await app.hurry('Proceed', -1);
  await app.hear('Raise Request');
  await app.type('Tell us more', 'He shouted');
  expect(service.received('POST /api/helpcentre/case/v1')).toEqual([]);
  await app.loseConnection();
  await app.tap('Chat with us');
  await app.tap(/^OK$/);
  await app.regainConnection();
  expect(await app.read('Tell us more')).toBe('He shouted');
  const chat = app.page.context().waitForEvent('request', (call) => call.url().includes('whatsapp'));
  await app.tap('Chat with us');
  expect((await chat).url()).toContain('phone=919000000100');
  await app.page.bringToFront();
  await app.see('Your last ticket');

  service.set({ supportOpen: false });
  await app.tap('Chat with us');
  await app.see('We will call you in the morning.');
  await app.tap('Okay');
  await app.see('We have received your request');
});

journey('an old order can be written about, and a topic has its answers', async ({ app, service }) => {
  await askForHelp(app, service.customer({ orders: 24, wallet: 800 }));
  await app.tap(/^Another order/);
  await app.hear('All orders');
  await app.page
    .getByRole('button', { name: /^Items/ })
    .filter({ visible: true })
    .nth(2)
    .tap();
  await app.see('Write to us');
  await app.tap('Close');
  await app.back();
  await app.tap(/^Wallet and refunds/);
  await app.hear('Wallet and refunds');
  await app.see('Your last payments');
  await app.tap('How do I use my reward money?');
  await app.tap('Call me back');
  await app.tap('Call me back');
  await app.see(/^We will call you/);
  // The same case isn't raised twice.
  await app.tap('Okay');
  await app.tap(/^Wallet and refunds/);
  await app.tap('How do I use my reward money?');
  await app.tap('Call me back');
  await app.tap('Call me back');
  await app.see(/^We are already working on this/);
});

journey('a long history is followed to its end, and a solution is rated', async ({ app, service }) => {
  await askForHelp(app, service.customer({ hasManyTickets: true }));
  await app.tap(/^All tickets/);
  await app.hear('All Tickets');
  const cards = app.page.getByRole('button', { name: /^Delivery of/ });
  await expect
    .poll(async () => {
      await cards.last().scrollIntoViewIfNeeded();
      return service.received('case/list').length;
    })
    .toBeGreaterThan(3);
  await cards.filter({ hasText: 'Resolved' }).first().tap();
  await choose(app, 'radio', 'Bad');
  await choose(app, 'checkbox', 'Took too long');
  await choose(app, 'checkbox', 'Not polite');
  await app.type('Tell us more', 'nobody called');
  await app.tap('Submit');
  await app.see('Thank you for telling us');
  await app.see('Still not happy?');
  expect(service.received('case/feedback')).toMatchObject([
    { body: { data: { feedback: 1, feedback_text: 'Took too long, Not polite(nobody called)' } } },
  ]);
});

journey('without an answer a form can be asked for again', async ({ app, service }) => {
  await askForHelp(app, service.customer({ name: 'Asha Rao' }));
  service.next('ticket/raise/v2').refuse({ message: 'Please wait a moment' });
  await app.tap(/^Delivery Late/);
  await app.see('Please wait a moment');
  // What only adorns the form is no reason to leave it.
  service.next('order/detail').refuse({ message: 'Not now' });
  await app.tap('Try again');
  await choose(app, 'radio', 'Late delivery');
  await app.type('Let us know', 'At noon');
  await app.loseConnection();
  await app.tap('Proceed');
  await app.tap(/^OK$/);
  await app.regainConnection();
  expect(await app.read('Let us know')).toBe('At noon');
  await app.tap('Proceed');
  await app.tap('Go to Tickets');
  await app.hear('All Tickets');
  expect(await app.page.getByRole('button', { name: /^Delivery of/ }).count()).toBe(1);
});
