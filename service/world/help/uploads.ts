// Photos that customers have taken for their complaints; the content host shows them again.
import { randomUUID } from 'node:crypto';
import { remembered } from '../memory.ts';

/** The oldest go first. */
const MOST = 100;

const photos = remembered(() => new Map<string, Buffer>());

/** Nothing but a JPEG is kept, whatever it calls itself. */
export function keepPhoto(base64: string): string | undefined {
  const photo = Buffer.from(base64.replace(/^data:.*?,/, ''), 'base64');
  if (photo.toString('hex', 0, 3) !== 'ffd8ff') return undefined;
  const name = `${randomUUID()}.jpg`;
  photos.now.set(name, photo);
  if (photos.now.size > MOST) photos.now.delete([...photos.now.keys()][0]!);
  return name;
}

export const photoOf = (name: string): Buffer | undefined => photos.now.get(name);
