// One visit to the map: what its steps share, and what the screen draws.
import type { MapScreenParams, ScreenProps } from '@/core/navigation';
import type { Coordinates } from '@/core/records/address';
import { type Watched, watched } from '@/core/state/watched';
import type { MapSociety, MapView } from '@/platform/mapNames';
import type { Fix } from '@/platform/position';
import { type Store, selectAddress, selectRemoteConstants } from '@/store';
import { type AddressFinder, createAddressFinder } from '../lookup/findAddress';
import { type Place, pointIn } from '../lookup/place';
import { type Provider, providerOf, STREETS } from '../lookup/providers';

export interface MapVisit {
  readonly store: Store;
  readonly provider: Provider;
  readonly navigation: Pick<ScreenProps<Provider['route']>['navigation'], 'getState'>;
  /** Of the first opening: a screen above may return here with others. */
  readonly params: MapScreenParams;
  readonly state: Watched<MapState>;
  readonly findAddress: AddressFinder;
  /** How much the map shows around a point that was chosen without a hand on the map. */
  readonly span: number;
  /** From then on the phone's position doesn't move the map by itself. */
  hasChosen: boolean;
  phone?: Fix;
  stopRefining?: () => void;
  isOver: boolean;
}

interface MapState {
  /** Where the map was sent last; nothing before there is a point. */
  view?: MapView;
  place?: Place;
  /** The map is in the customer's hand, and the pin above no point. */
  isMoving: boolean;
  societies: MapSociety[];
  /** The phone's position is being found out. */
  isLocating: boolean;
  isConfirming: boolean;
  isSearching: boolean;
}

/** What a map showed last, for a provider that has no other start. */
let lastSpan = STREETS;

export function keepSpan(span: number): void {
  lastSpan = span;
}

export function createMapVisit(
  store: Store,
  navigation: MapVisit['navigation'],
  params: MapScreenParams = {},
): MapVisit {
  const now = store.getState();
  const provider = providerOf(now);
  const span = provider.firstSpan(selectRemoteConstants(now)) ?? lastSpan;
  const start = startOf(params, selectAddress(now));
  return {
    store,
    provider,
    navigation,
    params,
    state: watched<MapState>({
      view: start && { ...start, span },
      isMoving: false,
      societies: [],
      isLocating: false,
      isConfirming: false,
      isSearching: false,
    }),
    findAddress: createAddressFinder(store, provider, 'map'),
    span,
    hasChosen: Boolean(params.fromSearch),
    phone: phoneIn(params),
    isOver: false,
  };
}

/** What was picked on the way here goes before the saved address. */
function startOf(
  { mapProps, fromSearch }: MapScreenParams,
  saved?: Parameters<typeof pointIn>[0],
): Coordinates | undefined {
  const picked = pointIn(mapProps);
  if (fromSearch || mapProps?.fromSelectApartmentPopup) return picked;
  return pointIn(saved) ?? picked;
}

/** Whoever comes from the phone's position brings it along. */
function phoneIn({ mapProps = {} }: MapScreenParams): Fix | undefined {
  const { accuracy } = mapProps;
  const point = pointIn(mapProps);
  return point && accuracy !== undefined ? { ...point, accuracy } : undefined;
}

/** There is something to confirm. */
export function isReady({ place, isMoving }: MapState): boolean {
  return !isMoving && Boolean(place?.society || place?.address);
}
