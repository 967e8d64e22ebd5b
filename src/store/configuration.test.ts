import '@/testing/api';
import { expect, test, vi } from 'vitest';
import { fetchAppLaunchConfig } from '@/core/api';
import type { AppConfig } from '@/core/records/config';
import { ActionCreators } from '@/store';
import { newStore } from '@/testing/app';
import { loadAppLaunchConfig } from './configuration';

test('what a guest may do is forgotten when somebody signs in before the answer', async () => {
  const answers: ((answer: AppConfig) => void)[] = [];
  vi.mocked(fetchAppLaunchConfig).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const store = await newStore();
  const asGuest = loadAppLaunchConfig(store);
  store.dispatch(ActionCreators.setUserContext({ access_token: 'token' }));
  const asCustomer = loadAppLaunchConfig(store);
  const customers = { success: true, data: {}, launch_checks: { is_member: true } };
  answers[1]!(customers);
  answers[0]!({ success: true, data: {} });
  expect(await Promise.all([asGuest, asCustomer])).toEqual([undefined, customers]);
  expect(store.getState().appReducer.appConfig).toBe(customers);
});
