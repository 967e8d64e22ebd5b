// What the search sheet knows, from its opening to the pick.
import { getFormattedLocationAddress } from '@/core/address';
import { fetchSocietyAndPolygon } from '@/core/api/location';
import type { Coordinates, NearbyPlace } from '@/core/records/address';
import { createNewest } from '@/core/state/newest';
import { type Watched, watched } from '@/core/state/watched';
import { readPosition } from '@/platform/position';
import { type Store, selectAccessToken } from '@/store';
import { createAddressFinder } from '../lookup/findAddress';
import { type Provider, providerOf } from '../lookup/providers';
import { pointOf, type Suggestion, suggest } from '../lookup/suggestions';
import { tellFailure } from '../messages';

interface SearchState {
  text: string;
  found: Suggestion[];
  /** What the text means is being asked. */
  isAsking: boolean;
  /** The newest question was never answered. */
  isLost: boolean;
  /** The address of the phone. */
  here: string;
  nearby: NearbyPlace[];
  /** Where this one lies is being found out. */
  picked?: Suggestion;
}

export interface SearchVisit {
  readonly store: Store;
  readonly provider: Provider;
  /** Where to look first. */
  centre?: Coordinates;
  readonly state: Watched<SearchState>;
  type(text: string): void;
  /** Asks once more what was never answered. */
  tryAgain(): void;
}

/** Shorter texts would find everything. */
export const isSearchable = (text: string) => text.length >= 3;

export function createSearchVisit(store: Store, centre?: Coordinates): SearchVisit {
  const provider = providerOf(store.getState());
  const state = watched<SearchState>({
    text: '',
    found: [],
    isAsking: false,
    isLost: false,
    here: '',
    nearby: [],
  });
  const newest = createNewest();
  const search: SearchVisit = {
    store,
    provider,
    centre,
    state,
    async type(text) {
      const isLongEnough = isSearchable(text);
      state.set({ text, isAsking: isLongEnough, isLost: false });
      if (!isLongEnough) {
        newest.drop();
        if (text === '') state.set({ found: [] });
        return;
      }
      // An answer to an older text leaves the newer question open.
      const answer = await newest.of(suggest(provider, text, search.centre));
      if (!answer) return;
      const { found = state.now.found, isLost } = answer;
      state.set({ isAsking: false, isLost, found });
    },
    tryAgain() {
      if (state.now.isLost) search.type(state.now.text);
    },
  };
  return search;
}

/** Tells what lies around the phone, when that knows where it is. */
export async function lookAround(search: SearchVisit, phone?: Coordinates): Promise<void> {
  const point = phone ?? (await readPosition());
  if (typeof point === 'string') return;
  search.centre = point;
  await Promise.all([findSocieties(search, point), findHere(search, point)]);
}

async function findSocieties({ store, provider, state }: SearchVisit, point: Coordinates): Promise<void> {
  const { latitude, longitude } = point;
  const accessToken = selectAccessToken(store.getState());
  const answer = await fetchSocietyAndPolygon(accessToken, latitude, longitude, Number(provider.isMmi));
  if (answer.success) state.set({ nearby: answer.nearby_places ?? [] });
}

async function findHere({ store, provider, state }: SearchVisit, point: Coordinates): Promise<void> {
  const address = await createAddressFinder(store, provider, 'search')(point);
  const flags = store.getState().appReducer.appConfig?.address_flags;
  state.set({ here: getFormattedLocationAddress(address, flags) });
}

/** The point of a suggestion; nothing when another one was tapped, or when it can't be had, which the customer hears. */
export async function find(
  { store, provider, state }: SearchVisit,
  suggestion: Suggestion,
): Promise<Coordinates | undefined> {
  if (state.now.picked) return undefined;
  state.set({ picked: suggestion });
  const point = await pointOf(provider, suggestion.id);
  state.set({ picked: undefined });
  if (!point) tellFailure(store);
  return point;
}
