// The last HTTP exchanges of this run, for the testers' viewer. Secrets don't get in.
import { settings } from '../config/settings';
import { withoutSecrets } from './withoutSecrets';

export interface Exchange {
  id: number;
  method: string;
  url: string;
  startedAt: number;
  /** Milliseconds until the answer began. */
  took?: number;
  /** None: still under way, or lost. */
  status?: number;
  failure?: string;
  headers?: unknown;
  body?: string;
  answer?: string;
}

const KEPT = 200;
const LONGEST_TEXT = 20_000;

export const exchanges: Exchange[] = [];
let count = 0;

/** From here on every `fetch` of the app is recorded; what was said in it only while somebody can read the log. */
export function startNetworkLog(hasReader: () => boolean): void {
  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    // Reports have a viewer of their own, and would soon be all that is kept here.
    if (input === settings.events) return send(input, init);
    const exchange: Exchange = {
      id: ++count,
      method: init?.method ?? 'GET',
      url: String(input instanceof Request ? input.url : input),
      startedAt: Date.now(),
    };
    const isRead = hasReader();
    if (isRead) {
      exchange.headers = withoutSecrets(init?.headers);
      if (typeof init?.body === 'string') exchange.body = readable(init.body);
    }
    exchanges.unshift(exchange);
    exchanges.length = Math.min(exchanges.length, KEPT);
    try {
      const answer = await send(input, init);
      exchange.took = Date.now() - exchange.startedAt;
      exchange.status = answer.status;
      const isText = /json|text/.test(answer.headers.get('content-type') ?? '');
      if (isRead && isText) keepAnswer(exchange, answer.clone());
      return answer;
    } catch (failure) {
      exchange.failure = String(failure);
      throw failure;
    }
  };
}

async function keepAnswer(exchange: Exchange, answer: Response): Promise<void> {
  try {
    exchange.answer = readable(await answer.text());
  } catch {
    exchange.failure = 'The answer broke off';
  }
}

function readable(text: string): string {
  return withoutSecretTexts(text).slice(0, LONGEST_TEXT);
}

/** Most texts hold no secret and stay as they are; only the others are taken apart. */
function withoutSecretTexts(text: string): string {
  if (withoutSecrets(text) !== undefined) return text;
  try {
    return JSON.stringify(withoutSecrets(JSON.parse(text)));
  } catch {
    return '(left out)';
  }
}
