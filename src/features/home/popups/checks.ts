// Whether the service has a question for the customer: how the last order was, how to deliver, and where.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { fetchDeliveryPreferenceData } from '@/core/api/cart';
import { fetchSocietyCorrection } from '@/core/api/location';
import { fetchOrderRatingData } from '@/core/api/orders';
import { PREFERENCE_SCREEN, type PreferencePopup } from '@/core/records/cart';
import { getTimeStamp } from '@/core/time';
import { selectAccessToken } from '@/store';
import type { HomeVisit } from '../HomeVisit';

export async function getRatingData({ store, state }: HomeVisit): Promise<void> {
  const { success, data } = await fetchOrderRatingData(selectAccessToken(store.getState()));
  if (!success) return;
  state.set({ ratingdata: data ?? null, isRatingDue: Boolean(data?.can_show) });
  if (data?.Rating_list?.length === 0 && state.now.splashVideoFinished) tellNothingIsDue();
}

/** The campaigns may show a popup of their own now. */
export function tellNothingIsDue(): void {
  reportEvent('Show_Clevertap_Popup', { timestamp: getTimeStamp() });
}

export async function twoSlotPopUpApi({ store, state, later }: HomeVisit): Promise<void> {
  const accessToken = selectAccessToken(store.getState());
  const { success, data } = await fetchDeliveryPreferenceData<PreferencePopup>({
    accessToken,
    screenType: PREFERENCE_SCREEN.HomeScreen,
  });
  if (!success) return;
  // Settles once the choices show: the popup that has asked for them is busy until then.
  await new Promise<void>((done) => {
    later(500, () => {
      state.set({ twoSlotData: data ?? null, showTwoSlotPopUp: Boolean(data?.popup_show) });
      done();
    });
  });
}

export async function isInSocietyData({ store, state }: HomeVisit): Promise<void> {
  const answer = await fetchSocietyCorrection(selectAccessToken(store.getState()));
  if (!answer.success) return;
  state.set({
    societyCorrectionData: answer,
    showSocietyPopup: Boolean(answer.is_eligible_for_address_correction),
  });
}
