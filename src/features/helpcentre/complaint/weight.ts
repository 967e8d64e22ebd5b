// A part of a pack that weighed less may have been refunded already: the customer is told first, and asked once more.
import type { TicketOrderItem } from '@/core/records/help';
import type { Answer } from './itemComplaint';

const WEIGHS_LESS = 2;

interface WeightRules {
  /** What the refund for the weight covers. */
  showsWeight: boolean;
  /** "Do you still want to continue?" */
  asks: boolean;
  takesPhotos: boolean;
  /** Packs without a photo of their own. */
  pending: number;
}

/** Nothing when the issue has no such photos. */
export function weightRules(item: TicketOrderItem, answer: Answer): WeightRules | undefined {
  const { issue, percentage, photos, quantity, goesOn } = answer;
  if (!issue?.picture_required) return undefined;
  const isDeal = Boolean(item.is_flash_deal);
  const hasRefund = (item.refund_weight_amt ?? 0) > 0;
  const weighsLess = Number(issue.id) === WEIGHS_LESS;
  const showsWeight = weighsLess && (isDeal || hasRefund) && !goesOn;
  const asks = showsWeight && hasRefund;
  return {
    showsWeight,
    asks,
    takesPhotos: !asks && (Boolean(percentage) || !item.is_partially_refunded || (isDeal && weighsLess)),
    pending: photos.length > 0 ? Math.max(0, quantity - photos.length) : 0,
  };
}
