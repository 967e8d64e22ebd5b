import { fetchFlashDealShareDataRequest } from '@/core/api/home';
import { ActionCreators, type Store, selectAccessToken, selectRemoteConstants } from '@/store';

/** Keeps the words for sharing deals at hand, once there are more of them than the service's `min`. */
export async function fetchShareTexts(store: Store, deals: number): Promise<void> {
  const state = store.getState();
  const accessToken = selectAccessToken(state);
  const { min } = selectRemoteConstants(state).newFlashDealLimits ?? { min: 0 };
  if (!accessToken || min === undefined || deals <= min || state.localReducer.flashDealShareData) return;
  const answer = await fetchFlashDealShareDataRequest(accessToken);
  if (answer.success) store.dispatch(ActionCreators.setFlashDealShareData(answer));
}
