import { DrawerActions } from '@react-navigation/native';
import { act } from 'react';
import { Text } from 'react-native';
import { legacy_createStore as createStore } from 'redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { readData } from '@/core/logs/debugLog';
import { currentRouteName, goBack, navigate, navigationRef, openDrawer } from '@/core/navigation';
import { ActionCreators, type Store } from '@/store';
import { rootReducer } from '@/store/rootReducer';
import { drawInApp } from '@/testing/app';
import { Navigator } from './Navigator';

const { loadOrder, loadCategory, loadHeader } = vi.hoisted(() => ({
  loadOrder: vi.fn(async () => () => null),
  loadCategory: vi.fn(),
  loadHeader: vi.fn(),
}));

vi.mock('./Header', async () => {
  await loadHeader();
  return { Header: () => <Text>The title bar</Text> };
});
vi.mock('./DrawerScreen', () => ({ DrawerScreen: () => <Text>The menu</Text> }));
vi.mock('./routeTable', async () => {
  const load = async () => () => <Text>A screen</Text>;
  const names = [
    'Home',
    'Cart',
    'Payment',
    'CashWallet',
    'CashWalletHistory',
    'RewardWallet',
    'RewardWalletHistory',
    'PopUp',
  ];
  return {
    routeTable: {
      ...Object.fromEntries(names.map((name) => [name, { load }])),
      Orders: { load, next: 'Order Details' },
      'Order Details': { load: loadOrder },
      CategoryDetail: {
        load: loadCategory.mockImplementation(load),
        getId: ({ item }: { item: { id: number } }) => item.id,
      },
    },
  };
});

let store: Store;
let page: HTMLElement;
beforeEach(async () => {
  store = createStore(rootReducer);
  page = await drawInApp(<Navigator />, store);
});

async function go(...steps: (() => void)[]): Promise<void> {
  for (const step of steps) await act(async () => step());
}
const category = (id: number) => () => navigate('CategoryDetail', { item: { id } });
const mainStack = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map((route) => route.name);

test('a page whose code was lost has a way back, and comes by itself with the connection', async () => {
  loadCategory.mockRejectedValueOnce(new Error('offline'));
  await go(category(1));
  expect(page.textContent).toContain("couldn't be loaded");
  expect(page.querySelector('[aria-label=Back]')).not.toBeNull();
  const isFromNetInfo = { shouldRefreshFeed: true, isFromNetInfo: true };
  await go(() => store.dispatch(ActionCreators.shouldRefreshFeed(isFromNetInfo)));
  expect(page.textContent).not.toContain("couldn't be loaded");
});

test('a title bar whose code was lost comes later, and costs nothing else', async () => {
  vi.useFakeTimers();
  loadHeader.mockRejectedValueOnce(new Error('offline'));
  await go(() => navigate('PopUp'));
  await vi.waitFor(async () => {
    await act(() => vi.advanceTimersByTimeAsync(2000));
    expect(page.textContent).toContain('The title bar');
  }, 5000);
  vi.useRealTimers();
  expect(loadHeader).toHaveBeenCalledTimes(2);
});

test('returns to a screen that is open, and opens other content as a page of its own', async () => {
  await go(category(1), () => navigate('Cart'), category(2));
  expect(mainStack()).toEqual(['Home', 'CategoryDetail', 'Cart', 'CategoryDetail']);
  await go(category(1));
  expect(mainStack()).toEqual(['Home', 'CategoryDetail']);
  await go(() => navigate('Home'));
  expect(mainStack()).toEqual(['Home']);
});

test('the menu closes when a screen is opened from it', async () => {
  const isOpen = () =>
    JSON.stringify(navigationRef.getRootState()).includes('"type":"drawer","status":"open"');
  await go(openDrawer);
  expect(isOpen()).toBe(true);
  await go(() => navigate('Cart'));
  expect([isOpen(), currentRouteName()]).toEqual([false, 'Cart']);
});

test('a wallet opens in the stack that asks, and Back leads home from the first screen of any', async () => {
  await go(() => navigate('Payment'));
  expect(mainStack()).toEqual(['Home', 'Payment']);
  await go(goBack, () => navigationRef.dispatch(DrawerActions.jumpTo('Wallet')));
  expect([mainStack(), currentRouteName()]).toEqual([['Home'], 'Payment']);
  await go(goBack);
  expect(currentRouteName()).toBe('Home');
  await go(goBack);
  expect(currentRouteName()).toBe('Home');
});

test('a name that no screen has changes nothing', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await go(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'MembershipScreen' } }));
  expect(mainStack()).toEqual(['Home']);
});

test('the debug log follows every change of the screen, the way back too', async () => {
  const before = JSON.parse(`[${(await readData()) ?? ''}]`).length;
  await go(() => navigate('Cart'), goBack);
  const entries = JSON.parse(`[${await readData()}]`).slice(before);
  expect(entries).toEqual([{ 'Navigated to': 'Cart' }, { 'Navigated to': 'Home' }]);
});

test('the code of what a screen mostly opens is there before the tap', async () => {
  expect(loadOrder).not.toHaveBeenCalled();
  await go(() => navigate('Orders'));
  await vi.waitFor(() => expect(loadOrder).toHaveBeenCalledOnce());
});
