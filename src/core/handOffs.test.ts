import { beforeEach, expect, test, vi } from 'vitest';
import { setOs } from '@/platform/os';
import { drawAlertsWith } from './alert';
import { openWhatsappByNo, sendOnWhatsApp, shareBranchOnWhatsapp } from './handOffs';

const openAddress = vi.hoisted(() => vi.fn());
const mayOpenNow = vi.hoisted(() => vi.fn());
vi.mock('@/platform/opener', () => ({ mayOpenNow, openAddress }));

beforeEach(() => {
  setOs('android');
  openAddress.mockReset().mockResolvedValue(true);
  mayOpenNow.mockReturnValue(true);
});

// An iPhone escapes all of an address again in which it finds one character that isn't.
test.each([
  ['a plain text stays readable', 'Hello from Asha', 'Hello from Asha', 'Hello%20from%20Asha'],
  ['a second field cannot be added', 'Hi&phone=91#x', 'Hi%26phone=91%23x', 'Hi%26phone%3D91%23x'],
  ['plus and percent signs survive', '2+1 at 50% off', '2%2B1 at 50%25 off', '2%2B1%20at%2050%25%20off'],
  ['what is escaped already stays', 'Fruit%20%26 veg', 'Fruit%20%26 veg', 'Fruit%20%26%20veg'],
])('%s', async (_, text, sent, sentByIphone) => {
  for (const [os, its] of [
    ['android', sent],
    ['ios', sentByIphone],
  ] as const) {
    setOs(os);
    await sendOnWhatsApp(text);
    expect(openAddress.mock.lastCall?.[0]).toBe(`whatsapp://send?text=${its}`);
    expect(await openWhatsappByNo('98&x', text)).toBe(true);
    expect(openAddress.mock.lastCall?.[0]).toBe(`whatsapp://send?text=${its}&phone=9198%26x`);
  }
});

test('without a number or a link nothing is opened', async () => {
  expect(await openWhatsappByNo(null, 'Hi')).toBe(false);
  await shareBranchOnWhatsapp({ share_msg: 'Hi' });
  expect(openAddress).not.toHaveBeenCalled();
});

test('a phone without WhatsApp says so', async () => {
  const alert = vi.fn();
  drawAlertsWith(alert);
  openAddress.mockResolvedValue(false);
  await shareBranchOnWhatsapp({ share_msg: 'Hi', deeplink: 'https://x.test/1' });
  expect(await openWhatsappByNo(98, 'Hi')).toBe(false);
  const message = 'Make sure WhatsApp installed on your device';
  expect(alert.mock.calls.map(([said]) => said)).toEqual([message, message]);
});

test('a chat that was long in coming opens with the next tap', async () => {
  const alert = vi.fn();
  drawAlertsWith(alert);
  mayOpenNow.mockReturnValue(false);
  const opened = openWhatsappByNo(98, 'Hi');
  const [message, tap] = alert.mock.lastCall!;
  expect([message, openAddress.mock.calls.length]).toEqual(['Your chat is ready.', 0]);
  tap();
  expect(await opened).toBe(true);
});
