import { expect, test, vi } from 'vitest';
import { videoFiles } from './videoFiles.ts';

vi.mock('expo-file-system', () => ({
  Paths: { cache: 'cache' },
  Directory: class {},
  File: class {
    uri: string;
    constructor(_: object, name: string) {
      this.uri = name;
    }
  },
}));

test('each video has a file of its own, in the one folder', () => {
  const names = ['carrot.mp4', 'carrot.mp4.part', '../mango.mp4'].map(videoFiles.address);
  expect(new Set(names).size).toBe(3);
  for (const name of names) expect(name).toMatch(/^\w+\.mp4$/);
});
