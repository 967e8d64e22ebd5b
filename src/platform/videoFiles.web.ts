// A browser keeps by itself what it has played, and gives a page no file to play from.
import type { videoFiles as phoneFiles } from './videoFiles';

export const videoFiles: typeof phoneFiles = {
  address: () => '',
  size: () => 0,
  download: async () => {
    throw new Error('A browser keeps its videos by itself.');
  },
  rename: () => {},
  remove: () => {},
};
