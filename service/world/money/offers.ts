// Offers on recharges: more money in the reward wallet for more money in the cash wallet.
import type { OfferBenefitInfo, WalletCouponAnswer, WalletOffer } from '../../../src/core/records/payment.ts';
import { planOf } from '../members/plans.ts';
import { scenario } from '../scenario.ts';

/**
 * An offer gives either cashback or a plan; one with a plan has a cashback of 0.
 */
interface RechargeOffer {
  /**
   * Must be written in capitals without outer spaces, or `offerOf` can't find it.
   */
  code: string;
  /**
   * The smallest recharge in rupees, itself included: 500 is enough for ADD500.
   */
  least: number;
  /** Reward money, in rupees. */
  cashback: number;
  /** Starts this membership plan, paid from the recharge. */
  plan?: number;
}

/**
 * The order matters: `offerCards` shows them from the front.
 */
const offers: (RechargeOffer & { card: WalletOffer })[] = [
  { code: 'ADD500', least: 500, cashback: 40, card: { start_color: '#F6A623', end_color: '#E8731A' } },
  {
    code: 'ADD1000',
    least: 1000,
    cashback: 100,
    card: { is_best_value: true, start_color: '#2E9E5B', end_color: '#136B3A' },
  },
  { code: 'ADD2000', least: 2000, cashback: 250, card: { start_color: '#7B5BD6', end_color: '#4A2FA0' } },
];

/** Not on a card: they must be typed. */
const typed: RechargeOffer[] = [
  { code: 'MONSOON', least: 300, cashback: 25 },
  { code: 'LUMENO', least: 499, cashback: 0, plan: 1 },
];

/**
 * With `rechargeOffers` at 2, the cards are ADD500 and ADD1000. ADD2000 is then not shown, but
 * `offerOf` still finds it.
 */
export function offerCards(): WalletOffer[] {
  return offers.slice(0, scenario.now.rechargeOffers).map((offer) => ({
    promo_code: offer.code,
    min_recharge: offer.least,
    cashback_amount: offer.cashback,
    string1: 'Reward money',
    string2: 'On a recharge of',
    ...offer.card,
  }));
}

/**
 * Null and undefined become an empty text, and ' add500 ' becomes ADD500.
 */
export const normalCode = (code: unknown): string =>
  String(code ?? '')
    .trim()
    .toUpperCase();

/**
 * Looks through both lists, and gives undefined for a code in neither.
 */
export function offerOf(code: unknown): RechargeOffer | undefined {
  return [...offers, ...typed].find((offer) => offer.code === normalCode(code));
}

/**
 * Whether there is a plan decides both the title and the bold line.
 */
function benefitsOf({ least, cashback, plan }: RechargeOffer): OfferBenefitInfo {
  return {
    bold_title: plan ? 'Daily membership' : `₹${cashback} cashback`,
    light_title: `on a recharge of ₹${least} or more`,
    bullet_points: [
      { line: `Add ₹${least} or more to your cash wallet.`, is_bold: false },
      {
        line: plan
          ? 'Your membership starts right away, paid from your wallet.'
          : `You get ₹${cashback} in your reward wallet instantly.`,
        is_bold: true,
      },
    ],
  };
}

/** Whether a code fits a recharge, in the words of the app's screens. */
export function rechargeVerdict(code: unknown, amount: unknown): WalletCouponAnswer {
  const offer = offerOf(code);
  if (!offer) return { success: false, message: 'This coupon code is not valid' };
  const { least, cashback, plan } = offer;
  // Written as a negated `>=` so that an amount which is no number is refused: NaN < least would
  // be false and let it through.
  if (!(Number(amount) >= least))
    return { success: false, message: `Add ₹${least} or more to use ${offer.code}` };
  // Only tells what the code would bring; no money moves here.
  return {
    success: true,
    message: plan
      ? `Daily membership for ₹${planOf(plan)?.price}, paid from your wallet`
      : `₹${cashback} cashback in your reward wallet`,
    min_recharge_amount: least,
    can_show_check_how: true,
    info: benefitsOf(offer),
    is_membership: plan !== undefined,
  };
}
