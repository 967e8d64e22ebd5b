import { expect } from 'vitest';
import type { Service } from '../service/main.ts';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

/** These popups show, from below to above, and no others. */
async function seeOnly({ page }: Customer, ...titles: string[]): Promise<void> {
  const dialogs = page.getByRole('dialog');
  const shown = () => dialogs.evaluateAll((all) => all.map((one) => one.getAttribute('aria-label')));
  await expect.poll(shown, { timeout: 40_000 }).toEqual(titles);
}

/** Before it is over, Home asks nothing. */
const SPLASH_MS = 3000;

/** Keeps back all that Home wants to ask; the answer lets it come, and waits for it to show. */
function holdQuestions(service: Service): (app: Customer, patience?: number) => Promise<void> {
  const answers = ['address/correction', 'delivery/preferences', 'order/rating'].map((path) =>
    service.next(path).hold(),
  );
  return async ({ page }, patience = SPLASH_MS) => {
    for (const answer of answers) {
      await answer.arrived;
      answer.release();
    }
    await page.waitForTimeout(patience);
  };
}

journey(
  'Home asks one thing after the other, and never into what the customer does',
  async ({ app, service }) => {
    const usha = service.customer({ name: 'Usha Varma' });
    const dealsAreUsed = 'You have used your deals for today';
    const refund = 'End your membership?';
    const welcome = 'Membership Activated Successfully !!';

    service.set({ deals: 'exhausted' });
    let ask = holdQuestions(service);
    await app.signIn(usha.phone);
    await app.tap('Add Tomato');
    await seeOnly(app, dealsAreUsed);
    await ask(app);
    await seeOnly(app, dealsAreUsed);
    const offer = app.page.getByRole('dialog');
    await offer.getByLabel('Add Tomato').tap();
    for (let pack = 1; pack < 3; pack++) await offer.getByLabel('One more Tomato').tap();
    await seeOnly(app, dealsAreUsed, 'Your reward money has run out');
    await app.tap(/^Close$/, 1);
    await seeOnly(app, dealsAreUsed);
    await app.tap('Close');
    await seeOnly(app, 'Do you live in a society?');
    await app.tap(/^No$/);
    await seeOnly(app, 'Is your location wrong?');
    await app.tap(/^No$/);
    await seeOnly(app, 'Choose a delivery slot');
    await app.page.getByRole('radio').first().tap();
    await app.tap(/^Save$/);
    await seeOnly(app);

    ask = holdQuestions(service);
    await app.open();
    await app.scrollTo(app.find('Get Refund'));
    await app.tap('Get Refund');
    await seeOnly(app, refund);
    await ask(app);
    await seeOnly(app, refund);
    await app.tap(/^End it$/);
    await seeOnly(app, 'Choose your bag');
    await app.tap(/^Save$/);
    await seeOnly(app);

    ask = holdQuestions(service);
    await app.open('/lumenova');
    await app.tap('Become a member');
    await app.tap(/^Confirm$/);
    await seeOnly(app, welcome);
    // It goes by itself after four seconds.
    await ask(app, 1000);
    await seeOnly(app, welcome);
    await seeOnly(app, 'How fresh was it?');
  },
);

journey('a newcomer is welcomed, then shown around', async ({ app, service }) => {
  await app.open();
  await app.askForCode(service.customer({ referralFlow: true }).phone);
  await app.enterCode();
  await app.chooseLocation();
  await seeOnly(app, 'Welcome! What should we call you?');
  await app.tap('Close');
  await seeOnly(app, 'How it works');
  await app.see('This is your wallet');
  await app.tap('Got it');
  await app.seeNo('This is your wallet');
  await app.tap('Got it');
  await seeOnly(app);
});
