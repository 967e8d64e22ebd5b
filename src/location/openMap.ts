import { type MapScreenParams, navigate } from '@/core/navigation';
import type { Store } from '@/store';

/** Opens the map of the provider that the service has chosen. */
export function openMap({ getState }: Store, params: MapScreenParams): void {
  const isMmi = getState().appReducer.drawerData?.header_data?.is_mmi_enabled;
  navigate(isMmi ? 'MapMyIndiaComponent' : 'GoogleMapComponent', params);
}
