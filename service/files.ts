// Sends files of a folder: compressed where that helps, in parts where a player asks for them, never from outside it.
import { readFile, stat } from 'node:fs/promises';
import { extname, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { decoded, type Incoming, notFound, type Place, type Reply } from './server.ts';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.md': 'text/plain; charset=utf-8',
  '.mp4': 'video/mp4',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.webm': 'video/webm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const WORTH_PACKING = new Set(['.css', '.html', '.js', '.json', '.map', '.svg', '.ttf', '.txt', '.wasm']);

/** The decoded path's place on the disk; none when it leads out of the folder. */
export function placeOf(path: string, folder: string): string | undefined {
  const root = resolve(folder);
  const place = resolve(root, `.${sep}${path}`);
  const inside = place === root || place.startsWith(root + sep);
  return inside && !place.includes('\0') ? place : undefined;
}

/** The file as a reply; none when there is no such file. */
export async function fileReply(file: string, request: Incoming, cache: string): Promise<Reply | undefined> {
  const found = await stat(file).catch(() => undefined);
  if (!found?.isFile()) return undefined;
  const ending = extname(file).toLowerCase();
  const mark = `"${found.size.toString(36)}-${found.mtimeMs.toString(36)}"`;
  const headers = {
    'content-type': TYPES[ending] ?? 'application/octet-stream',
    'cache-control': cache,
    etag: mark,
  };
  if (request.headers['if-none-match'] === mark) return { status: 304, headers };
  if (WORTH_PACKING.has(ending)) return packed(file, mark, request, headers);
  return part(await readFile(file), request.headers.range, headers);
}

const pack = { br: promisify(brotliCompress), gzip: promisify(gzip) };
const fast = { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } };
const kept = new Map<string, { mark: string; body: Promise<Buffer> }>();

/** Packs a file once and keeps the result until the file changes. */
async function packed(
  file: string,
  mark: string,
  request: Incoming,
  headers: Reply['headers'],
): Promise<Reply> {
  const accepted = (request.headers['accept-encoding'] ?? '').split(/[,;\s]+/);
  const way = accepted.includes('br') ? 'br' : accepted.includes('gzip') ? 'gzip' : undefined;
  if (!way) return { headers: { ...headers, vary: 'accept-encoding' }, body: await readFile(file) };
  const key = `${way} ${file}`;
  let held = kept.get(key);
  if (held?.mark !== mark) {
    held = {
      mark,
      body: readFile(file).then((plain) => (way === 'br' ? pack.br(plain, fast) : pack.gzip(plain))),
    };
    kept.set(key, held);
  }
  return {
    headers: { ...headers, vary: 'accept-encoding', 'content-encoding': way },
    body: await held.body,
  };
}

/** The asked part of a file. Players of videos seek with it; lists of parts are answered with the whole file. */
function part(whole: Buffer, range: string | undefined, plain: Reply['headers']): Reply {
  const headers = { ...plain, 'accept-ranges': 'bytes' };
  const [, first = '', last = ''] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (!first && !last) return { headers, body: whole };
  const size = whole.length;
  const start = first ? Number(first) : Math.max(0, size - Number(last));
  const end = first && last ? Math.min(Number(last), size - 1) : size - 1;
  if (start > end) return { status: 416, headers: { ...headers, 'content-range': `bytes */${size}` } };
  return {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${start}-${end}/${size}` },
    body: whole.subarray(start, end + 1),
  };
}

/** The built web app. Every address without a file ending is one of its screens. */
export function appPlace(folder: string): Place {
  return async (request) => {
    const path = decoded(request.path);
    const file = placeOf(path, folder);
    // The bundler puts a digest into the names of what it makes, so these never change.
    const cache = /[.-][0-9a-f]{32}\./.test(path) ? 'max-age=31536000, immutable' : 'no-cache';
    const found = file && (await fileReply(file, request, cache));
    if (found) return found;
    if (extname(path)) return notFound;
    return (await fileReply(resolve(folder, 'index.html'), request, 'no-cache')) ?? notFound;
  };
}
