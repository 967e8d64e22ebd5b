import { beforeEach, expect, test, vi } from 'vitest';
import { deleteVideoFile, downloadVideoFile, getCacheUrl, type VideoDetails } from './videoCache';

// A phone's folder: sizes in bytes by name. A connection that breaks leaves what has come by then.
const { files, server } = vi.hoisted(() => ({
  files: new Map<string, number>(),
  server: { sends: 2048, breaks: false, asked: 0 },
}));
vi.mock('@/platform/videoFiles', () => ({
  videoFiles: {
    address: (name: string) => `file:///cache/${name}`,
    size: (name: string) => files.get(name) ?? 0,
    async download(_address: string, name: string) {
      server.asked += 1;
      files.set(name, 1);
      await Promise.resolve();
      if (server.breaks) throw new Error('The connection is lost');
      files.set(name, server.sends);
    },
    rename(name: string, to: string) {
      files.set(to, files.get(name) ?? 0);
      files.delete(name);
    },
    remove(name: string) {
      if (name === 'locked') throw new Error('The file is in use');
      files.delete(name);
    },
  },
}));

beforeEach(() => {
  files.clear();
  Object.assign(server, { sends: 2048, breaks: false, asked: 0 });
});

const FARM = 'https://content.test/films/farm.mp4';

test('a video is fetched once, also for two who ask at the same time', async () => {
  const [one, other] = await Promise.all([downloadVideoFile(FARM), downloadVideoFile(`${FARM}`)]);
  expect(one).toMatchObject({ actualURL: FARM, videoFileName: 'farm.mp4', video_size: 2 });
  expect(other).toBe(one);
  expect(server.asked).toBe(1);
  expect(getCacheUrl('https://mirror.test/farm.mp4')?.localPath).toBe('file:///cache/farm.mp4');
});

test.each([{ breaks: true }, { sends: 0 }])(
  'of a video that did not come whole (%o) nothing is kept',
  async (fault) => {
    Object.assign(server, fault);
    const download = downloadVideoFile(FARM);
    expect(getCacheUrl(FARM)).toBeUndefined();
    expect(await download).toBeUndefined();
    expect(files).toEqual(new Map());

    Object.assign(server, { breaks: false, sends: 2048 });
    expect(await downloadVideoFile(FARM)).toBeDefined();
  },
);

const video = (videoFileName: string, video_size: number, created_at: number): VideoDetails => ({
  actualURL: `https://content.test/${videoFileName}`,
  videoFileName,
  localPath: '',
  isDownloaded: true,
  video_size,
  created_at,
});
const videos = [video('new', 10, 3), video('old', 10, 1), video('middle', 10, 2)];

test.each<[budget: number, deleteAll: boolean, kept: string[] | 'unchanged']>([
  [30, false, 'unchanged'],
  [29, false, ['middle', 'new']],
  // Exactly the budget is too much.
  [20, false, ['new']],
  [0, false, []],
  [99, true, []],
])('with room for %d, all of them: %s', (budget, deleteAll, kept) => {
  for (const { videoFileName } of videos) files.set(videoFileName, 1);
  const changed = vi.fn();
  deleteVideoFile(videos, budget, deleteAll, changed);
  if (kept === 'unchanged') {
    expect(changed).not.toHaveBeenCalled();
    expect(files.size).toBe(3);
    return;
  }
  const data = kept.map((name) => expect.objectContaining({ videoFileName: name }));
  expect(changed).toHaveBeenCalledWith({ data, isFromdel: true });
  expect([...files.keys()].sort()).toEqual(kept);
});

test('a file that cannot be deleted holds nothing up', () => {
  const changed = vi.fn();
  deleteVideoFile([video('locked', 10, 0), ...videos], 30, false, changed);
  expect(changed).toHaveBeenCalledWith({ data: [videos[2], videos[0]], isFromdel: true });
});
