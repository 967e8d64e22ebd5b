import type { Call } from './api.ts';

/** For the fields that hold a whole address: `path` on this very service, as the caller reaches it. */
export function wholeAddress({ headers }: Call, path: string): string {
  return `http://${headers.host ?? 'localhost'}/${path}`;
}

/** The same for a file of the content host. */
export const contentAddress = (call: Call, path: string): string => wholeAddress(call, `content/${path}`);
