// The content host: pictures, animations, videos and documents below content/, asked for by the names in the answers.
import { statSync } from 'node:fs';
import { join, parse } from 'node:path';
import { fileReply, placeOf } from './files.ts';
import { decoded, type Incoming, notFound, type Reply, svg } from './server.ts';
import { photoOf } from './world/help/uploads.ts';
import { invoiceFile } from './world/orders/ordersInvoice.ts';

const FOLDER = join(import.meta.dirname, 'content');
const DRAWN = ['.webp', '.png', '.jpg', '.svg'];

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
  if (file) return fileReply(file, request, 'max-age=3600');
  return isPicture(path) ? svg(placeholder(parse(path).name)) : undefined;
}

const isFile = (place: string) => statSync(place, { throwIfNoEntry: false })?.isFile();

const isPicture = (path: string) =>
  path.startsWith('images/') && ['', ...DRAWN].includes(parse(path).ext.toLowerCase());

/**
 * The file behind a path. A picture may be named by an id alone, or with another ending than its file has, and one
 * that several folders need lies in "images" itself or with the products.
 */
export function contentFile(path: string): string | undefined {
  const { name, dir } = parse(path);
  const others = isPicture(path)
    ? [dir, 'images', 'images/prodsmall'].flatMap((folder) =>
        DRAWN.map((ending) => join(folder, name + ending)),
      )
    : [];
  return [path, ...others].map((one) => placeOf(one, FOLDER)).find((place) => place && isFile(place));
}

/** Each a light and a deep ground, and a leaf. */
const COLOURS = [
  ['#eef7e6', '#cfe8bd', '#7cb65a'],
  ['#fff4e2', '#fde0b2', '#e9a23b'],
  ['#fdecea', '#f9cfc9', '#dd7a6b'],
  ['#eaf4fb', '#c9e2f2', '#6ea8cc'],
  ['#f3effa', '#dcd0ef', '#9a83c4'],
] as const;

/** A sprout on a soft ground, whose colour follows from the name. It fills a frame of any shape. */
function placeholder(name: string): string {
  const sum = [...name].reduce((all, letter) => (all * 31 + letter.charCodeAt(0)) % 9973, 7);
  const [light, deep, leaf] = COLOURS[sum % COLOURS.length]!;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="320" viewBox="0 0 320 320" preserveAspectRatio="xMidYMid slice">
<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs>
<rect width="320" height="320" fill="url(#g)"/>
<path d="M160 218V148" stroke="${leaf}" stroke-width="7" stroke-linecap="round"/>
<path d="M160 166c-6-36-32-50-64-50 2 36 28 52 64 50z" fill="${leaf}"/>
<path d="M160 150c2-32 24-48 58-50 0 34-22 52-58 50z" fill="${leaf}" opacity=".75"/>
</svg>`;
}
