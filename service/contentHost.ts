// The content host: pictures, animations, videos and documents below content/, asked for by the names in the answers.
import { statSync } from 'node:fs';
import { join } from 'node:path';
import { fileReply, placeOf } from './files.ts';
import { decoded, type Incoming, notFound, type Reply } from './server.ts';
import { photoOf } from './world/help/uploads.ts';
import { invoiceFile } from './world/orders/ordersInvoice.ts';

const FOLDER = join(import.meta.dirname, 'content');

/** Files that come into being while the service runs. */
const made: [folder: string, type: string, find: (name: string) => Buffer | undefined][] = [
  ['images/ticket/', 'image/jpeg', photoOf],
  ['consumerOrderInvoice/', 'application/pdf', invoiceFile],
];

export async function contentPlace(request: Incoming): Promise<Reply> {
  // Some addresses hold a doubled "/".
  const path = decoded(request.path)
    .replace(/\/{2,}/g, '/')
    .replace(/^\/content\//, '');
  const reply = (await replyWith(path, request)) ?? notFound;
  // Pages of other origins may draw the pictures, and copy what they have drawn.
  return { ...reply, headers: { ...reply.headers, 'access-control-allow-origin': '*' } };
}

async function replyWith(path: string, request: Incoming): Promise<Reply | undefined> {
  for (const [folder, type, find] of made) {
    const body = path.startsWith(folder) && find(path.slice(folder.length));
    if (body) return { headers: { 'content-type': type, 'cache-control': 'private' }, body };
  }
  const file = contentFile(path);
  return file ? fileReply(file, request, 'max-age=3600') : undefined;
}

const isFile = (place: string) => statSync(place, { throwIfNoEntry: false })?.isFile();

/**
 * The file behind a path, where the real host would have it too. One that the app looks for in several folders lies in
 * the first, and is named from the others: "../safe.webp".
 */
export function contentFile(path: string): string | undefined {
  const place = placeOf(path, FOLDER);
  return place && isFile(place) ? place : undefined;
}
