// Home fetches ahead, once in a run, what must play at once when its moment comes.
import { useEffect } from 'react';
import { whenIdle } from '@/platform/idle';
import { IMG_TAVESCO_URL as ROOT } from '../config/AppUrls';
import { settings } from '../config/settings';
import { FRESH, fetchAnimation, keepAnimation, useAnimation, wasFetched } from './animations';

const addresses = {
  flashDealLottieJsonData: `${ROOT}images/flash_deal.json`,
  lumenoLottie: `${ROOT}static/lotties/${settings.membershipAnimation}`,
  knowHowLottie: `${ROOT}static/lotties/know_how_.json`,
  renewNowLottie: `${ROOT}static/lotties/renew_now.json`,
  susbcriptionLottieJson: `${ROOT}static/Subscrption_Lottie.json`,
  d2Lottie: `${ROOT}static/Alert_Lottie.json`,
  orderSuccessLottieJsonData: `${ROOT}images/Order_Success.json`,
  orderSuccessReferLottieJson: `${ROOT}images/rne/ConfettiLottie.json`,
  orderHistoryFreeLottie: `${ROOT}images/rne/FreeLottieSize50x16.json`,
  greenDotLottie: `${ROOT}static/lotties//green_dot_animation.json`,
  referalEarningLottie: `${ROOT}images/rne/ReferralEarningLottieSweepVersion.json`,
  membershipImgLottie: `${ROOT}static/lotties/Lumeno_Membership_Lottie.json`,
  lumenoSuccessTickLottie: `${ROOT}static/lotties/Success_Lottie.json`,
  lumenoSuccessLottie: `${ROOT}static/lotties/Confetti_Blast.json`,
  helpcenterTickLottie: `${ROOT}static/lotties/helpcentertick.json`,
};

export type AnimationName = keyof typeof addresses;

/** One after the other, so that they never stand in the way of what the customer asks for. */
export async function downloadLottieJson(): Promise<void> {
  for (const name of Object.keys(addresses) as AnimationName[]) {
    if (wasFetched(name)) continue;
    await whenIdle();
    await bringAnimation(name);
  }
}

/** For what is poorer without it, and may be seen before Home has fetched it. `wait`: something else comes first. */
export function useNeededAnimation(name: AnimationName, wait = 0) {
  useEffect(() => {
    const timer = setTimeout(bringAnimation, wait, name);
    return () => clearTimeout(timer);
  }, [name, wait]);
  return useAnimation(name);
}

async function bringAnimation(name: AnimationName): Promise<void> {
  if (wasFetched(name)) return;
  const animation = await fetchAnimation(addresses[name], FRESH);
  // Another one in its place would start the playing one again.
  if (animation && !wasFetched(name)) keepAnimation(name, animation);
}
