// What the cart is worth, and how much of it the reward wallet pays.
import type { Cart, CartLine, ProductItem } from '../records/product';
import type { CartLines } from './lines';

/**
 * Shares the reward balance among the lines, and sums them up. `onInsufficient` is called when the balance ran out
 * and the changed line could have used some of it. A line whose amounts stay the same stays the same record, so that
 * a long cart costs little more than a short one.
 */
export function calculateRewardOnAddSub(
  rewardBalance: number,
  cartItems: CartLines,
  onInsufficient?: (isInsufficient: true) => void,
  changedLine?: CartLine,
) {
  let left = rewardBalance;
  const newCartItems: CartLines = {};
  const sums = { cartValue: 0, cartValueWithReward: 0, cartValueWithRewardT1: 0, rewardBalanceUsed: 0 };

  for (const [key, line] of sortD1D2Array(cartItems)) {
    const { item, qty } = line;
    const total_price = priceOf(line);
    const reward_amount = getAppliedRewardAmount(left, (item.reward_price_diff ?? 0) * qty, total_price);
    const reward_price = total_price - reward_amount;
    left -= reward_amount;
    newCartItems[key] = withAmounts(line, { reward_amount, total_price, reward_price });

    sums.cartValue += total_price;
    sums.cartValueWithReward += reward_price;
    if (!item.is_t2_eligible) sums.cartValueWithRewardT1 += reward_price;
    sums.rewardBalanceUsed += reward_amount;
  }

  if (left <= 0 && rewardBalance > 0 && (changedLine?.item.reward_price_diff ?? 0) > 0)
    onInsufficient?.(true);
  return { newCartItems, ...sums };
}

/** A record may come without its price; a sum that is no number would take the whole cart with it. */
function priceOf({ item, qty }: CartLine): number {
  return qty * (item.price ?? 0) || 0;
}

/** Today's lines come before the next day's, whatever their numbers. */
function sortD1D2Array(cartItems: CartLines): [string, CartLine][] {
  const lines = Object.entries(cartItems);
  return [
    ...lines.filter(([, { item }]) => !item.is_t2_eligible),
    ...lines.filter(([, { item }]) => item.is_t2_eligible),
  ];
}

/** Never more than the line costs: without a price that is nothing. */
function getAppliedRewardAmount(left: number, most: number, price: number): number {
  return left <= 0 ? 0 : Math.min(left, most, price) || 0;
}

type Amounts = Required<Pick<ProductItem, 'reward_amount' | 'total_price' | 'reward_price'>>;

function withAmounts(line: CartLine, amounts: Amounts): CartLine {
  const { item } = line;
  const same =
    item.reward_amount === amounts.reward_amount &&
    item.total_price === amounts.total_price &&
    item.reward_price === amounts.reward_price;
  return same ? line : { ...line, item: { ...item, ...amounts } };
}

/** Carts of older versions were stored without the sums that count the reward. */
export function withRewardSums(cart: Cart, rewardBalanceUsed: number): Cart {
  const today = Object.values(cart.cartItems ?? {}).filter(({ item }) => !item.is_t2_eligible);
  return {
    ...cart,
    cartValueWithReward: (cart.cartValue ?? 0) - rewardBalanceUsed,
    cartValueWithRewardT1: today.reduce((sum, line) => sum + (line.item.reward_price ?? priceOf(line)), 0),
  };
}

/** Grams of the daily membership in the cart. */
export function calculateDailyMembershipQtyAvailed(cartItems?: CartLines | null): number {
  return Object.values(cartItems ?? {}).reduce(
    (sum, { item, qty }) => sum + (item.is_membership_item ? qty * (item.in_gram_value ?? 0) : 0),
    0,
  );
}
