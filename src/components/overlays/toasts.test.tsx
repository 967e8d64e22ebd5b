import { act } from 'react';
import { legacy_createStore as createStore } from 'redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { NetworkState } from '@/platform/network';
import { ActionCreators } from '@/store';
import { rootReducer } from '@/store/rootReducer';
import { drawInApp } from '@/testing/app';
import { ProgressBarComponent } from './ProgressBarComponent';
import { StickyToastComponent } from './StickyToastComponent';
import { SubscriptionToastComponent } from './SubscriptionToastComponent';
import { ToastComponent } from './ToastComponent';
import { ToastComponentWithIcon } from './ToastComponentWithIcon';

const { network, remote } = vi.hoisted(() => ({
  network: { tell: (_: NetworkState) => {} },
  remote: {} as { no_internet_txt?: string },
}));
vi.mock('@/platform/network', () => ({
  watchNetwork: (_: string, tell: typeof network.tell) => {
    network.tell = tell;
    return () => {};
  },
}));
vi.mock('@/core/config/remoteConfig', () => ({ readRemoteValue: () => remote }));

const { showSnackBar, showSnackBarWithIcon, showSubscriptionSnackBar } = ActionCreators;

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

async function drawToasts() {
  const store = createStore(rootReducer);
  const page = await drawInApp(
    <>
      <ToastComponent />
      <ToastComponentWithIcon />
      <SubscriptionToastComponent />
    </>,
    store,
  );
  return {
    store,
    send: (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action)),
    wait: (ms: number) => act(() => vi.advanceTimersByTime(ms)),
    read: () => page.textContent,
  };
}

test.each([
  ['a plain toast', showSnackBar({ message: 'Hello' }), 3000],
  ['an icon toast', showSnackBarWithIcon({ message: 'Hello' }), 3000],
  ['an icon toast with its own time', showSnackBarWithIcon({ message: 'Hello', duration: 2000 }), 6000],
  ['a subscription toast', showSubscriptionSnackBar({ head: 'Hello' }), 16000],
  ['a short subscription toast', showSubscriptionSnackBar({ head: 'Hello', duration: 100 }), 200],
])('%s shows for its time and clears itself', async (_name, action, time) => {
  const { send, wait, read, store } = await drawToasts();
  send(action);
  wait(time - 1);
  expect(read()).toBe('Hello');
  wait(1);
  expect(read()).toBe('');
  const { snackBar, snackBarWithIcon, subscriptionSnackBar } = store.getState().appReducer;
  expect([snackBar, snackBarWithIcon, subscriptionSnackBar]).toEqual([null, null, null]);
});

test('a second message starts anew and has its full time', async () => {
  const { send, wait, read } = await drawToasts();
  send(showSnackBar({ message: 'First' }));
  wait(1500);
  send(showSnackBar({ message: 'Second' }));
  wait(2999);
  expect(read()).toBe('Second');
  wait(1);
  expect(read()).toBe('');
});

test('the first slice that holds a message decides, and all are cleared together', async () => {
  const { send, wait, read, store } = await drawToasts();
  send({ type: 'FETCH_PLACE_ORDER_ERROR', error: {} });
  expect(store.getState().checkoutReducer.snackBar).toBeTruthy();
  send(showSnackBar({ message: 'From the app' }));
  expect(read()).toBe('From the app');
  wait(3000);
  expect(read()).toBe('');

  send(showSnackBar({ message: '' }));
  send({ type: 'FETCH_PLACE_ORDER_ERROR', error: {} });
  expect(read()).toBe('');
});

test('a toast raised while sharing is never seen and still ends', async () => {
  const { send, wait, read, store } = await drawToasts();
  send(showSubscriptionSnackBar({ head: 'Hello', isfromWhatsappShare: true }));
  expect(read()).toBe('');
  wait(16000);
  expect(store.getState().appReducer.subscriptionSnackBar).toBeNull();
});

test('a request that counts takes the touches at once, and dims the screen a little later', async () => {
  const store = createStore(rootReducer);
  const page = await drawInApp(<ProgressBarComponent />, store);
  const send = (type: string) => act(() => void store.dispatch({ type } as never));
  const layer = () => page.querySelector('[aria-label=Loading]');
  send('SHOW_LOADER');
  send('COUPON_LIST_REQUEST');
  expect(layer()).toBeNull();
  send('FETCH_PLACE_ORDER_REQUEST');
  const veil = layer()?.firstElementChild as HTMLElement;
  expect(veil.style.opacity).toBe('0');
  act(() => vi.advanceTimersByTime(300));
  expect(veil.style.opacity).toBe('1');
});

test('the network banner has the words that came after the start', async () => {
  const page = await drawInApp(<StickyToastComponent />, createStore(rootReducer));
  act(() => vi.advanceTimersByTime(100));
  remote.no_internet_txt = 'No network here.';
  act(() => network.tell({ isConnected: false, isInternetReachable: false }));
  expect(page.textContent).toBe('No network here.');
});
