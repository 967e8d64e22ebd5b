// One visit to Home: what its operations and its views share.
import type { Store } from '@/store';
import { createFeed, type Feed } from './feed/createFeed';
import { type HomeState, initialHomeState } from './homeState';
import { type Watched, watched } from './watched';

export interface Home {
  store: Store;
  state: Watched<HomeState>;
  feed: Feed;
}

export function createHome(store: Store): Home {
  return { store, state: watched(initialHomeState), feed: createFeed(store) };
}
