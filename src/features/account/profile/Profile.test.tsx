/*
 * Draws the whole profile against a test store and faked service answers, to see when the
 * preference editor opens by itself. An address alone must not open it, an address with the
 * visibility flag must, and a second address after closing must not. It also checks that the title
 * in the drawer's answer is not taken for a name.
 */
import '@/testing/api';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { fetchDeliveryPreferenceData, fetchDrawerData } from '@/core/api';
import type { ScreenProps } from '@/core/navigation';
import { ActionCreators } from '@/store';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { Profile } from './Profile';

vi.stubGlobal('fetch', async () => new Response('{}'));
// Takes the editor's place: its label tells whether it is open, and its click calls hidePreference
// as closing would.
vi.mock('@/features/cart/preferences', () => ({
  DeliveryPreferenceUpdateModal: ({ hidePreference }: { hidePreference: () => void }) => (
    <button type="button" aria-label="Close the editor" onClick={hidePreference} />
  ),
}));

test('an address that asks for preferences opens their editor once, and nobody is called Kelvo', async () => {
  vi.mocked(fetchDeliveryPreferenceData).mockResolvedValue({});
  vi.mocked(fetchDrawerData).mockResolvedValue({ success: true, header_data: { title: 'Kelvo' } });
  const store = await newStore({ access_token: 'token' });
  const props = { navigation: { canGoBack: () => true } } as unknown as ScreenProps<'Profile'>;
  const page = await drawInApp(<Profile {...props} />, store);
  const isEditorOpen = () => page.querySelector('[aria-label="Close the editor"]') !== null;
  const saveAddress = () =>
    act(async () => {
      const result = { success: true, address: { flat_no: '12', block: 'B' } };
      store.dispatch({ type: 'FETCH_ADDRESS_DETAIL_SUCCESS', result });
    });

  await saveAddress();
  expect(page.textContent).toContain('12, B');
  expect(page.textContent).toContain('Add your name');
  expect(isEditorOpen()).toBe(false);

  await act(async () => void store.dispatch(ActionCreators.setPrefrenceVisibility(true)));
  await tap('Close the editor');
  // openEditor has withdrawn the request by now, so another address must find nothing left to open
  // the editor.
  await saveAddress();
  expect(isEditorOpen()).toBe(false);
});
