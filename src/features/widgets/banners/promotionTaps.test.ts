import '@/testing/api';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { BannerElement } from '@/core/records/feed';
import { bannerClicked } from './bannerClicked';
import { bannerPress } from './promotionTaps';

const host = {
  addProduct: vi.fn(),
  removeProduct: vi.fn(),
  bannerClick: vi.fn(),
  btnClick: vi.fn(),
};
const tap = (banner: BannerElement, position = 2) => bannerPress(host, banner, position);
const offer: BannerElement = { landing_page: 'app', action_details: { action_id: 24 } };

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  bannerClicked.val = false;
});
afterEach(() => {
  vi.useRealTimers();
});

test.each<[string, BannerElement, typeof host.btnClick | undefined]>([
  ['a link', { ...offer, link: 'https://shop.example/story' }, host.bannerClick],
  ['a page of the app', offer, host.btnClick],
  ['nothing', { action_details: { action_id: 24 } }, undefined],
])('a promotion with %s', (_, banner, called) => {
  tap(banner);
  for (const handler of [host.bannerClick, host.btnClick]) {
    if (handler === called) expect(handler).toHaveBeenCalledExactlyOnceWith(banner, 2);
    else expect(handler).not.toHaveBeenCalled();
  }
});

test('a second tap opens no second page, but one that led nowhere leaves the others alive', () => {
  tap(offer);
  vi.advanceTimersByTime(900);
  tap(offer);
  expect(host.btnClick).toHaveBeenCalledOnce();
  vi.advanceTimersByTime(100);
  tap(offer);
  expect(host.btnClick).toHaveBeenCalledTimes(2);

  // Back at once: the first tap's second doesn't cut that of the next one short.
  vi.advanceTimersByTime(500);
  bannerClicked.val = false;
  tap(offer);
  vi.advanceTimersByTime(600);
  tap(offer);
  expect(host.btnClick).toHaveBeenCalledTimes(3);
});

test('a promotion without an action can be tapped again and again', () => {
  const quiet = { ...offer, action_details: { action_id: 0 } };
  tap(quiet);
  tap(quiet);
  expect(host.btnClick).toHaveBeenCalledTimes(2);
});
