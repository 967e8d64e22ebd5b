// Keeps the app slice beyond the process. A tap writes nothing: a change is written a little later, together with
// those that follow it, and at once when the customer leaves.

import { watchAppState } from '@/platform/appState';
import { secrets } from '@/platform/secrets';
import { readAtOnce, storage } from '@/platform/storage';
import type { AppState } from './appReducer';
import { initialAppState } from './appReducer';
import { restoredState } from './restoredState';
import type { Store } from './rootReducer';

const KEY = 'root';
const TOKEN = 'access_token';
const WRITE_AFTER_MS = 500;

/** Tells when the stored slice is back; no screen may be drawn or send an action before. */
export interface Persistor {
  isRestored(): boolean;
  /** Calls once, when it is, or now if it is already. */
  subscribe(listener: () => void): void;
}

export function persist(store: Store): Persistor {
  const listeners: (() => void)[] = [];
  let isRestored = false;
  let written: AppState;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function write() {
    clearTimeout(timer);
    timer = undefined;
    const state = store.getState().appReducer;
    if (state === written) return;
    written = state;
    // On a full disk the next change tries again.
    save(state).catch(() => {});
  }

  function restore(state: AppState) {
    store.dispatch({ type: 'RESTORED', appReducer: state });
    written = state;
    store.subscribe(() => {
      if (store.getState().appReducer !== written) timer ??= setTimeout(write, WRITE_AFTER_MS);
    });
    watchAppState((now) => {
      if (now === 'background') write();
    });
    isRestored = true;
    for (const listener of listeners) listener();
  }

  if (readAtOnce && !secrets) restore(read(() => readAtOnce?.(KEY) ?? null));
  else load().then(restore);

  return {
    isRestored: () => isRestored,
    subscribe(listener) {
      if (isRestored) listener();
      else listeners.push(listener);
    },
  };
}

/** What the key store holds. */
let keptToken: string | null = null;

async function save(state: AppState): Promise<void> {
  if (!secrets) return storage.set(KEY, JSON.stringify(state));
  const { access_token = null, ...user } = state.userTokenResult ?? {};
  if (access_token !== keptToken) {
    // Without a working key store the customer signs in again at the next start; the rest is kept all the same.
    await secrets.set(TOKEN, access_token).then(
      () => {
        keptToken = access_token;
      },
      () => {},
    );
  }
  return storage.set(KEY, JSON.stringify({ ...state, userTokenResult: state.userTokenResult && user }));
}

async function load(): Promise<AppState> {
  const [text, token] = await Promise.all([
    storage.get(KEY).catch(() => null),
    secrets?.get(TOKEN).catch(() => null),
  ]);
  const state = read(() => text);
  if (!secrets) return state;
  keptToken = token ?? null;
  return {
    ...state,
    userTokenResult:
      state.userTokenResult && token ? { ...state.userTokenResult, access_token: token } : null,
  };
}

function read(get: () => string | null): AppState {
  try {
    return restoredState(JSON.parse(get() ?? 'null'));
  } catch {
    return initialAppState;
  }
}
