import { afterEach, expect, vi } from 'vitest';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

const ORDER = /^Order Id/;

afterEach(() => void vi.useRealTimers());

async function openOrders(app: Customer): Promise<void> {
  await app.tap('Menu');
  await app.tap('My orders');
  await app.page.waitForURL('**/orders');
}

journey(
  'an order for two days is followed, cancelled, and paid back to each wallet',
  async ({ app, service }) => {
    const asha = service.customer({ name: 'Asha Rao' });
    await app.signIn(asha.phone);
    await app.add('Potato', 8);
    await app.scrollTo(app.find('Add Avocado'));
    await app.add('Avocado');
    await app.tap('View Cart');
    await app.tap(/^Place Order/);
    await app.tap('Continue shopping');
    const moved = () =>
      (['cash', 'mealCard', 'reward'] as const).map((wallet) => service.moved(asha, wallet));
    const paid = moved();
    expect(paid.every((changes) => changes.length > 0)).toBe(true);

    await openOrders(app);
    await app.see('Order placed');
    await app.hear('My orders');
    for (const status of ['Order placed', 'Order placed']) {
      await app.tap(status);
      await app.see('Share this code with our partner');
      await app.hear('Order details');
      await app.tap('Cancel Order');
      await app.see('Total refund');
      await app.tap(/^Cancel order$/);
      await app.page.waitForURL('**/orders');
      await app.see('Cancelled');
    }
    await app.seeNo('Order placed');
    const sum = (changes: number[]) => Math.round(changes.reduce((all, change) => all + change, 0));
    expect(moved().map(sum)).toEqual([0, 0, 0]);
    await app.tap('Back');
    await app.see('₹1500');
  },
);

for (const [page, way, promise] of [
  ['the list of orders', ['My orders'], /^Tomorrow, /],
  ["an order's page", ['My orders', 'Order placed'], 'Arriving tomorrow'],
  ['the Help Center', [/^Help Center/], 'Items can be reported once they have arrived'],
] as const) {
  journey(`${page}, left open overnight, tells in the morning how things stand`, async ({ app, service }) => {
    await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
    await app.add('Potato', 5);
    await app.tap('View Cart');
    await app.tap(/^Place Order/);
    await app.tap('Continue shopping');
    await app.tap('Menu');
    for (const step of way) await app.tap(step);
    await app.see(promise);
    await app.putAway();
    vi.setSystemTime(Date.now() + 24 * 3_600_000);
    await app.takeOut();
    await app.seeNo(promise);
  });
}

journey('a long history is whole, also when a page of it was lost', async ({ app, service }) => {
  await app.signIn(service.customer({ orders: 24 }).phone);
  service.next('consumer/orders');
  service.next('consumer/orders').refuse({ message: 'We are counting our baskets.' });
  await openOrders(app);
  await app.see('We are counting our baskets.');
  const seen = new Set<string>();
  await app.page.mouse.move(180, 400);
  await expect
    .poll(
      async () => {
        for (const text of await app.page.getByText(ORDER).allTextContents()) seen.add(text);
        await app.page.mouse.wheel(0, 400);
        return seen.size;
      },
      { timeout: 40_000, interval: 50 },
    )
    .toBe(24);
});

journey(
  'a history that can not be had says so, and an empty one leads to the shop',
  async ({ app, service }) => {
    await app.signIn(service.customer({ name: 'Imran Khan' }).phone);
    service.next('consumer/orders').refuse({ message: 'We are counting our baskets.' });
    await openOrders(app);
    await app.see('We are counting our baskets.');
    await app.tap('Try again');
    await app.see('No orders yet');
    await app.hear('My orders');
    await app.tap('Start shopping');
    await app.see('Shop by category');
  },
);

journey('what came too light is on paper, and the rest is rated by faces', async ({ app, service }) => {
  await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
  await openOrders(app);
  await app.page.getByRole('button', { name: 'Rate items' }).nth(1).tap();
  await app.see('Weighed less than ordered');
  const faces = app.page.getByRole('button', { name: 'Loved it' });
  const before = await faces.count();
  await faces.first().tap();
  await expect.poll(() => app.page.getByRole('button', { name: 'Not good' }).count()).toBe(before - 1);

  const press = (name: string) => app.page.getByRole('button', { name, exact: true }).last().tap();
  for (const paper of ['Invoice', 'Refund note']) {
    await press('Invoice');
    const download = app.page.waitForEvent('download');
    await press(paper);
    expect((await download).suggestedFilename()).toMatch(/^KELVO_Invoice_\d+\.pdf$/);
    await app.see('Your invoice is saved.');
  }
  service.next('consumerOrderInvoice').answer('', 500);
  await press('Invoice');
  await press('Refund note');
  await app.see('Ohh! Something went wrong.');
});

journey(
  'who has something to say about an order is led to the form, or told where to write',
  async ({ app, service }) => {
    await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
    await openOrders(app);
    await app.tap('Raise an issue');
    const email = {
      title: 'Please write to us',
      btn_txt: 'Write a mail',
      mail_action: 'mailto:care@kelvo.test',
    };
    service.next('item/eligible').answer({ success: true, data: { is_eligible: false, email } });
    await app.tap('Issue with a product');
    await app.see('Please write to us');
    await app.tap('Close');
    await app.seeNo('Please write to us');
    await app.tap('Issue with a product');
    await app.page.waitForURL('**/ticket');
  },
);

journey('home asks how it was, card by card, and can not be left half-way', async ({ app, service }) => {
  const rohit = service.customer({ ratingDue: true });
  await app.signIn(rohit.phone);
  await app.see('How fresh was it?');
  await app.page.keyboard.press('Escape');
  const rows = app.page.getByRole('group');
  const answers = () => service.received('POST /api/myorders/consumer/total/order/rating/v3');
  for (let rated = 0; await app.page.getByText('How fresh was it?').isVisible(); rated++) {
    await rows
      .nth(rated % 3)
      .getByRole('button', { name: 'Okay' })
      .tap();
    await expect.poll(() => answers().length).toBe(rated + 1);
    // The last face of a page can be seen for a moment.
    await app.page.waitForTimeout(400);
  }
  const products = answers().length;
  expect(products).toBeGreaterThan(3);

  await app.see('Refund for lower weight');
  await app.tap('2 stars');
  await app.tap('SUBMIT');
  await app.see('Please choose what went wrong');
  await app.tap('Something else');
  await app.type('Tell us what went wrong', 'Rang at five');
  await app.tap('SUBMIT');
  await app.see('Would you recommend us to your neighbours?');
  await app.tap('Close');
  await app.seeNo('Would you recommend us to your neighbours?');
  await expect.poll(() => answers().length).toBe(products + 2);
  await app.page.reload();
  await app.see('Shop by category');
  await app.seeNo('How fresh was it?');
});

journey('low reward money is told once, with the way to more of it', async ({ app, service }) => {
  await app.signIn(service.customer({ rewards: 8 }).phone);
  await app.add('Onion', 2);
  await app.see('Your reward money has run out');
  // This one was meant for the product below.
  await app.page.touchscreen.tap(180, 60);
  await app.tap('Earn Bonus Now');
  await app.page.waitForURL('**/cash-wallet');
  await app.back();
  await app.add('Tomato', 2);
  await app.seeNo('Your reward money has run out');
});
