/*
 * Checks the order in which `filmsFrom` puts a strip's films, and how `Films` plays them, moves
 * from one to the next and gives way to pictures. The real player is replaced by a stub that
 * writes its latest props into `phone`. The tests read source and pause from there, and call the
 * handlers in it as the player would. `phone` is shared by the tests, so `isInFront` is set back
 * before each one, along with a new store and a fake clock.
 */
import '@/testing/api';
import { act, type ComponentProps } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { ProductItem } from '@/core/records/product';
import type { VideoProps } from '@/platform/Video';
import { ActionCreators as make, type Store } from '@/store';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { Films } from './Films';
import { filmsFrom } from './productVideos';

/**
 * Hoisted, because Vitest moves the `vi.mock` calls above the imports; an ordinary constant
 * wouldn't exist yet when their factories use it.
 */
const phone = vi.hoisted(() => ({ player: undefined as VideoProps | undefined, isInFront: true }));
vi.mock('@/platform/Video', () => ({
  Video: (props: VideoProps) => {
    phone.player = props;
    return 'player';
  },
}));
vi.mock('@react-navigation/native', async (original) => ({
  ...(await original<object>()),
  // Only the focus is made up; the rest of the navigation library stays real, since the app around
  // the page may need it.
  useIsFocused: () => phone.isInFront,
}));

test('the tapped film comes first, and pictures are left out', () => {
  const item = (prod_id: number, video_id?: string): ProductItem => ({
    id: prod_id,
    prod_id,
    name: '',
    price: 1,
    is_video: Boolean(video_id),
    video_id,
  });
  const items = [item(1, 'a'), item(2), item(3, 'c'), item(4, 'd')];
  // Without an argument index 9 is read, past the four items, so nothing counts as tapped.
  // `ids(2)` taps product 3, which moves to the front: 3, 1, 4. `ids(1)` taps a picture, which is
  // put first and then filtered out: 1, 3, 4.
  const ids = (tapped?: number) => filmsFrom(items, items[tapped ?? 9]).map(({ prod_id }) => prod_id);
  expect([ids(2), ids(1), ids()]).toEqual([
    [3, 1, 4],
    [1, 3, 4],
    [1, 3, 4],
  ]);
});

let store: Store;
let page: HTMLElement;

async function show(props: Partial<ComponentProps<typeof Films>> = {}): Promise<void> {
  const films = ['tomato', 'mango'].map((title) => ({ title, video_url: `${title}.mp4` }));
  page = await drawInApp(<Films story={{}} films={films} isNear {...props} />, store);
}
/**
 * Just the file name, whatever path was put before it.
 */
const source = () => phone.player?.source.split('/').at(-1);
const tell = (event: 'onLoadStart' | 'onLoad' | 'onEnd' | 'onError') =>
  act(async () => phone.player?.[event]?.());

beforeEach(async () => {
  store = await newStore();
  phone.isInFront = true;
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

// Near, in front, and the expected `paused`: one condition that fails is enough to pause.
test.each([
  [true, true, false],
  [false, true, true],
  [true, false, true],
])(
  'a film is heard only when it is near (%s) and its page in front (%s)',
  async (isNear, isInFront, paused) => {
    phone.isInFront = isInFront;
    await show({ isNear });
    expect(phone.player).toMatchObject({ paused });
  },
);

test('one film follows the other, and the first the last', async () => {
  await show();
  await tell('onEnd');
  expect(source()).toBe('mango.mp4');
  await tell('onEnd');
  expect(source()).toBe('tomato.mp4');
  await tap('Film 2: mango');
  expect(source()).toBe('mango.mp4');
});

// `onLoad` comes before the clock moves, so the player outlasts the 6000 ms. After `onError` and
// 5000 ms more it is gone.
test('a film that takes too long gives way to pictures, one that comes in time stays', async () => {
  await show();
  await tell('onLoadStart');
  await tell('onLoad');
  await act(async () => void vi.advanceTimersByTime(6000));
  expect(page.textContent).toContain('player');
  await tell('onError');
  await act(async () => void vi.advanceTimersByTime(5000));
  expect(page.textContent).not.toContain('player');
});

test('without a connection there are only pictures', async () => {
  store.dispatch(make.setInternetState(false));
  await show();
  expect(page.textContent).not.toContain('player');
});
