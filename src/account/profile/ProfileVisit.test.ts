/*
 * Checks that asking twice for the deletion screen navigates once, and not at all when the menu
 * has been closed or the screen left in the meantime. Each row gives what happens while the
 * requests are under way and how many navigations are expected.
 */
import '@/testing/api';
import { expect, test, vi } from 'vitest';
import { fetchDeleteData } from '@/core/api';
import { navigate } from '@/core/navigation';
import { newStore } from '@/testing/app';
import { createProfileVisit, openDeletion, type ProfileVisit, toggleMenu } from './ProfileVisit';

vi.mock('@/core/navigation', () => ({ navigate: vi.fn() }));

const isFocused = vi.fn();

test.each<[string, (visit: ProfileVisit) => void, number]>([
  ['who waits for it', () => {}, 1],
  ['who has closed the menu', toggleMenu, 0],
  ['who is on another screen', () => void isFocused.mockReturnValue(false), 0],
])('the way out opens once for %s: %#', async (_, goOn, times) => {
  vi.mocked(navigate).mockClear();
  // Set anew for each row, since a row may leave it at false.
  isFocused.mockReturnValue(true);
  vi.mocked(fetchDeleteData).mockResolvedValue({ success: true });
  const visit = createProfileVisit(await newStore({ access_token: 't' }), { isFocused });
  toggleMenu(visit);
  // Both calls start before either is awaited, so goOn runs while they are pending.
  const asked = [openDeletion(visit), openDeletion(visit)];
  goOn(visit);
  await Promise.all(asked);
  expect(navigate).toHaveBeenCalledTimes(times);
});
