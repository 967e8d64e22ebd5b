// One visit to Home: what its operations and its views share.

import { type Watched, watched } from '@/core/watched';
import { type Store, selectAccessToken } from '@/store';
import { createFeed, type Feed } from './feed/createFeed';
import { type HomeState, initialHomeState } from './homeState';

export interface Home {
  store: Store;
  state: Watched<HomeState>;
  feed: Feed;
  /** It has been the screen in front since it opened. */
  homeWasFocused: boolean;
  /** It has been left since it opened, or its guest was sent to the sign-in. */
  homeBlurred: boolean;
  /** With new slots, address, partner and menu are asked for again. */
  reloadDetailsOnSlots: boolean;
  /** A timer that ends with Home. */
  later(delay: number, action: () => void): void;
  close(): void;
}

let prepared: Home | undefined;

/** Loads a customer's first page before there is a screen, which can then be drawn with it at once. */
export async function prepareHome(store: Store): Promise<void> {
  if (!selectAccessToken(store.getState())) return;
  prepared = createHome(store);
  await prepared.feed.open();
}

export function openHome(store: Store): Home {
  const home = prepared ?? createHome(store);
  prepared = undefined;
  return home;
}

export function createHome(store: Store): Home {
  const timers = new Set<ReturnType<typeof setTimeout>>();
  return {
    store,
    state: watched(initialHomeState),
    feed: createFeed(store),
    homeWasFocused: false,
    homeBlurred: false,
    reloadDetailsOnSlots: true,
    later(delay, action) {
      const timer = setTimeout(() => {
        timers.delete(timer);
        action();
      }, delay);
      timers.add(timer);
    },
    close() {
      for (const timer of timers) clearTimeout(timer);
    },
  };
}
