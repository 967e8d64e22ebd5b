// What follows on the questions about the last order.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { isIos } from '@/platform/os';
import { askForStoreReview } from '@/platform/storeReview';
import { ActionCreators, selectRemoteConstants } from '@/store';
import type { HomeVisit } from '../HomeVisit';
import { tellNothingIsDue } from './checks';

export function closeRatingComponent({ state }: HomeVisit): void {
  tellNothingIsDue();
  state.set({ isRatingDue: false });
}

/** Somebody is happy: the phone's store may ask too, once. */
export async function inAppRating({ store }: HomeVisit): Promise<void> {
  const { show_in_android, show_in_ios } = selectRemoteConstants(store.getState()).ask_in_app_review ?? {};
  const isWanted = isIos ? show_in_ios : show_in_android;
  if (isWanted) {
    if (!(await askForStoreReview())) return;
    reportEvent('Rating review showed');
  }
  store.dispatch(ActionCreators.updateRatingVisibility(true));
}
