import { beforeAll, expect, test } from 'vitest';
import { buildWhenNeeded, OUT } from '../scripts/build.ts';
import { startService } from '../service/main.ts';
import { DEMO_CODE } from '../service/world/people/people.ts';
import { failures, Phone } from './phone.ts';

// The same two that `npm test` makes before.
beforeAll(() => buildWhenNeeded(['android', 'ios']), 10 * 60_000);

test('on the phone, too, a customer signs in, shops and orders', async ({ onTestFinished }) => {
  const service = await startService({ port: 0, app: OUT, control: true });
  onTestFinished(() => service.close());
  const phone = new Phone(service.address);
  await phone.see('Skip');
  await phone.tap('Phone number');
  await phone.type('Phone number', '9000000001');
  await phone.tap('Get OTP');
  await phone.type('OTP', DEMO_CODE);
  await phone.tap('Verify');
  await phone.add('Potato', 4);
  await phone.tap('View Cart');
  await phone.tap(/^Place Order/);
  await phone.see(/^Order ID/);
  expect(service.received('order/place')).toHaveLength(1);
  expect(failures).toEqual([]);
});
