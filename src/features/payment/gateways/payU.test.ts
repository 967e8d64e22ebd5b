/*
 * Checks the plain functions behind PayU's gateway: the builders of its two requests and the
 * reading of its answer. Both builders get the same order, changed only where a case needs it, and
 * no checkout is opened.
 */
import { afterEach, expect, test } from 'vitest';
import type { PayUData } from '@/core/records/payment';
import { setOs } from '@/platform/os';
import { getPayUParams, getPayuParam, getTransactionIDFromPayu, readPayUAnswer } from './payU';

// The platform is shared by all tests, so one that switches to iOS would otherwise change the
// fields that later tests see.
afterEach(() => setOs('android'));

const data: PayUData = {
  key: 'merchant',
  trans_id: 'T1',
  amount: 250,
  product_info: 'Wallet recharge',
  firstname: 'Asha',
  email: 'asha@kelvo.test',
  phone: '9000000001',
  surl: 'https://pay/well',
  furl: 'https://pay/badly',
  environment: 1,
  trans_hash: 'payment hash',
  payu_post_url: 'https://pay/post',
  payment_related_details_hash: 'details hash',
  payment_type: 'NB',
};

test("PayU's screen gets texts, and the hashes of the service", () => {
  // var1 is added because userCredential comes from it. Its 9 differs from the order's phone,
  // which shows that the credential isn't put together from key and phone as in the UPI request.
  const { payUPaymentParams, payUCheckoutProConfig } = getPayUParams({ ...data, var1: 'merchant:9' });
  expect(payUPaymentParams).toEqual({
    key: 'merchant',
    transactionId: 'T1',
    amount: '250',
    productInfo: 'Wallet recharge',
    firstName: 'Asha',
    email: 'asha@kelvo.test',
    phone: '9000000001',
    ios_surl: 'https://pay/well',
    android_surl: 'https://pay/well',
    ios_furl: 'https://pay/badly',
    android_furl: 'https://pay/badly',
    environment: '1',
    userCredential: 'merchant:9',
    additionalParam: {
      payment_related_details_for_mobile_sdk: 'details hash',
      vas_for_mobile_sdk: '',
      payment: 'payment hash',
    },
  });
  // The order of payment modes is filled on iOS only, so it is empty here.
  expect(payUCheckoutProConfig).toMatchObject({
    cartDetails: [{ Order: '250' }],
    enforcePaymentList: [{ payment_type: 'NB' }],
    paymentModesOrder: [],
  });
  // Only the number 1 becomes '1'; 0, the text '1' and a missing value all become '0'.
  const tests = [0, '1', undefined].map((environment) => getPayUParams({ ...data, environment } as PayUData));
  expect(tests.map((params) => params.payUPaymentParams.environment)).toEqual(['0', '0', '0']);
});

test('the chosen UPI app is named in the field of its platform', () => {
  expect(getPayuParam(data, 'com.app')).toMatchObject({
    transaction_id: 'T1',
    user_credentials: 'merchant:9000000001',
    hashes: { payment: 'payment hash' },
    environment: 1,
    package_name: 'com.app',
    intent_app: null,
  });
  // On iOS the app moves from package_name to intent_app, and environment turns from the number 1
  // into a text.
  setOs('ios');
  const onIphone = { environment: '1', package_name: null, intent_app: 'gpay' };
  expect(getPayuParam(data, 'gpay')).toMatchObject(onIphone);
});

// The inner id wins unless it is empty or missing. Texts that hold null or no JSON, and no text at
// all, give undefined instead of throwing.
test.each([
  ['{"txnid":"outer","result":{"txnid":"inner"}}', 'inner'],
  ['{"txnid":"outer","result":{"txnid":""}}', 'outer'],
  ['{"txnid":"outer"}', 'outer'],
  ['{}', undefined],
  ['null', undefined],
  ['<html>', undefined],
  [undefined, undefined],
])('PayU answers %s: the payment is %s', (text, id) => {
  expect(getTransactionIDFromPayu(readPayUAnswer(text))).toBe(id);
});
