// Starts the local service: everything that the app talks to, on one loopback address.
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { contentPlace } from './contentHost.ts';
import { Control, controlPlace } from './control.ts';
import { appPlace } from './files.ts';
import { pagesPlace } from './pages.ts';
import { createRouter, loadHandlers } from './router.ts';
import { BadRequest, json, type Place, read, send } from './server.ts';
import { mapsPlace } from './vendors/maps.ts';
import { payPlace } from './vendors/pay.ts';
import { pushPlace } from './vendors/push.ts';
import { remoteConfigPlace } from './vendors/remoteConfig.ts';
import { tilesPlace } from './vendors/tiles.ts';
import { DEMO_CODE, people } from './world/people/people.ts';

interface ServiceOptions {
  /** 0 takes a free one. */
  port: number;
  /** The folder with the web build. */
  app: string;
  /** Offers the control side to others than this process too, below /control/. */
  control?: boolean;
}

/** Tests see and decide through the functions of `Control`: `service.received('order/place')`. */
export interface Service extends Control {
  /** "http://127.0.0.1:8080" */
  address: string;
  /** What the terminal shows: the address, and whom to sign in as. */
  welcome: string;
  close(): Promise<void>;
}

/** Answers a request when its address belongs to the service; else leaves it alone and says false. */
export type Listener = (message: IncomingMessage, response: ServerResponse) => Promise<boolean>;

/** The service without the web app, for a server that already runs. */
export async function createListener(control: Control, more: Record<string, Place> = {}): Promise<Listener> {
  const places: Record<string, Place> = {
    api: createRouter(await loadHandlers()),
    content: contentPlace,
    'remote-config.json': remoteConfigPlace,
    // Kept by the control side, which is all that becomes of them.
    events: () => json({}),
    logs: () => json({}),
    tiles: tilesPlace,
    maps: mapsPlace,
    pages: pagesPlace,
    pay: payPlace,
    push: pushPlace,
    ...more,
  };
  return async (message, response) => {
    const first = /^\/+([^/?]*)/.exec(message.url ?? '/')?.[1] ?? '';
    const place = (Object.hasOwn(places, first) && places[first]) || places['*'];
    if (!place) return false;
    try {
      const request = await read(message);
      const planned = control.take(request);
      if (planned?.lost !== 'request') {
        const reply = planned?.reply ?? (await place(request));
        await planned?.ready();
        if (!planned?.lost) send(reply, message, response);
      }
      if (planned?.lost) response.destroy();
    } catch (problem) {
      fail(problem, message, response);
    }
    return true;
  };
}

function fail(problem: unknown, message: IncomingMessage, response: ServerResponse): void {
  // Whoever asked has gone, or has part of an answer already.
  if (message.socket.destroyed || response.headersSent) {
    response.destroy();
    return;
  }
  const known = problem instanceof BadRequest;
  if (!known) console.error(`${message.method} ${message.url} failed:`, problem);
  const error = { message: known ? problem.message : 'The service has failed.' };
  send(json({ success: false, error }, known ? problem.status : 500), message, response);
}

export async function startService({ port, app, control: open }: ServiceOptions): Promise<Service> {
  const control = new Control();
  const listener = await createListener(control, {
    ...(open && { control: controlPlace(control) }),
    '*': appPlace(app),
  });
  const server = createServer(listener);
  // A connection that closes just when the app uses it again would lose that call.
  server.keepAliveTimeout = 10 * 60_000;
  await new Promise<void>((done, refused) => {
    server.on('error', refused);
    server.listen(port, '127.0.0.1', done);
  });
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  return Object.assign(control, {
    address,
    welcome: welcome(address),
    close: () =>
      new Promise<void>((done) => {
        server.close(() => done());
        server.closeAllConnections();
      }),
  });
}

export function welcome(address: string): string {
  const list = [...people, { phone: 'any other ', shows: 'somebody new' }];
  const lines = list.map(({ phone, shows }) => `  ${phone}  ${shows}`);
  return ['', `  ${address}`, '', `  Sign in with the code ${DEMO_CODE} as`, ...lines, ''].join('\n');
}
