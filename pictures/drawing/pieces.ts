// The 3D pieces that every picture is composed of, by name: what the shop sells, and some signs of a set.
import { readFileSync } from 'node:fs';
import { produce } from '../lists/produce.ts';
import { drawSolid, type Solid } from './solids.ts';

const set = new URL('../node_modules/@lobehub/fluent-emoji-3d/assets/', import.meta.url);

/** Their names in the set. */
const signs: Record<string, string> = {
  antenna: '1f4e1',
  bags: '1f6cd-fe0f',
  bank: '1f3db-fe0f',
  basket: '1f9fa',
  bell: '1f514',
  bolt: '26a1',
  bow: '1f380',
  branch: '1f33f',
  building: '1f3e2',
  calendar: '1f4c5',
  card: '1f4b3',
  cart: '1f6d2',
  clock: '23f0',
  cloud: '2601-fe0f',
  coin: '1fa99',
  crown: '1f451',
  curry: '1f35b',
  envelope: '2709-fe0f',
  eyes: '1f440',
  face_popper: '1f973',
  family: '1f46a',
  farmer: '1f469-200d-1f33e',
  friends: '1f9d1-200d-1f91d-200d-1f9d1',
  gift: '1f381',
  handshake: '1f91d',
  heart: '1f49a',
  home: '1f3e1',
  hourglass: '23f3',
  ice: '1f9ca',
  leaf: '1f343',
  lunch_box: '1f371',
  magnifier: '1f50d',
  map: '1f5fa-fe0f',
  microscope: '1f52c',
  mobile: '1f4f1',
  package: '1f4e6',
  palm: '1f334',
  party: '1f389',
  person: '1f9d1',
  phone_pay: '1f4f2',
  plant: '1fab4',
  purse: '1f45b',
  rocket: '1f680',
  scooter: '1f6f5',
  seedling: '1f331',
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

/** A piece of the set, as it is. */
export function sign(name: string): Buffer {
  if (!signs[name]) throw new Error(`There is no piece "${name}".`);
  return readFileSync(new URL(`${signs[name]}.webp`, set));
}

export const mapPin: Solid = { shape: 'map-pin' };
const solids: Record<string, Solid> = { ...produce, map_pin: mapPin };

/** A piece, large enough for a picture across the page. */
export const piece = async (name: string): Promise<Buffer> =>
  solids[name] ? drawSolid(solids[name], 'large') : sign(name);
