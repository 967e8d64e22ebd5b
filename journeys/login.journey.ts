import { expect } from 'vitest';
import type { Customer } from './customer.ts';
import { journey } from './journey.ts';

const HOME = 'HamburgerMenuTouchable';
const ASHA = '9000000001';

/** What is seen after the number, and what after each try to enter the code. */
const signIns: { phone: string; asked?: string; entered?: (string | RegExp)[]; requests?: number }[] = [
  { phone: ASHA, entered: [HOME] },
  { phone: '9000000003', entered: [HOME], requests: 2 },
  { phone: '9000000004', asked: "Your phone's clock seems to be off.", requests: 4 },
  { phone: '9000000005', asked: "We couldn't send the OTP just now." },
  { phone: '9000000006', entered: ["We couldn't check the OTP just now.", HOME] },
  { phone: '9000000007', asked: 'Please log in with an earlier number.' },
  { phone: '9000000009', entered: ['Ohh! Something went wrong.'] },
];

for (const { phone, asked, entered = [], requests = 1 } of signIns) {
  journey(`${phone} signs in`, async ({ app, service }) => {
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
  service.next('submit/otp').hold();
  await app.enterCode();
  await app.seeNo('Incorrect OTP');
});
