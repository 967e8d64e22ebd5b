// What a test can do to the service that runs beside it: see what came in, and decide about calls that are yet to come.
import type { RefusalDetails } from './api.ts';
import { type Incoming, json, notFound, type Place, type Reply } from './server.ts';
import { resetWorld } from './world/memory.ts';
import { movements, type Wallet } from './world/money/ledger.ts';
import { customerOfPhone } from './world/people/customers.ts';
import { type PushMessage, push } from './world/people/messages.ts';
import { type Person, people } from './world/people/people.ts';
import { type Scenario, scenario } from './world/scenario.ts';

/** How many requests are remembered. */
const MEMORY = 2000;

interface Received {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string | undefined>;
  /** Parsed when it was JSON. */
  body: unknown;
}

export interface SentEvent {
  /** The vendor that would get it. */
  service: string;
  event: string;
  data: Record<string, unknown>;
}

/** What shall happen to the next call to a path. Everything returns itself, so that it can be chained. */
class Upcoming {
  /** Fulfilled when the call has come, before it is answered. */
  readonly arrived: Promise<Received>;
  reply?: Reply;
  lost?: 'request' | 'answer';
  note: (call: Received) => void = () => {};
  #until: Promise<unknown> = Promise.resolve();
  #open = () => {};

  constructor() {
    this.arrived = new Promise((resolve) => {
      this.note = resolve;
    });
  }

  /** The service does its work at once, but the answer waits for `release`. */
  hold(): this {
    this.#until = new Promise<void>((resolve) => {
      this.#open = resolve;
    });
    return this;
  }

  release(): void {
    this.#open();
  }

  /** The service does its work at once, but the answer comes so many milliseconds later. */
  delay(time: number): this {
    this.#until = this.arrived.then(() => new Promise((resolve) => setTimeout(resolve, time)));
    return this;
  }

  /** The connection breaks before the service has heard of the call. */
  drop(): this {
    this.lost = 'request';
    return this;
  }

  /** The service does its work, and the connection breaks before the answer is out. */
  loseAnswer(): this {
    this.lost = 'answer';
    return this;
  }

  /** This answer in place of the service's own, which does nothing. A text goes out as it is. */
  answer(body: unknown, status = 200): this {
    this.reply = typeof body === 'string' ? { status, body } : json(body, status);
    return this;
  }

  refuse(error: Partial<RefusalDetails>, beside: Record<string, unknown> = {}): this {
    const { status = 200, ...details } = error;
    return this.answer({ success: false, error: details, ...beside }, status);
  }

  /** Done when the answer may go out. */
  ready(): Promise<unknown> {
    return this.#until;
  }
}

/**
 * Calls are found by a part of "METHOD /path": `order/place`, or `POST /api/cons/cart/v1/` where the method tells
 * two meanings apart.
 */
export class Control {
  #received: Received[] = [];
  #upcoming: { part: string; left: number; plan: Upcoming }[] = [];
  #began = Date.now();

  received(part = ''): Received[] {
    return this.#received.filter((call) => isFor(call, part));
  }

  /** Decides about the next call to a path, or the next few. */
  next(part: string, times = 1): Upcoming {
    const plan = new Upcoming();
    this.#upcoming.push({ part, left: times, plan });
    return plan;
  }

  /** The analytics events that the app has sent, in order. */
  events(name?: string): SentEvent[] {
    const sent = this.received('POST /events').map(({ body }) => body as SentEvent);
    return name ? sent.filter(({ event }) => event === name) : sent;
  }

  /** Somebody to sign in as, in this state: `customer({ membership: 'active' })`. */
  customer(state: Partial<Person> = {}): Person {
    const wanted = Object.entries(state);
    const found = people.find((person) =>
      wanted.every(([key, value]) => person[key as keyof Person] === value),
    );
    if (!found) throw new Error(`Nobody is like ${JSON.stringify(state)}: see world/people/people.ts.`);
    return found;
  }

  /** Shows a rarer state of the world: see world/scenario.ts. */
  set(states: Scenario): void {
    Object.assign(scenario.now, states);
  }

  /** Sends a message to everybody: they get it when the app next comes to the front. */
  push(message: PushMessage): void {
    push(message);
  }

  /** What a customer's wallet has gained and lost since the world began anew, in order. */
  moved({ phone }: Person, wallet: Wallet): number[] {
    return movements(customerOfPhone(phone)!, wallet)
      .filter(({ at }) => at >= this.#began)
      .map(({ amount }) => amount);
  }

  forget(): void {
    this.#received = [];
  }

  /** The world as it began, nothing received, nothing planned. */
  reset(): void {
    for (const { plan } of this.#upcoming) plan.release();
    this.#upcoming = [];
    this.forget();
    resetWorld();
    this.#began = Date.now();
  }

  /** Remembers a request, and tells what was planned for it. */
  take({ method, path, query, headers, body }: Incoming): Upcoming | undefined {
    const call: Received = { method, path, query, headers, body: parsed(body) };
    this.#received = [...this.#received.slice(1 - MEMORY), call];
    const found = this.#upcoming.find((entry) => entry.left > 0 && isFor(call, entry.part));
    if (!found) return undefined;
    found.left -= 1;
    found.plan.note(call);
    return found.plan;
  }
}

function isFor({ method, path }: Received, part: string): boolean {
  return `${method} ${path}`.includes(part);
}

function parsed(body: Buffer): unknown {
  const text = body.toString();
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

interface Order {
  path?: string;
  times?: number;
  delay?: number;
  lose?: 'request' | 'answer';
  status?: number;
  answer?: unknown;
  states?: Scenario;
}

/** The same for somebody outside this process: `POST /control/next {"path":"order/place","delay":3000}`. */
export function controlPlace(control: Control): Place {
  return ({ method, path, query, body }) => {
    const order = (parsed(body) || {}) as Order;
    switch (`${method} ${path}`) {
      case 'GET /control/received':
        return json(control.received(query.path));
      case 'POST /control/reset':
        control.reset();
        return json({});
      case 'POST /control/set':
        control.set(order.states ?? {});
        return json({});
      case 'POST /control/next': {
        const plan = control.next(order.path ?? '', order.times);
        if (order.delay) plan.delay(order.delay);
        if (order.lose === 'request') plan.drop();
        if (order.lose === 'answer') plan.loseAnswer();
        if ('answer' in order) plan.answer(order.answer, order.status);
        return json({});
      }
      default:
        return notFound;
    }
  };
}
