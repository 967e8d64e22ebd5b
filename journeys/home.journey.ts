import { expect } from 'vitest';
import type { Service } from '../service/main.ts';
import { allCustomers, signIn } from '../service/world/people/customers.ts';
import { journey } from './journey.ts';

/** How often the feed was asked for from its start. */
const reloads = (service: Service) =>
  service.received('kelvo/feed/v10/').filter(({ query }) => query.page === '1').length;

journey(
  'a guest looks around and fills a cart, which is still there after a reload',
  async ({ app, service }) => {
    await app.comeAsGuest({
      locationResponse: { success: true, agent_id: 3, partner_info: { shop_name: 'Asha' } },
    });
    await app.see('Shop by category');
    expect(service.received('kelvo/feed/v10/')[0]?.query).toMatchObject({
      latitude: '12.97',
      longitude: '77.64',
    });
    await app.see('Ready to order?');
    await app.tap('Add Onion');
    await app.tap('Add Tomato');
    await app.see('2 items');
    await app.open();
    await app.tap('Skip');
    await app.see('2 items');
    await app.tap('Sign-in/Sign-up');
    await app.see('+91 Phone number');
  },
);

journey('a guest without a delivery partner is asked for a place', async ({ app }) => {
  await app.comeAsGuest();
  await app.see('Delivery Location');
  await app.see('Indiranagar');
});

journey(
  'a customer signs in, and sees both balances, the place and the next delivery',
  async ({ app, service }) => {
    const { phone, wallet, rewards } = service.customer({ name: 'Asha Rao' });
    await app.signIn(phone);
    await app.see(`₹${wallet}`);
    await app.see(`₹${rewards}`);
    await app.see(/To Neem Grove · Tomorrow/);
    await app.see('Shop by category');
    expect(reloads(service)).toBe(1);
  },
);

journey('a link brings the cart of the web site, only to the customer whose it is', async ({ app }) => {
  const [asha] = allCustomers();
  if (!asha) throw new Error('Nobody is there');
  const { access_token, user_id } = signIn(asha);
  const link = (user: unknown) =>
    `/?%2Bclicked_branch_link=true&cart_id=webcart&access_token=${access_token}&user_id=${user}`;
  const question = /^Is \d{5} \d{5} your number\?$/;
  await app.open(link(1));
  await app.see('+91 Phone number');
  await app.page.waitForTimeout(1000);
  expect(await app.find(question).count()).toBe(0);
  await app.open(link(user_id));
  await app.see(question);
  await app.tap('No');
  await app.seeNo(question);
  await app.see('+91 Phone number');
  await app.open(link(user_id));
  await app.see(question);
  await app.tap('Yes');
  await app.see('3 items');
  expect(app.page.url()).not.toContain('access_token');
});

journey('where nobody delivers, Home says so and offers another address', async ({ app, service }) => {
  await app.signIn(service.customer({ partner: 'none' }).phone);
  await app.see("We don't deliver there yet");
  await app.tap('Close');
  await app.see('Change address');
  await app.tap('Menu');
  await app.tap('Help Center');
  await app.page.waitForURL('**/help-center');
  service.forget();
  await app.back();
  await expect.poll(() => service.received('address/details').length).toBe(1);
  await app.page.waitForTimeout(500);
  await app.see('Change address');
  expect(await app.find("We don't deliver there yet").count()).toBe(0);
});

journey('a customer without a partner gets one as soon as Home opens', async ({ app, service }) => {
  await app.signIn(service.customer({ partner: 'unassigned' }).phone);
  await app.see(/Tomorrow, 6\sAM/);
  await expect.poll(() => service.received('partner/assign')).toHaveLength(1);
});

journey(
  'the feed loads again once when the connection is back, and keeps what it shows until then',
  async ({ app, service }) => {
    await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
    await app.see('Shop by category');
    await app.loseConnection();
    await app.see(/You are offline/);
    await app.see('Shop by category');
    await app.regainConnection();
    await app.seeNo(/You are offline/);
    await expect.poll(() => reloads(service)).toBe(2);
    await app.page.waitForTimeout(500);
    expect(reloads(service)).toBe(2);
  },
);

journey('the feed loads again after an hour away, not after a minute', async ({ app, service }) => {
  await app.page.clock.install();
  await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
  await app.see('Shop by category');
  const leaveFor = async (minutes: number) => {
    await app.putAway();
    await app.page.clock.fastForward(minutes * 60_000);
    await app.takeOut();
    await app.see('Shop by category');
  };
  await leaveFor(1);
  expect(reloads(service)).toBe(1);
  await leaveFor(60);
  await expect.poll(() => reloads(service)).toBe(2);
});
