/*
 * Runs `findPhone` against a mocked position module and a mocked dialog, so that a row of the
 * table can play one course of permissions and taps. Answers and taps are queued before the call
 * and used up in order, then the position found and the visits to the settings are compared. A
 * second test runs the waits between late readings on fake timers.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { showDialog } from '@/components/overlays';
import {
  askForPosition,
  openPositionSettings,
  type PositionPermission,
  positionPermission,
  readPosition,
  turnPositionOn,
} from '@/platform/position';
import { findPhone } from './phonePosition';

// `askChoice` itself isn't mocked, so the button texts used below are the real ones.
vi.mock('@/components/overlays', () => ({ showDialog: vi.fn() }));
vi.mock('@/platform/position');

const fix = { latitude: 28, longitude: 77, accuracy: 10 };

beforeEach(() => {
  // Also drops queued answers that a test left over, so it has to come before the defaults below.
  vi.resetAllMocks();
  vi.useFakeTimers();
  vi.mocked(turnPositionOn).mockResolvedValue(true);
  vi.mocked(openPositionSettings).mockResolvedValue(true);
  vi.mocked(readPosition).mockResolvedValue(fix);
  // Vitest runs a function returned from here after the test.
  return () => void vi.useRealTimers();
});

// The columns are name, permission before, answers to the asking, buttons tapped, whether a
// position is found, and visits to the settings. "Blocked, and allowed in the settings" asks,
// hears "blocked", gets the tap on Settings, opens them once, asks again and hears "granted". A
// plain "denied" with the same tap asks again without opening them, hence its 0.
test.each<[string, PositionPermission, PositionPermission[], string[], boolean, number]>([
  ['allowed', 'granted', [], [], true, 0],
  ['allowed when asked', 'denied', ['granted'], [], true, 0],
  ['refused, and allowed after all', 'denied', ['denied', 'granted'], ['Settings'], true, 0],
  ['refused', 'denied', ['denied'], ['Cancel'], false, 0],
  ['allowed once more', 'blocked', ['granted'], [], true, 0],
  ['blocked, and allowed in the settings', 'blocked', ['blocked', 'granted'], ['Settings'], true, 1],
  ['blocked for good', 'blocked', ['blocked', 'blocked'], ['Settings'], false, 1],
  ['off, and turned on when told where', 'off', ['granted'], ['OK'], true, 0],
])('the phone is found when that is %s', async (_, before, answers, taps, isFound, settings) => {
  vi.mocked(positionPermission).mockResolvedValue(before);
  for (const answer of answers) vi.mocked(askForPosition).mockResolvedValueOnce(answer);
  for (const tap of taps) {
    vi.mocked(showDialog).mockImplementationOnce(({ buttons }) =>
      buttons?.find(({ text }) => text === tap)?.onPress?.(),
    );
  }
  expect(await findPhone()).toEqual(isFound ? fix : undefined);
  expect(openPositionSettings).toHaveBeenCalledTimes(settings);
});

test('a phone that needs time is asked four times', async () => {
  vi.mocked(positionPermission).mockResolvedValue('granted');
  vi.mocked(readPosition).mockResolvedValue('late');
  const found = findPhone();
  await vi.runAllTimersAsync();
  // One reading and three retries make 4; the fourth "late" ends the loop with undefined.
  expect([await found, vi.mocked(readPosition).mock.calls.length]).toEqual([undefined, 4]);
});
