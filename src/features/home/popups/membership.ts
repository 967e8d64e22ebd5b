// Ends the daily membership from Home: first what comes back for the days that are left, then the end itself.
import { inProgress } from '@/components/overlays/inProgress';
import { showError } from '@/components/overlays/showError';
import { cancelDailyMembership as cancel, fetchCancelMembershipPreview } from '@/core/api/membership';
import { Colors } from '@/core/look/Colors';
import { createNewest } from '@/core/state/newest';
import { ActionCreators, selectAccessToken } from '@/store';
import { getCouponData } from '../delivery/slots';
import type { HomeVisit } from '../HomeVisit';

const REFRESH = ActionCreators.shouldRefreshFeed();

/** A preview is only for the sheet that has asked for it. */
const previews = createNewest();

export async function cancelDailyMembership(home: HomeVisit): Promise<void> {
  const { store, state } = home;
  state.set({ showCancelDailyMembershipPopup: true });
  const answer = await previews.of(fetchCancelMembershipPreview(selectAccessToken(store.getState())));
  if (!answer) return;
  const { success, data } = answer;
  if (success === true && data && Object.keys(data).length > 0) {
    return state.set({ showCancelDailyMembershipPopupData: data });
  }
  closeCancelDailyMembershipPopup(home);
  const hasEnded = success === true;
  showError(store, hasEnded ? 'Your membership has been successfully canceled.' : undefined);
  // The answer that ended it was lost: Home still shows a member's shelf.
  if (hasEnded) store.dispatch(REFRESH);
}

export function closeCancelDailyMembershipPopup({ state }: HomeVisit): void {
  previews.drop();
  state.set({ showCancelDailyMembershipPopup: false, showCancelDailyMembershipPopupData: null });
}

let isEnding = false;

export async function cancelDailyMembershipClick(
  home: HomeVisit,
  membership_mapping_id?: number,
): Promise<void> {
  if (isEnding) return;
  isEnding = true;
  const { store } = home;
  const asked = cancel(selectAccessToken(store.getState()), { membership_mapping_id });
  const { success, data } = await inProgress(store, asked);
  isEnding = false;
  closeCancelDailyMembershipPopup(home);
  if (!success) return;
  store.dispatch(REFRESH);
  if (data?.response_text) {
    const look = { snackbarStyle: { backgroundColor: Colors.frogGreen }, textStyle: { color: Colors.white } };
    store.dispatch(ActionCreators.showSnackBar({ message: data.response_text, error: false, ...look }));
  }
  getCouponData(home);
}
