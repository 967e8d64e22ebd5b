import { expect } from 'vitest';
import { Customer } from './customer.ts';
import { journey } from './journey.ts';

/** The text that WhatsApp gets. */
async function invitation(app: Customer, button: string): Promise<string> {
  const chat = app.page.context().waitForEvent('request', (request) => request.url().includes('whatsapp'));
  await app.tap(button);
  return new URL((await chat).url()).searchParams.get('text') ?? '';
}

journey(
  'a customer copies the code, sends it to a neighbour, and looks where to order',
  async ({ app, service }) => {
    const asha = service.customer({ name: 'Asha Rao' });
    await app.page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    await app.signIn(asha.phone);
    await app.open('/refer-your-neighbor');
    await app.tap(/^Your code.*copy$/);
    await app.see('Your code is copied');
    const code = await app.page.evaluate(() => navigator.clipboard.readText());
    expect(await invitation(app, 'Invite on WhatsApp')).toContain(code);
    await expect.poll(() => service.events('refer_now_click')).toHaveLength(1);
    await app.tap('Pune');
    await app.page.waitForURL('**/we-deliver');
    await app.back();
    await app.hear('Refer and earn');

    await app.tap('Your referral earnings');
    await app.see('No earnings yet');
    await app.hear('Your Referral Earnings');
    expect(await invitation(app, 'Refer Now')).toContain(code);
  },
);

journey('a neighbour who opens the invitation signs up with its code', async ({ app, service }) => {
  await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
  await app.open('/refer-your-neighbor');
  const [link = '', code] =
    /http\S+referralCode=(\w+)/.exec(await invitation(app, 'Invite on WhatsApp')) ?? [];

  const page = await app.page.context().browser()!.newPage({ hasTouch: true });
  const tara = new Customer(page, service);
  await page.goto(link);
  await tara.askForCode(service.customer({ referralFlow: true }).phone);
  await tara.enterCode();
  await tara.chooseLocation();
  await tara.type('Your name', 'Tara');
  await tara.tap('Continue');
  const signUps = () => service.received('POST /api/cons/registration/validate/referral');
  await expect.poll(() => signUps()[0]?.body).toMatchObject({ name: 'Tara', referral_code: code });
  await page.close();
});

journey('who earns products chooses one, and sees what has come', async ({ app, service }) => {
  const varun = service.customer({ referralItems: true });
  await app.signIn(varun.phone);
  await app.open('/refer-your-neighbor');
  await app.see(/Banana.*is added to your cart/);
  await app.page.getByRole('radio', { name: /^Coriander/ }).tap();
  await app.see(/Coriander.*is added to your cart/);
  await app.hear('Refer and earn');

  await app.open('/refer-earning');
  await app.tap(/^Free until/);
  await app.see('When it ends');
  await app.page.keyboard.press('Escape');
  await app.seeNo('When it ends');
  await app.tap('Invite one more neighbour');
  await app.see('Choose your gift');
  await app.open('/refer-earning');
  await app.tap('Order Now');
  await app.see('Shop by category');
});

journey('without an answer the page says so, and leads home', async ({ app, service }) => {
  await app.signIn(service.customer({ name: 'Asha Rao' }).phone);
  for (const [path, call] of [
    ['/refer-your-neighbor', 'refer_and_earn/home'],
    ['/refer-earning', 'refer_and_earn/active'],
  ]) {
    service.next(call!).refuse({ message: 'Back in a minute.' });
    await app.open(path);
    await app.see('Back in a minute.');
    await app.tap(/^OK$/);
    await app.see('Shop by category');
  }
});
