// Reads requests and writes replies; what the replies hold is told by the places that main.ts puts together.
import type { IncomingMessage, ServerResponse } from 'node:http';

/** Photos arrive as text inside JSON, a third larger than they are. */
const MOST_BYTES = 20_000_000;

/** A request, read whole. */
export interface Incoming {
  method: string;
  /** As it was sent: still encoded, without the query. */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string | undefined>;
  body: Buffer;
}

export interface Reply {
  /** 200 unless given. */
  status?: number;
  headers?: Record<string, string>;
  body?: string | Buffer;
}

/** Answers everything below one first path segment, such as "/tiles/". */
export type Place = (request: Incoming) => Reply | Promise<Reply>;

/** Thrown while reading or answering, to end with a status and one line of text. */
export class BadRequest extends Error {
  readonly status: number;
  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

export function json(body: unknown, status = 200): Reply {
  return {
    status,
    headers: { 'content-type': 'application/json; charset=utf-8' },
    body: JSON.stringify(body),
  };
}

export function html(body: string, status = 200): Reply {
  return { status, headers: { 'content-type': 'text/html; charset=utf-8' }, body };
}

export function svg(body: string): Reply {
  return { headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' }, body };
}

export const notFound: Reply = {
  status: 404,
  headers: { 'content-type': 'text/plain; charset=utf-8' },
  body: 'There is nothing here.',
};

/** The path with its escapes undone; a broken escape is the sender's fault. */
export function decoded(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    throw new BadRequest(400, 'This address is not encoded as it should be.');
  }
}

export async function read(message: IncomingMessage): Promise<Incoming> {
  const [path = '/', query = ''] = splitOnce(message.url ?? '/', '?');
  const headers = Object.fromEntries(
    Object.entries(message.headers).map(([name, value]) => [name, Array.isArray(value) ? value[0] : value]),
  );
  const pieces: Buffer[] = [];
  let size = 0;
  for await (const piece of message as AsyncIterable<Buffer>) {
    size += piece.length;
    // The rest is read all the same: the sender hears the answer only once it has sent everything.
    if (size <= MOST_BYTES) pieces.push(piece);
  }
  if (size > MOST_BYTES) throw new BadRequest(413, 'This is too much for one request.');
  return {
    method: message.method ?? 'GET',
    path,
    query: Object.fromEntries(new URLSearchParams(query)),
    headers,
    body: Buffer.concat(pieces),
  };
}

export function send(reply: Reply, message: IncomingMessage, response: ServerResponse): void {
  const body = Buffer.from(reply.body ?? '');
  response.writeHead(reply.status ?? 200, { 'content-length': body.length, ...reply.headers });
  response.end(message.method === 'HEAD' ? undefined : body);
}

function splitOnce(text: string, mark: string): string[] {
  const at = text.indexOf(mark);
  return at < 0 ? [text] : [text.slice(0, at), text.slice(at + mark.length)];
}
