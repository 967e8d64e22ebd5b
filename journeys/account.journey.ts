import { expect } from 'vitest';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

async function openProfile(app: Customer): Promise<void> {
  await app.tap('Menu');
  await app.tap(/^Edit$/);
  await app.hear('Profile Details');
}

journey(
  'a new name is shown once it is saved, and whoever signs out is forgotten',
  async ({ app, service }) => {
    const asha = service.customer({ name: 'Asha Rao' });
    await app.signIn(asha.phone);
    await openProfile(app);
    service.next('name/change').answer('Bad gateway', 502);
    await app.tap('Change name');
    await app.type('Name', 'Asha Kumari Rao');
    await app.tap(/^SAVE$/);
    await app.see(/Something went wrong/);
    await app.see(/^Asha Rao$/);
    await app.tap('Change name');
    expect(await app.read('Name')).toBe('Asha Kumari Rao');
    await app.tap(/^SAVE$/);
    await app.see(/^Asha Kumari Rao$/);

    await expect.poll(() => app.kept()).toContain('Asha Kumari Rao');
    // After a reload Home has not been seen yet, and still answers the sign-out.
    await app.open('/profile');
    await app.see('Options');
    await app.tap('Logout');
    await app.tap(/^Confirm$/);
    await app.see('Phone number');
    await expect.poll(() => app.kept()).not.toMatch(new RegExp(`Asha|${asha.phone}|access_token":"`));
  },
);

journey('the profile tells how orders are handed over, and lets it be changed', async ({ app, service }) => {
  await app.signIn(service.customer({ wallet: 500 }).phone);
  await openProfile(app);
  await app.tap('Change delivery preferences');
  await app.tap('Hand it to me');
  await app.tap(/^Save$/);
  await app.seeNo(/^Save$/);
  await app.see('Hand it to me');
  await app.seeNo('Paper bag');
});

async function askToLeave(app: Customer): Promise<void> {
  await openProfile(app);
  await app.tap('Options');
  await app.tap('Delete Account');
  await app.hear('Delete account');
  await app.tap('My orders came late');
  await app.tap('Delete anyway');
  await app.see('Please accept the terms and conditions');
  await app.tap(/^I understand/);
  await app.tap('Delete anyway');
}

journey('an account is only gone when the service says so', async ({ app, service }) => {
  await app.signIn(service.customer({ orders: 24 }).phone);
  await askToLeave(app);
  await app.see(/An order is on its way to you/);
  await app.tap('Close');
  await app.see('Menu');
  await app.see(/^Wallet, ₹/);
});

journey('whoever leaves for good is forgotten, also by the way back', async ({ app, service }) => {
  const { phone } = service.customer({ wallet: 200 });
  await app.signIn(phone);
  await askToLeave(app);
  await app.see('Goodbye, and thank you');
  expect(service.received('PUT /api/cons/registration/mark/delete')[0]?.body).toEqual({
    mark_delete: 1,
    delete_action: 3,
  });
  await app.back();
  await app.atHome();
  await expect.poll(() => app.kept()).not.toMatch(new RegExp(`${phone}|access_token":"`));
});

journey('messages are read, followed and copied until their time is over', async ({ app, service }) => {
  await app.signIn(service.customer({ wallet: 500 }).phone);
  const in6s = Date.now() + 6000;
  service.push({ title: 'Five seconds left', body: 'Be quick', expiresAt: in6s, timeString: 'Too late' });
  await app.open('/');
  await app.tap('Inbox, 5 unread');
  await app.hear('Inbox');
  await app.tap('Picked the evening before');
  await app.see(/Today|\d+:\d\d [ap]m,/);
  await app.tap(/RECHARGE NOW/);
  await app.see('My Wallet');
  await app.back();
  await app.page.waitForTimeout(Math.max(0, in6s - Date.now()));
  await app.tap(/^Expired$/);
  await app.tap(/^All$/);
  await app.seeNo('Five seconds left');
  await app.tap(/^Expired$/);
  await app.see('Too late');
  await app.open('/');
  await app.see('Inbox, 3 unread');
});

journey("a month's savings agree with its orders", async ({ app, service }) => {
  await app.signIn(service.customer({ orders: 24 }).phone);
  const late = service.next('life/saving').hold();
  await app.open('/my-savings');
  await app.tap(/^All months$/);
  await app.see('See more');
  late.release();
  await app.hear('My Savings');
  const month = app.find(/ \| \d+ orders/).first();
  const [, total, count] = /₹(\d+) \| (\d+)/.exec((await month.textContent()) ?? '') ?? [];
  await month.tap();
  const savings = app.find(/^Saved ₹/);
  await expect.poll(() => savings.count()).toBe(Number(count));
  const sums = await savings.allTextContents();
  expect(sums.reduce((all, text) => all + Number(text.replace(/\D/g, '')), 0)).toBe(Number(total));
});

journey('the terms can be read before anybody signs in, and asked for again', async ({ app }) => {
  await app.open();
  await app.tap(/Terms & Conditions/);
  await app.hear('Terms & Conditions');
  const terms = app.page.frameLocator('iframe').getByText('This is a demo');
  await terms.waitFor();
  await app.back();
  await app.loseConnection();
  await app.tap(/Terms & Conditions/);
  await app.see("This page can't be opened just now.");
  await app.regainConnection();
  await app.tap('Try again');
  await terms.waitFor();
});
