// How long the deals last.
import type { FlashDealInfo, FlashDealWidget } from '@/core/records/feed';

// In ms. A list that loses a deal keeps this record, and so its time.
const shownAt = new WeakMap<FlashDealInfo, number>();

/**
 * When the last deal ends by the phone's own clock, in ms. The service tells its time when it builds the feed, and from
 * then on the time runs, on every screen: who scrolls away, or opens the cart, never finds more of it.
 */
export function dealsEndAt({ data }: FlashDealWidget): number {
  const { info, items = [] } = data ?? {};
  if (!info?.current_epoch) return 0;
  const { current_epoch } = info;
  const at = shownAt.get(info) ?? Date.now();
  shownAt.set(info, at);
  return at + Math.max(0, ...items.map(({ end_time = 0 }) => end_time - current_epoch)) * 1000;
}

/** 100:07:02 */
export function hoursMinutesSeconds(seconds: number): string {
  return [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), seconds % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}
