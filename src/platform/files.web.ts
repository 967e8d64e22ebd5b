// A browser has no folder for the app's files. Each is kept in pieces of some length, so that adding to a long file
// costs no more. It can't grow for ever, since it shares its place with the app's state: then the oldest pieces go, all
// but the first, which is the first text alone and tells whose file it is.
import type { files as phoneFiles } from './files';

const MOST_CHARACTERS = 1_200_000;
const PIECE_CHARACTERS = 10_000;

function keysOf(name: string): string[] {
  return Object.keys(localStorage)
    .filter((key) => key.startsWith(`file:${name}:`))
    .sort();
}

const pieceAt = (key: string) => localStorage.getItem(key) ?? '';

export const files: typeof phoneFiles = {
  async exists(name) {
    return keysOf(name).length > 0;
  },

  async size(name) {
    const keys = keysOf(name);
    return keys.length > 0 ? new Blob(keys.map(pieceAt)).size : null;
  },

  async read(name) {
    const keys = keysOf(name);
    if (keys.length === 0) throw new Error(`There is no file ${name}`);
    return keys.map(pieceAt).join('');
  },

  async append(name, text) {
    const keys = keysOf(name);
    let characters = keys.reduce((sum, key) => sum + pieceAt(key).length, text.length);
    for (const key of keys.slice(1)) {
      if (characters <= MOST_CHARACTERS) break;
      characters -= pieceAt(key).length;
      localStorage.removeItem(key);
    }
    const last = keys.at(-1);
    const begun = last && keys.length > 1 ? pieceAt(last) : '';
    if (last && begun && begun.length < PIECE_CHARACTERS) {
      localStorage.setItem(last, begun + text);
      return;
    }
    const number = Number(last?.split(':').at(-1) ?? 0) + 1;
    localStorage.setItem(`file:${name}:${String(number).padStart(9, '0')}`, text);
  },

  async remove(name) {
    for (const key of keysOf(name)) localStorage.removeItem(key);
  },
};
