import { act, type ComponentProps } from 'react';
import { legacy_createStore as createStore } from 'redux';
import { beforeEach, expect, test, vi } from 'vitest';
import type { VideoDetails } from '@/core/videoCache';
import type { VideoProps } from '@/platform/Video';
import { rootReducer } from '@/store/rootReducer';
import { drawInApp } from '@/testing/app';
import { tap } from '@/testing/draw';
import { VideoWrapper } from './VideoWrapper';

const { player, cache } = vi.hoisted(() => ({
  player: { now: undefined as VideoProps | undefined },
  cache: { kept: undefined as Partial<VideoDetails> | undefined },
}));
vi.mock('@/platform/Video', () => ({
  Video: (props: VideoProps) => {
    player.now = props;
    return null;
  },
}));
vi.mock('@/core/videoCache', () => ({
  getCacheUrl: () => cache.kept,
  downloadVideoFile: async () => ({ videoFileName: 'farm.mp4' }),
  deleteVideoFile: () => {},
}));

beforeEach(() => {
  player.now = undefined;
  cache.kept = undefined;
});

const FARM = 'https://content.test/farm.mp4';
const store = () => createStore(rootReducer);
type Props = ComponentProps<typeof VideoWrapper>;

async function show(props: Props, shop = store()) {
  const page = await drawInApp(
    <VideoWrapper videoUri={FARM} imgUrl="https://content.test/farm.webp" isVisible isInFocus {...props} />,
    shop,
  );
  const opacity = () => getComputedStyle(page.querySelector('img')!.parentElement!).opacity;
  return { hasPicture: () => opacity() !== '0' };
}

test('the picture gives way to the first frame, and comes back when the video breaks', async () => {
  const onError = vi.fn();
  const { hasPicture } = await show({ onError });
  expect(hasPicture()).toBe(true);
  act(() => player.now?.onFirstFrame?.());
  expect(hasPicture()).toBe(false);
  act(() => player.now?.onError?.());
  expect(hasPicture()).toBe(true);
  expect(onError).toHaveBeenCalledOnce();
});

test('a copy that was deleted gives way to the stream', async () => {
  const onError = vi.fn();
  cache.kept = { videoFileName: 'farm.mp4', localPath: 'file:///cache/farm' };
  await show({ onError });
  expect(player.now?.source).toBe('file:///cache/farm');
  act(() => player.now?.onError?.());
  expect(player.now?.source).toBe(FARM);
  expect(onError).not.toHaveBeenCalled();
});

test('two players of one video list its copy once', async () => {
  const shop = store();
  await show({}, shop);
  await show({}, shop);
  expect(shop.getState().appReducer.videoDetails).toEqual([{ videoFileName: 'farm.mp4' }]);
});

test.each<[Props, Partial<VideoProps> | undefined]>([
  [{ isVisible: false }, undefined],
  [{ isInFocus: false }, undefined],
  [{ ismuted: false }, { paused: false, muted: true }],
  [
    { ismuted: false, showUnmuteBtn: true },
    { paused: false, muted: false },
  ],
  [
    { ismuted: true, showUnmuteBtn: true },
    { paused: false, muted: true },
  ],
])('%o', async (props, playing) => {
  const btnPressed = vi.fn();
  await show({ btnPressed, ...props });
  if (playing) expect(player.now).toMatchObject(playing);
  else expect(player.now).toBeUndefined();
  if (!props.showUnmuteBtn) return;
  await tap(props.ismuted ? 'Sound on' : 'Sound off');
  expect(btnPressed).toHaveBeenCalledOnce();
});
