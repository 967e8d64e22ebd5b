import { expect } from 'vitest';
import type { Service } from '../service/main.ts';
import { dayAfter, slotOf } from '../service/world/days.ts';
import type { Person } from '../service/world/people/people.ts';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

const MILK = 5010; // ₹32 for subscribers
const START = /^(Subscribe {2}|Add ₹\d+ and subscribe)/;
const ACTIVATE = 'subscription/activate';

async function subscribeTo(app: Customer, { phone }: Person, product = MILK): Promise<void> {
  await app.signIn(phone);
  await app.open(`/?ScreenName=Subscription&prodId=${product}`);
  await app.see(START);
}

async function openMine(app: Customer, { phone }: Person): Promise<void> {
  await app.signIn(phone);
  await app.open('/my-subscription');
  await app.see('Your subscriptions');
}

/** On the payment screen, by the partner's page. */
async function pay(app: Customer): Promise<void> {
  await app.tap('Net banking');
  await app.answerPartner();
}

const sent = (service: Service, path: string) => service.received(path).map(({ body }) => body);

journey('milk every other day, from the first look to the list', async ({ app, service }) => {
  service.set({ packed: false });
  const leela = service.customer({ name: 'Leela Menon' }); // ₹500
  await subscribeTo(app, leela);
  await app.hear('Subscribe');
  await app.tap('Alternate days');
  await app.tap('One more');
  await app.see('Subscribe  ·  ₹256 a week');
  const answer = service.next(ACTIVATE).hold();
  await app.hurry(START);
  await answer.arrived;
  answer.release();
  await app.see('Your subscription has started');
  await app.hear('Subscribed');
  expect(sent(service, ACTIVATE)).toMatchObject([{ subscription_type: 3, quantity: 2, prod_id: MILK }]);
  expect(service.moved(leela, 'cash')).toEqual([]);
  await app.tap('My subscriptions');
  await app.see('Alternate days');
  await app.hear('My subscriptions');
  await app.tap('Edit Cow Milk');
  await app.hear('Edit subscription');
});

journey(
  'a short wallet is topped up on the way, and the subscription follows once',
  async ({ app, service }) => {
    service.set({ packed: false });
    const pooja = service.customer({ wallet: 50 });
    await subscribeTo(app, pooja);
    await app.tap('Add ₹174 and subscribe');
    await app.see('Net banking');
    await app.back();
    await app.see('Add ₹174 and subscribe');
    expect(sent(service, ACTIVATE)).toEqual([]);

    await app.tap('Add ₹174 and subscribe');
    await pay(app);
    await app.see('Your subscription has started');
    expect(sent(service, ACTIVATE)).toHaveLength(1);
    expect(service.moved(pooja, 'cash')).toEqual([174]);
  },
);

journey('money that has come without a word is not asked for again', async ({ app, service }) => {
  service.set({ packed: false });
  const pooja = service.customer({ wallet: 50 });
  await subscribeTo(app, pooja);
  await app.tap('Add ₹174 and subscribe');
  service.next('recharge/status').answer('Bad gateway', 502);
  await pay(app);
  await app.see('Ohh! Something went wrong.');
  await app.back();
  await app.see('Subscribe  ·  ₹224 a week');
  expect(service.moved(pooja, 'cash')).toEqual([174]);
});

journey('a choice whose price is lost is taken back', async ({ app, service }) => {
  service.set({ packed: false });
  await subscribeTo(app, service.customer({ name: 'Leela Menon' }));
  service.next('type/info', 9).drop();
  await app.tap('One more');
  await app.see(/something went wrong/i);
  await app.see('Subscribe  ·  ₹224 a week');
});

journey('an activation whose answer is lost is neither forgotten nor repeated', async ({ app, service }) => {
  service.set({ packed: false });
  await subscribeTo(app, service.customer({ name: 'Leela Menon' }));
  // A browser asks again by itself when a connection breaks.
  service.next(ACTIVATE, 9).loseAnswer();
  await app.tap(START);
  await app.see('Edit subscription');
  await app.see('Subscribed');
});

journey('a week of changes, each once', async ({ app, service }) => {
  service.set({ packed: false });
  const ramesh = service.customer({ wallet: 60 }); // Two milks at ₹32, and bread.
  await openMine(app, ramesh);
  await app.see('Recharge');

  await app.hurry('Skip Cow Milk');
  await app.see(/^No delivery on/);
  await app.tap('Resume Cow Milk');
  await app.see('One more Cow Milk');

  await app.tap('One more Cow Milk');
  await app.see('CONFIRM');
  await app.tap('One more Cow Milk');
  await app.tap('ADD ₹4 & CONTINUE');
  await app.type('Amount', '100');
  await pay(app);
  await app.see('Updated');
  expect(sent(service, 'update/quant')).toMatchObject([{ quantity: 4 }]);
  expect(service.moved(ramesh, 'cash')).toEqual([100]);

  await app.tap('End Cow Milk');
  // While the message about the packs is still there, and doesn't cover the question.
  await app.page.getByRole('button', { name: 'End it' }).tap({ timeout: 8000 });
  await app.see('Subscription ended');
  await app.seeNo('End Cow Milk');
});

journey('a holiday of four weeks, and the question about a packed delivery', async ({ app, service }) => {
  service.set({ packed: true });
  const asha = service.customer({ name: 'Asha Rao' });
  await openMine(app, asha);
  await app.tap('Pause Cow Milk');
  await app.see('Select start date');
  await app.hear('Pause subscription');
  const [from, to] = [1, 28].map((days) => dayAfter(Date.now(), days));
  await pickDay(app, from!);
  await app.see('Select end date');
  await pickDay(app, to!);
  await app.tap(/^Pause$/);
  // Two packs for ₹64 are in the bag.
  await app.see("Tomorrow's delivery is packed");
  await app.see('₹58');
  expect(service.moved(asha, 'cash')).toEqual([]);
  await app.tap('Continue');
  await app.see(/^Paused from/);
  expect(service.moved(asha, 'cash')).toEqual([-6]);
  expect(sent(service, 'POST /api/kelvosubscription/pause')).toMatchObject(
    Array(2).fill({ holiday_start_slot: slotOf(from!), holiday_end_slot: slotOf(to!) }),
  );
  // Its holiday ends, but tomorrow's bags are closed.
  await app.tap('Resume Cow Milk');
  await app.see(/^No delivery on/);
  await app.tap('Resume Cow Milk');
  await app.tap('Add for ₹6');
  await app.see('Skip Cow Milk');
  expect(service.moved(asha, 'cash')).toEqual([-6, -6]);
});

journey(
  'who lacks a flat number is asked for it, and then subscribes and resumes',
  async ({ app, service }) => {
    service.set({ packed: false });
    const omar = service.customer({ name: 'Omar Sheikh' });
    await subscribeTo(app, omar, 5120);
    await completeAddress(app);
    await app.tap(START);
    await app.see('Your subscription has started');
    await app.tap('My subscriptions');
    await app.tap('Resume Cow Milk');
    await app.see('Skip Cow Milk');
  },
);

journey(
  'without a connection nothing changes, and afterwards everything is there',
  async ({ app, service }) => {
    service.set({ packed: false });
    await openMine(app, service.customer({ name: 'Asha Rao' }));
    await app.loseConnection();
    await app.see(/You are offline/);
    await app.tap('Skip Cow Milk');
    await app.tap('One more Cow Milk');
    await app.seeNo('CONFIRM');
    expect(sent(service, 'POST /api/kelvosubscription')).toEqual([]);
    await app.regainConnection();
    await app.seeNo(/You are offline/);
    await app.tap('Skip Cow Milk');
    await app.see(/^No delivery on/);
  },
);

/** The point on the map first, then the door. */
async function completeAddress(app: Customer): Promise<void> {
  await app.page.getByRole('button', { name: 'Complete your address' }).tap();
  await app.tap(/^Confirm$/);
  await app.tap('Tower / Block');
  await app.tap('Tower 2');
  await app.type(/^Flat/, '304');
  await app.tap(/^7\sAM/);
  await app.tap('Add delivery address');
  await app.seeNo('Add delivery address');
}

/** "05 March", in whichever month the calendar is. */
async function pickDay(app: Customer, time: number): Promise<void> {
  const day = new Date(time + 12 * 3_600_000);
  const name = `${String(day.getUTCDate()).padStart(2, '0')} ${day.toLocaleString('en', { month: 'long', timeZone: 'UTC' })}`;
  if (!(await app.page.getByRole('button', { name }).isVisible())) await app.tap('Next month');
  await app.tap(name);
}
