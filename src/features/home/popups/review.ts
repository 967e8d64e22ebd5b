// What follows on the questions about the last order.
import { AnalyticsEvent, MOE_EVENT } from '@/core/analytics/AnalyticsEvent';
import { isIos } from '@/platform/os';
import { askForStoreReview } from '@/platform/storeReview';
import { ActionCreators, selectAccessToken, selectRemoteConstants } from '@/store';
import type { Home } from '../createHome';
import { tellNothingIsDue } from './checks';

export function closeRatingComponent({ state }: Home): void {
  tellNothingIsDue();
  state.set({ ratingComponentVisible: false, newRatingPopup: 0 });
}

/** Somebody is happy: the phone's store may ask too, once. */
export async function inAppRating({ store }: Home): Promise<void> {
  const { show_in_android, show_in_ios } = selectRemoteConstants(store.getState()).ask_in_app_review ?? {};
  const isWanted = isIos ? show_in_ios : show_in_android;
  if (isWanted) {
    if (!(await askForStoreReview())) return;
    AnalyticsEvent(MOE_EVENT, selectAccessToken(store.getState()), { eventName: 'Rating review showed' });
  }
  store.dispatch(ActionCreators.updateRatingVisibility(true));
}
