// A browser has no folder for the app's files. Each is kept in pieces, one for every text that was added, so that
// adding to a long file costs no more. It can't grow for ever, since it shares its place with the app's state: then the
// oldest pieces go, all but the first, which tells whose file it is.
import type { files as phoneFiles } from './files';

const MOST_CHARACTERS = 1_200_000;

function keysOf(name: string): string[] {
  const start = `file:${name}:`;
  return Object.keys(localStorage)
    .filter((key) => key.startsWith(start))
    .sort();
}

const piece = (key: string) => localStorage.getItem(key) ?? '';

function whole(name: string): string {
  const keys = keysOf(name);
  if (keys.length === 0) throw new Error(`There is no ${name}`);
  return keys.map(piece).join('');
}

export const files: typeof phoneFiles = {
  async size(name) {
    return keysOf(name).length > 0 ? new Blob([whole(name)]).size : null;
  },

  async read(name) {
    return whole(name);
  },

  async append(name, text) {
    const keys = keysOf(name);
    let characters = keys.reduce((sum, key) => sum + piece(key).length, text.length);
    for (const key of keys.slice(1)) {
      if (characters <= MOST_CHARACTERS) break;
      characters -= piece(key).length;
      localStorage.removeItem(key);
    }
    const number = Number(keys.at(-1)?.split(':').at(-1) ?? 0) + 1;
    localStorage.setItem(`file:${name}:${String(number).padStart(9, '0')}`, text);
  },

  async copy(from, to) {
    const text = whole(from);
    await files.remove(to);
    await files.append(to, text);
  },

  async remove(name) {
    for (const key of keysOf(name)) localStorage.removeItem(key);
  },

  async part(name, type) {
    return new File([whole(name)], name, { type });
  },
};
