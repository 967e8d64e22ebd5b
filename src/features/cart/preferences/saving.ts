// What follows a save of delivery preferences, wherever they were asked for.
import { getLatLong } from '@/core/deliveryPoint';
import { ActionCreators, type Store, selectAccessToken, selectUserLocation } from '@/store';

/** The choices on offer are others by now. */
export const CHOICES_CHANGED = 2424;

/** Partner, slots and feed depend on what was chosen. */
export function followNewPreferences({ getState, dispatch }: Store): void {
  const accessToken = selectAccessToken(getState());
  const point = getLatLong(selectUserLocation(getState()));
  dispatch(ActionCreators.shouldRefreshFeed());
  dispatch(ActionCreators.fetchAgentDetailRequest(accessToken));
  dispatch(ActionCreators.fetchSlotRequest({ data: { accessToken }, ...point, hideLoader: 1 }));
}
