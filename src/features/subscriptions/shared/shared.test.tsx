import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { subscriptionConstantsApi } from '@/core/api';
import type { SubscriptionModalButton } from '@/core/records/subscription';
import type { Store } from '@/store';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { placeButtons, QuestionSheet } from './QuestionSheet';
import { fetchTexts, selectTexts } from './texts';

vi.mock('@/core/analytics/services');

let store: Store;
beforeEach(async () => {
  store = await newStore({ access_token: 'token' });
});

const [end, pause, third]: SubscriptionModalButton[] = [
  { text: 'End it', subs_action_id: 3 },
  { text: 'Pause', subs_action_id: 1 },
  { text: 'Third' },
];

test('a question has room for two buttons, and is never without one', () => {
  expect(placeButtons([end!])).toEqual({ right: end });
  expect(placeButtons([end!, pause!, third!])).toEqual({ left: end, right: pause });
  expect(placeButtons()).toEqual({ right: { text: 'OK' } });
});

test('a question closes before its answer acts, since that may bring the next one', async () => {
  const did: string[] = [];
  const actions = { 3: ({ text }: SubscriptionModalButton) => did.push(text) };
  const preview_data = { disclaimer_text: 'Refund', order_charges_text: 'Charge', order_charges: '₹6' };
  const data = { title: 'Sure?', buttons: [end!, pause!], preview_data };
  const page = await drawInApp(
    <QuestionSheet data={data} actions={actions} close={() => did.push('closed')} />,
    store,
  );
  // Amounts belong to something that was paid.
  expect(page.textContent).toContain('Refund');
  expect(page.textContent).not.toContain('Charge');
  await tap('End it');
  await tap('Pause');
  expect(did).toEqual(['closed', 'End it', 'closed']);
});

test('texts are asked for until they are there, and stay when new ones are lost', async () => {
  const ask = vi.mocked(subscriptionConstantsApi).mockResolvedValue({});
  const fetched = async () => {
    fetchTexts(store);
    await new Promise((done) => setTimeout(done));
    return selectTexts(store.getState());
  };
  expect(await fetched()).toEqual({});
  const constant_info = { listing_header: 'Mine' };
  ask.mockResolvedValue({ success: true, constant_info });
  expect(await fetched()).toEqual(constant_info);
  await fetched();
  expect(ask).toHaveBeenCalledTimes(2);
  store.dispatch({ type: 'FETCH_SUBSCRIPTION_SUCCESS', result: {} as never });
  expect(selectTexts(store.getState())).toEqual(constant_info);
});
