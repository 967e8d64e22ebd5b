// What the membership's widget shows: one of four headers, the free products, and a line below them.
import type { MembershipWidget, MembershipWidgetInfo } from '@/core/records/feed';

type HeaderState = 'refund' | 'active' | 'advert' | 'folded';

/** `isVisible`: the advert is open. What the service says of a membership goes before it. */
export function headerState(info: MembershipWidgetInfo, isVisible: boolean): HeaderState {
  if (info.membership_activated || info.is_show_renew) return info.is_show_refund ? 'refund' : 'active';
  return isVisible ? 'advert' : 'folded';
}

export function showsItems({ items, info }: Data, isVisible: boolean): boolean {
  return Boolean((isVisible || info?.membership_activated) && items?.length);
}

type Data = NonNullable<MembershipWidget['data']>;

export const HEADER_HEIGHT: Record<HeaderState, number> = { refund: 60, active: 60, advert: 92, folded: 52 };
export const CARD_HEIGHT = 217;
export const FOOTER_HEIGHT = 48;
export const GAP = 14;

/** All of it, so that no row jumps when the code for it comes. */
export function heightOf(data: Data = {}, isVisible: boolean): number {
  const { info = {} } = data;
  return (
    (info.is_show_header ? HEADER_HEIGHT[headerState(info, isVisible)] : GAP) +
    (showsItems(data, isVisible) ? CARD_HEIGHT + GAP : 0) +
    (info.membership_ext_msg ? FOOTER_HEIGHT : 0)
  );
}
