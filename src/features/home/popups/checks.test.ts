import '@/testing/api';
import { expect, test, vi } from 'vitest';
import { fetchDeliveryPreferenceData } from '@/core/api';
import { newStore } from '@/testing/app';
import { createHomeVisit } from '../HomeVisit';
import { twoSlotPopUpApi } from './checks';

test('a popup that waits for its new choices goes on only with them', async () => {
  const data = { popup_show: true, slots: [{ id: 2, text: '6 AM' }] };
  vi.mocked(fetchDeliveryPreferenceData).mockResolvedValue({ success: true, data });
  const home = createHomeVisit(await newStore({ access_token: 'token' }));
  await twoSlotPopUpApi(home);
  expect(home.state.now.twoSlotData).toBe(data);
});
