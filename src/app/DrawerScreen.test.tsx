import '@/testing/api';
import { expect, test, vi } from 'vitest';
import type { DrawerSection } from '@/core/records/menu';
import { drawInApp, newStore } from '@/testing/app';
import { DrawerScreen } from './DrawerScreen';

test('a section or an entry that is empty leaves the rest of the menu', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const store = await newStore();
  const sections = [null, { icon_list: null }, { icon_list: [null, { id: 3, title: 'Your orders' }] }];
  store.dispatch({
    type: 'SET_DRAWER_SUCCESS',
    result: { success: true, header_data: {}, hamburger_data: sections as DrawerSection[] },
  });
  const page = await drawInApp(<DrawerScreen isOpen={false} navigation={{} as never} />, store);
  expect(page.textContent).toMatch(/Your orders.*Version/);
});
