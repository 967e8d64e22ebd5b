import { navigate } from '@/core/navigation';
import { ActionCreators, type Store, selectAccessToken } from '@/store';

/** Opens the screen for that, which then has the customer's record as the service knows it by now. */
export function editPersonDetails({ dispatch, getState }: Store): void {
  navigate('DeliveryLocationScreen');
  dispatch(ActionCreators.drawerDataRequest(selectAccessToken(getState())));
}
