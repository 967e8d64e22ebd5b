// Keeps the app slice beyond the process. A tap writes nothing: a change is written a little later, together with
// those that follow it, and at once when the customer leaves.
import { watchAppState } from '@/platform/appState';
import { secrets } from '@/platform/secrets';
import { onStoredElsewhere, readAtOnce, storage } from '@/platform/storage';
import { type AppState, initialAppState } from './appReducer';
import { batch } from './batch';
import { restoredState, stateAfterFailure } from './restoredState';
import type { Store } from './rootReducer';

const KEY = 'root';
const TOKEN = 'access_token';
const WRITE_AFTER_MS = 500;

/** Tells when the stored slice is back; no screen may be drawn or send an action before. */
interface Persistor {
  isRestored(): boolean;
  /** Calls once, when it is, or now if it is already. */
  subscribe(listener: () => void): void;
}

export function persist(store: Store): Persistor {
  const listeners: (() => void)[] = [];
  let isRestored = false;
  let written: AppState;
  /** What storage held when this tab last looked. */
  let seen: string | null = null;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function write() {
    clearTimeout(timer);
    timer = undefined;
    if (store.getState().appReducer === written) return;
    // A busy tab hears late of what another one has stored, and would write over it.
    const stored = look();
    if (stored && stored !== seen) takeOver(stored);
    const state = store.getState().appReducer;
    written = state;
    // On a full disk the next change tries again.
    save(state).catch(() => {});
    seen = look();
  }

  function takeOver(text: string) {
    seen = text;
    const theirs = read(() => text);
    const isSameSession = tokenOf(theirs) === tokenOf(store.getState().appReducer);
    batch(() => {
      if (!isSameSession) store.dispatch({ type: 'LOGOUT_USER' });
      const mine = store.getState().appReducer;
      // What this tab hasn't written yet stays, unless it belongs to a session that is over.
      const taken = difference(
        mine,
        theirs,
        (field) => !isSameSession || textOf(mine, field) === textOf(written, field),
      );
      const state = { ...mine, ...taken };
      written = isSameSession && mine !== written ? { ...written, ...taken } : state;
      store.dispatch({ type: 'RESTORED', appReducer: state });
    });
  }

  function restore(stored: AppState) {
    const state = stored.appCrashDetect ? stateAfterFailure(stored) : stored;
    store.dispatch({ type: 'RESTORED', appReducer: state });
    written = state;
    seen = look();
    store.subscribe(() => {
      if (store.getState().appReducer !== written) timer ??= setTimeout(write, WRITE_AFTER_MS);
    });
    watchAppState((now) => {
      if (now === 'background') write();
    });
    onStoredElsewhere((key, text) => {
      if (key === KEY && text !== seen) takeOver(text);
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

/** For a customer who begins again after a failure: the store is left as a new start would find it. */
export function restoreAfterFailure({ getState, dispatch }: Store): void {
  const state = restoredState(getState().appReducer);
  dispatch({ type: 'RESTORED', appReducer: stateAfterFailure(state) });
}

const tokenOf = ({ userTokenResult }: AppState) => userTokenResult?.access_token;

/** What a field says. A cart's sums follow from its lines, and are reckoned anew without anything being new. */
function textOf({ cart, ...state }: AppState, field: keyof AppState): string | undefined {
  if (field !== 'cart') return JSON.stringify(state[field]);
  const { cartItems = {}, flashDealItems = [], referralRemovedItem = [] } = cart;
  return JSON.stringify([cartItems, flashDealItems, referralRemovedItem]);
}

/** What each tab shows for itself. */
const OF_ONE_TAB: (keyof AppState)[] = [
  'isLoading',
  'addressRequested',
  'snackBar',
  'snackBarWithIcon',
  'subscriptionSnackBar',
];

/** The fields that say something else there. An equal record isn't taken: to whoever follows the store it would be news. */
function difference(
  mine: AppState,
  theirs: AppState,
  mayTake: (field: keyof AppState) => boolean,
): Partial<AppState> {
  const fields = (Object.keys(theirs) as (keyof AppState)[]).filter(
    (field) => !OF_ONE_TAB.includes(field) && textOf(mine, field) !== textOf(theirs, field) && mayTake(field),
  );
  return Object.fromEntries(fields.map((field) => [field, theirs[field]]));
}

/** What a browser's tabs share. */
function look(): string | null {
  try {
    return secrets ? null : (readAtOnce?.(KEY) ?? null);
  } catch {
    return null;
  }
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
