import type { Call } from './api.ts';
import type { Reader } from './world/feed/pages.ts';

/** This very service, as the caller reaches it. */
const origin = ({ headers }: Call): string => `http://${headers.host ?? 'localhost'}`;

/** For the fields that hold a whole address. */
export const wholeAddress = (call: Call, path: string): string => `${origin(call)}/${path}`;

/** Makes whole addresses of pictures' names. */
export const picturesFor = (call: Call) => (name: string) => wholeAddress(call, `content/images/${name}`);

export const readerOf = (call: Call): Reader => ({ customer: call.customer, address: origin(call) });
