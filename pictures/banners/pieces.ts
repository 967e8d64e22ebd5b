// The 3D pieces that every picture is composed of, by name: what the shop sells, and some signs of the same set.
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

/** Where produce.ts keeps what is sold, large enough for a picture across the page. */
export const large = fileURLToPath(new URL('../node_modules/.cache/produce/', import.meta.url));
/** What app.ts has drawn: the pin of the maps. */
const shipped = fileURLToPath(new URL('../../src/res/images/', import.meta.url));
const set = fileURLToPath(new URL('../node_modules/@lobehub/fluent-emoji-3d/assets/', import.meta.url));

const signs: Record<string, string> = {
  antenna: '1f4e1',
  bags: '1f6cd-fe0f',
  basket: '1f9fa',
  bell: '1f514',
  bolt: '26a1',
  bowl: '1f963',
  branch: '1f33f',
  building: '1f3e2',
  calendar: '1f4c5',
  card: '1f4b3',
  clock: '23f0',
  cloud: '2601-fe0f',
  coin: '1fa99',
  cook: '1f9d1-200d-1f373',
  crown: '1f451',
  cup: '1f964',
  curry: '1f35b',
  envelope: '2709-fe0f',
  face_popper: '1f973',
  farmer: '1f469-200d-1f33e',
  friends: '1f9d1-200d-1f91d-200d-1f9d1',
  gift: '1f381',
  heart: '1f49a',
  home: '1f3e1',
  ice: '1f9ca',
  juice: '1f9c3',
  leaf: '1f343',
  magnifier: '1f50d',
  map: '1f5fa-fe0f',
  microscope: '1f52c',
  mobile: '1f4f1',
  package: '1f4e6',
  palm: '1f334',
  party: '1f389',
  plant: '1fab4',
  rocket: '1f680',
  scooter: '1f6f5',
  shield: '1f6e1-fe0f',
  speech: '1f4ac',
  star: '2b50',
  stew: '1f372',
  sun: '2600-fe0f',
  tag: '1f3f7-fe0f',
  telephone: '1f4de',
  thumbs_down: '1f44e',
  thumbs_up: '1f44d',
  ticket: '1f3ab',
  tractor: '1f69c',
  tree: '1f333',
  truck: '1f69a',
};

/** The file of a piece. */
export function fileOf(name: string): string {
  const places = [`${large}${name}`, `${set}${signs[name]}`, `${shipped}${name}`];
  const file = places.map((place) => `${place}.webp`).find(existsSync);
  if (!file) throw new Error(`There is no piece "${name}". First: npx tsx scripts/pictures/produce.ts`);
  return file;
}

const read = new Map<string, string>();

/** The piece as an address that a page can draw. */
export function piece(name: string): string {
  let address = read.get(name);
  if (!address) {
    address = `data:image/webp;base64,${readFileSync(fileOf(name)).toString('base64')}`;
    read.set(name, address);
  }
  return address;
}
