// One visit to Home: what its operations and its views share.

import { type Watched, watched } from '@/core/state/watched';
import type { Store } from '@/store';
import { createFeed, type Feed } from './feed/createFeed';
import { isAskedEarly } from './firstPage';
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
  /** The last answer about the address was that nobody delivers there, and the customer knows. */
  toldUnserved: boolean;
  /** A timer that ends with Home. */
  later(delay: number, action: () => void): void;
  close(): void;
}

let prepared: Home | undefined;

/** Takes a page that was asked for early before there is a screen, which can then be drawn with it at once. */
export async function prepareHome(store: Store): Promise<void> {
  if (!isAskedEarly()) return;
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
    toldUnserved: false,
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
