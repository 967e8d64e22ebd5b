// Animations that must play at once when their moment comes: Home fetches them ahead, once in a run.
import { useSyncExternalStore } from 'react';
import { whenIdle } from '@/platform/idle';
import {
  D2_LOTTIE,
  FLASH_DEAL_LOTTIE,
  GREEN_DOT_LOTTIE,
  HELPCENTER_TICK_LOTTIE,
  KNOW_HOW_LOTTIE,
  LUMENO_LOTTIE,
  LUMENO_SUCCESS_LOTTIE,
  LUMENO_SUCCESS_TICK_LOTTIE,
  MEMBERSHIP_IMG_LOTTIE,
  ORDER_HISTORY_FREE_LOTTIE,
  ORDER_SUCCESS_LOTTIE,
  ORDER_SUCCESS_REFER_LOTTIE,
  REFERAL_EARNING_LOTTIE,
  RENEW_NOW_LOTTIE,
  SUBSCRIPTION_LOTTIE,
} from './AppUrls';
import type { Animation } from './session';

const addresses = {
  flashDealLottieJsonData: FLASH_DEAL_LOTTIE,
  lumenoLottie: LUMENO_LOTTIE,
  knowHowLottie: KNOW_HOW_LOTTIE,
  renewNowLottie: RENEW_NOW_LOTTIE,
  susbcriptionLottieJson: SUBSCRIPTION_LOTTIE,
  d2Lottie: D2_LOTTIE,
  orderSuccessLottieJsonData: ORDER_SUCCESS_LOTTIE,
  orderSuccessReferLottieJson: ORDER_SUCCESS_REFER_LOTTIE,
  orderHistoryFreeLottie: ORDER_HISTORY_FREE_LOTTIE,
  greenDotLottie: GREEN_DOT_LOTTIE,
  referalEarningLottie: REFERAL_EARNING_LOTTIE,
  membershipImgLottie: MEMBERSHIP_IMG_LOTTIE,
  lumenoSuccessTickLottie: LUMENO_SUCCESS_TICK_LOTTIE,
  lumenoSuccessLottie: LUMENO_SUCCESS_LOTTIE,
  helpcenterTickLottie: HELPCENTER_TICK_LOTTIE,
};

export type AnimationName = keyof typeof addresses;

const loaded = new Map<AnimationName, Animation>();
const watchers = new Set<() => void>();

/** One after the other, so that they never stand in the way of what the customer asks for. */
export async function downloadLottieJson(): Promise<void> {
  for (const [name, address] of Object.entries(addresses) as [AnimationName, string][]) {
    if (loaded.has(name)) continue;
    await whenIdle();
    const animation = await fetchAnimation(address);
    if (!animation) continue;
    loaded.set(name, animation);
    for (const watcher of watchers) watcher();
  }
}

/** Nothing when it can't be had: what plays it does without. */
export async function fetchAnimation(address: string): Promise<Animation | undefined> {
  try {
    const answer = await fetch(address, { headers: { 'Cache-Control': 'no-cache' } });
    return answer.ok ? ((await answer.json()) as Animation) : undefined;
  } catch {
    return undefined;
  }
}

/** Nothing until it has been fetched. */
export function useAnimation(name: AnimationName): Animation | undefined {
  return useSyncExternalStore(subscribe, () => loaded.get(name));
}

function subscribe(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => watchers.delete(watcher);
}
