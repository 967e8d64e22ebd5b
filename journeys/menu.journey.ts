import { expect } from 'vitest';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

const openMenu = (app: Customer) => app.tap('Menu');

/** Taps each item, looks where it leads, and comes back. */
async function tapAll(app: Customer, items: Record<string, string>): Promise<void> {
  for (const [item, address] of Object.entries(items)) {
    await openMenu(app);
    // Home, behind the menu, has buttons with the same words.
    await app.page
      .getByRole('button', { name: new RegExp(`^${item}`) })
      .last()
      .tap();
    await app.page.waitForURL(`**${address}`);
    await app.back();
    await app.page.waitForURL(/\/$/);
  }
}

journey('a customer goes everywhere from the menu', async ({ app, service }) => {
  const { phone, name } = service.customer({ wallet: 1500 });
  await app.signIn(phone);
  await openMenu(app);
  await app.see(name);
  await app.see(/Wallet\s*₹1500/);
  await app.page.keyboard.press('Escape');
  await tapAll(app, {
    Edit: '/profile',
    Wallet: '/cash-wallet',
    Rewards: '/reward-wallet',
    'My orders': '/orders',
    Subscriptions: '/my-subscription',
    'Daily membership': '/lumenova',
    'Refer and earn': '/refer-your-neighbor',
    'My savings': '/my-savings',
    Inbox: '/app-inbox',
    'Delivery address': '/delivery-location-screen',
    'Where we deliver': '/we-deliver',
    'Help Center': '/help-center',
    'Safe produce': '/hundred-percent-safe',
  });
  expect(service.events('Hamberger Wallet Clicked')).toHaveLength(1);
});

journey('a guest looks around from the menu, and signs in there', async ({ app }) => {
  // Without the intro to the choice of a place, which Back would only end.
  await app.page.emulateMedia({ reducedMotion: 'reduce' });
  await app.comeAsGuest();
  await tapAll(app, {
    'Delivery location': '/delivery-location-options',
    'Where we deliver': '/we-deliver',
    'Help Center': '/faq',
  });
  await openMenu(app);
  await app.tap('Login');
  await app.see('Get OTP');
});

journey('a guest finds answers behind the help centre', async ({ app, service }) => {
  await app.comeAsGuest();
  await openMenu(app);
  await app.tap(/^Help Center/);
  await app.hear('FAQs');
  await app.see(/^Every morning/);
  await app.tap('How can I pay?');
  await app.see(/^By UPI/);
  expect(service.received('case/dashboard')).toHaveLength(0);
  await app.back();
  await app.see('Menu');
});

journey('who signs out is forgotten', async ({ app, service }) => {
  const { phone, name } = service.customer({ wallet: 1500 });
  await app.signIn(phone);
  await openMenu(app);
  await app.see(name);
  await app.find('Log out').first().dblclick();
  await app.see('Get OTP');
  expect(service.received('DELETE /api/cons/consumer/tokens/v1/')).toHaveLength(1);

  await app.page.reload();
  await app.see('Get OTP');
  expect(await app.kept()).not.toMatch(new RegExp(`${name}|${phone}|access_token|"user-id":"\\d`));

  await app.tap('Skip');
  await openMenu(app);
  await app.see('Login');
  await app.seeNo(name);
});
