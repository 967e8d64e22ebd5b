import { type MapScreenParams, navigate } from '@/core/navigation';
import type { Store } from '@/store';
import { providerOf } from '../lookup/providers';

/** Opens the map of the provider that the service has chosen. */
export function openMap({ getState }: Store, params: MapScreenParams): void {
  navigate(providerOf(getState()).route, params);
}
