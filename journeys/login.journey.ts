import { expect } from 'vitest';
import { people } from '../service/world/people/people.ts';
import { Customer } from './customer.ts';
import { journey } from './journey.ts';

const HOME = 'Menu';
const ASHA = '9000000001';
const RAHUL = '9000000005';

/** What is seen after the number, and after each time that the code is entered. */
const signIns: { phone: string; asked?: string; entered?: string[]; requests?: number }[] = [
  { phone: ASHA, entered: [HOME] },
  { phone: '9000000003', entered: [HOME], requests: 2 },
  { phone: '9000000004', asked: "Your phone's clock seems to be off.", requests: 6 },
  { phone: RAHUL, asked: "We couldn't send the OTP." },
  { phone: '9000000006', entered: ["We couldn't verify the OTP.", HOME] },
  { phone: '9000000007', asked: 'Please log in with a number you have used before.' },
  { phone: '9000000009', entered: ['Ohh! Something went wrong.'] },
];

for (const { phone, asked, entered = [], requests = 1 } of signIns) {
  const person = people.find((one) => one.phone === phone);
  journey(`signing in shows ${person?.shows}`, async ({ app, service }) => {
    // As many as before the launch configuration has come.
    service.set({ remoteConstants: { commonConstant: { retry_otp_count: 5 } } });
    await app.open();
    await app.askForCode(phone);
    if (asked) await app.see(asked);
    for (const words of entered) {
      await app.enterCode();
      await app.see(words);
    }
    expect(service.received('otp/secure')).toHaveLength(requests);
  });
}

journey('a wrong code is told once, and the next one is taken', async ({ app, service }) => {
  await app.open();
  await app.askForCode(ASHA);
  await app.enterCode('4321');
  await app.see('Incorrect OTP');
  const check = service.next('submit/otp').hold();
  await app.enterCode();
  await app.seeNo('Incorrect OTP');
  check.release();
  await app.see(HOME);
});

journey('without a connection each step says so, and works when it is back', async ({ app }) => {
  await app.open();
  await app.tap('Phone number');
  await app.type('Phone number', ASHA);
  await app.loseConnection();
  await app.tap('Get OTP');
  await app.see('Ohh! Something went wrong.');
  await app.regainConnection();
  await app.tap('Change');
  await app.tap('Get OTP');
  await app.see(/Resend OTP in/);
  await app.loseConnection();
  await app.enterCode();
  await app.see('Ohh! Something went wrong.');
  await app.regainConnection();
  await app.tap(/^Verify$/);
  await app.see(HOME);
});

journey('an answer to the number before says nothing about this one', async ({ app, service }) => {
  await app.open();
  const late = service.next('otp/secure').hold();
  await app.askForCode(RAHUL);
  await late.arrived;
  await app.tap('Change');
  await app.type('Phone number', ASHA);
  await app.tap('Get OTP');
  await app.see('OTP sent by SMS');
  late.release();
  await app.page.waitForResponse(/otp.secure/);
  await app.see(/Resend OTP in/);
  await app.enterCode();
  await app.see(HOME);
});

journey('Back leads from the code to the number, and from there to the start', async ({ app }) => {
  await app.open();
  await app.askForCode(ASHA);
  await app.see('Verify your number');
  await app.back();
  expect(await app.read('Phone number')).toBe(ASHA);
  await app.back();
  await app.tap('Phone number');
  expect(await app.read('Phone number')).toBe('');
  await app.back();
  await app.see('+91 Phone number');
});

journey('two quick taps are one', async ({ app, service }) => {
  await app.open();
  await app.tap('Phone number');
  await app.type('Phone number', ASHA);
  await app.find('Get OTP').first().dblclick();
  await app.type('OTP', '1234');
  service.next('submit/otp').delay(300);
  await app
    .find(/^Verify$/)
    .first()
    .dblclick();
  await app.see(HOME);
  expect(service.received('otp/secure')).toHaveLength(1);
  expect(service.received('submit/otp')).toHaveLength(1);
});

journey('the wait for another code goes on while the phone sleeps', async ({ app, service }) => {
  await app.page.clock.install();
  await app.open();
  await app.askForCode(ASHA);
  // While a request is under way, it would run out of time too.
  await app.see('OTP sent by SMS');
  await app.see(/Resend OTP in \d+ sec/);
  await app.page.clock.fastForward('01:00');
  await app.tap(/^Call$/);
  await app.see('We are calling you with your OTP');
  await app.see(/Resend OTP in \d+ sec/);
  expect(
    service.received('otp/secure').map(({ body }) => (body as { is_voice_otp: number }).is_voice_otp),
  ).toEqual([0, 1]);
});

journey('a guest looks around, and comes back to sign in', async ({ app }) => {
  // Without the intro to the choice of a place, which Back would only end.
  await app.page.emulateMedia({ reducedMotion: 'reduce' });
  await app.open();
  await app.tap('Terms & Conditions');
  await app.page.waitForURL('**/tnc');
  await app.back();
  await app.tap('Skip');
  await app.page.waitForURL('**/delivery-location-options');
  await app.back();
  await app.tap('Skip');
  await app.chooseLocation();
  await app.see(HOME);
  await app.tap(HOME);
  await app.tap('Login');
  await app.askForCode(ASHA);
  await app.enterCode();
  await app.see(HOME);
});

journey('the next customer finds nothing of the last one', async ({ app, service }) => {
  const asha = service.customer({ phone: ASHA });
  const vikram = service.customer({ phone: '9000000003' });
  await app.signIn(asha.phone);
  await app.tap(HOME);
  await app.see(asha.name);
  await app.tap('Log out');
  await app.tap('Phone number');
  expect(await app.read('Phone number')).toBe('');
  await app.type('Phone number', vikram.phone);
  await app.tap('Get OTP');
  expect(await app.read('OTP')).toBe('');
  await app.enterCode();
  await app.tap(HOME);
  await app.see(vikram.name);
  await app.seeNo(asha.name);
  await expect.poll(() => app.kept()).not.toMatch(new RegExp(`${asha.name}|${asha.phone}`));
});

journey('somebody new gives a name and the code of a neighbour', async ({ app, service }) => {
  await app.open();
  await app.askForCode(service.customer({ referralFlow: true }).phone);
  await app.enterCode();
  await app.chooseLocation();
  await app.tap('Continue');
  await app.see('Please Enter Name');
  await app.type('Your name', ' Tara');
  await app.tap('Have a referral code?');
  await app.type('Referral code', 'NOBODY');
  await app.see('This code is not valid');
  await app.type('Referral code', 'FRESH100');
  await app.see('₹40 cashback on a recharge of ₹500');

  const call = 'POST /api/cons/registration/validate/referral';
  service.next(call).refuse({ message: 'Please try again.' });
  await app.tap('Continue');
  await app.see('Please try again.');
  await app.find('Continue').first().dblclick();
  await app.page.waitForURL('**/payment');
  await app.see('₹40 cashback in your reward wallet');
  expect(service.received(call).map(({ body }) => body)).toEqual(
    Array(2).fill({ name: 'Tara', referral_code: 'FRESH100', referral_flow: false, prod_id: 0 }),
  );
});

journey('a tap on the login page ends its trouble once the service is well', async ({ app, service }) => {
  await app.page.clock.install();
  service.next('signup/config', 99).refuse({});
  await app.open();
  await app.see('Phone number');
  // By itself it asks a few times, and then no more.
  await expect
    .poll(async () => {
      await app.page.clock.fastForward(2500);
      return service.received('signup/config').length;
    })
    .toBe(5);
  service.reset();
  await app.tap('Phone number');
  await app.see(/Technical difficulties/);
  await expect.poll(() => service.received('signup/config').length).toBe(1);
  await app.tap('Phone number');
  await app.type('Phone number', ASHA);
});

journey('two tabs have one cart and one customer', async ({ app, service }) => {
  await app.signIn(ASHA);
  const other = new Customer(await app.page.context().newPage(), service);
  await other.open();
  await other.see('Shop by category');
  await app.page.bringToFront();
  await app.add('Tomato');
  await other.page.bringToFront();
  await other.see('1 Item');
  await other.add('Cucumber');
  await other.tap(HOME);
  await other.tap('Log out');
  await app.page.bringToFront();
  await app.see('Phone number');
  await app.page.reload();
  await app.see('Phone number');
});
