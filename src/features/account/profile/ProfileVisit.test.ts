/*
 * Checks when the answer to a deletion request may still open the next screen: once for two taps,
 * and not at all if the customer has meanwhile closed the menu or gone elsewhere.
 */
import '@/testing/api';
import { expect, test, vi } from 'vitest';
import { fetchDeleteData } from '@/core/api';
import { navigate } from '@/core/navigation';
import { newStore } from '@/testing/app';
import { createProfileVisit, openDeletion, type ProfileVisit, toggleMenu } from './ProfileVisit';

vi.mock('@/core/navigation', () => ({ navigate: vi.fn() }));

const isFocused = vi.fn();

test.each<[string, times: number, (visit: ProfileVisit) => void]>([
  ['who waits for it', 1, () => {}],
  ['who has closed the menu', 0, toggleMenu],
  ['who is on another screen', 0, () => void isFocused.mockReturnValue(false)],
])('after two taps the way out opens for %s: %i times', async (_, times, goOn) => {
  vi.mocked(navigate).mockClear();
  isFocused.mockReturnValue(true);
  vi.mocked(fetchDeleteData).mockResolvedValue({ success: true });
  const visit = createProfileVisit(await newStore({ access_token: 't' }), { isFocused });
  toggleMenu(visit);
  const asked = [openDeletion(visit), openDeletion(visit)];
  // Runs before the answer is taken up, so openDeletion meets the changed menu or focus only after
  // its await.
  goOn(visit);
  await Promise.all(asked);
  expect(navigate).toHaveBeenCalledTimes(times);
});
