// One placed order, and what follows from it by itself.
import type { ConsumerAddress } from '../../../src/core/records/address.ts';
import type { ProductItem } from '../../../src/core/records/product.ts';
import { rupees, sumOf } from '../money/rupees.ts';

export interface OrderedLine {
  /** The product as it was listed when it was ordered. */
  product: ProductItem;
  packs: number;
  /** Rupees, before reward money. */
  total: number;
  reward: number;
  /** Costs nothing, and why. */
  free?: 'membership' | 'referral';
  /** It came with a subscription, which says when. */
  subscribed?: string;
  /** What came was less than was ordered. */
  short?: { text: string; refund: number };
  /** 1 to 3, the customer's own word. */
  rating?: number;
}

export interface Order {
  id: number;
  cartId: string;
  /** Comes with the later of the two delivery days. */
  nextDay: boolean;
  placedAt: number;
  lines: OrderedLine[];
  packaging: number;
  delivery: number;
  coupon?: { code: string; discount: number; cashback: number };
  /** How it was paid. */
  mealCard: number;
  cash: number;
  /** When the partner leaves the shop, and when the order is at the door. */
  leavesAt: number;
  arrivesAt: number;
  cancelledAt?: number;
  code: string;
  slotText: string;
  address?: ConsumerAddress;
  /** The name of its invoice; nobody can guess it. */
  invoice: string;
  /** The customer has answered, or closed, the question how it was. */
  asked?: boolean;
}

export type OrderStage = 'pending' | 'onTheWay' | 'delivered' | 'cancelled';

export function stageOf({ cancelledAt, leavesAt, arrivesAt }: Order, now = Date.now()): OrderStage {
  if (cancelledAt) return 'cancelled';
  if (now >= arrivesAt) return 'delivered';
  return now >= leavesAt ? 'onTheWay' : 'pending';
}

/** What the products cost, reward money taken off. */
export const itemsTotal = ({ lines }: Pick<Order, 'lines'>): number =>
  sumOf(lines, ({ total, reward }) => total - reward);

export const rewardUsed = ({ lines }: Pick<Order, 'lines'>): number => sumOf(lines, ({ reward }) => reward);

/** What the customer paid from wallet and meal card. */
export function orderTotal(order: Pick<Order, 'lines' | 'packaging' | 'delivery' | 'coupon'>): number {
  return rupees(itemsTotal(order) + order.packaging + order.delivery - (order.coupon?.discount ?? 0));
}

export const refundedFor = ({ lines }: Order): number => sumOf(lines, ({ short }) => short?.refund ?? 0);

export interface Saving {
  text: string;
  amount: number;
  icon: string;
}

/** What the customer would have paid more elsewhere or without offers, in the order in which it is shown. */
export function savingsOf({ lines, coupon }: Pick<Order, 'lines' | 'coupon'>): Saving[] {
  const strike = ({ product, packs, free }: OrderedLine) => {
    const before = (free && product.strike_through_price) || product.striked_price || product.price;
    return Math.max(0, before - (free ? 0 : product.price)) * packs;
  };
  const of = (kind: OrderedLine['free']) =>
    sumOf(
      lines.filter(({ free }) => free === kind),
      strike,
    );
  return [
    { text: 'Item discount', amount: of(undefined), icon: 'saving_price.webp' },
    { text: 'Reward money', amount: rewardUsed({ lines }), icon: 'saving_reward.webp' },
    { text: 'Coupon', amount: coupon?.discount ?? 0, icon: 'saving_coupon.webp' },
    { text: 'Membership', amount: of('membership'), icon: 'saving_membership.webp' },
    { text: 'Referral', amount: of('referral'), icon: 'saving_referral.webp' },
  ].filter(({ amount }) => amount > 0);
}

export const totalSaving = (order: Pick<Order, 'lines' | 'coupon'>): number =>
  sumOf(savingsOf(order), ({ amount }) => amount);
