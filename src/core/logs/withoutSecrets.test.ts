import { expect, test } from 'vitest';
import { withoutSecrets } from './withoutSecrets';

const failures = {
  android: "Cannot read property 'access_token' of null",
  browser: "Cannot read properties of null (reading 'otp')",
};

test.each([
  [
    { data: { txnToken: 't', orderId: 1 }, list: [{ trans_hash: 'h', amount: 2 }] },
    { data: { orderId: 1 }, list: [{ amount: 2 }] },
  ],
  [{ headers: { 'access-token': 't', uuid: 'u' } }, { headers: { uuid: 'u' } }],
  [
    { text: '{"otp" : 1234}', note: 'Your otp: wait for it' },
    { text: undefined, note: 'Your otp: wait for it' },
  ],
  [JSON.stringify({ inner: JSON.stringify({ accessToken: 't' }) }), undefined],
  [failures, failures],
  [null, null],
])('%j', (value, safe) => {
  expect(withoutSecrets(value)).toEqual(safe);
});
