// What each error code leads to. All texts come with the error.
import type { AnswerError } from '@/core/records/answer';
import { type CartValidationResponse, EXCEPTION } from '@/core/records/cart';
import type { ConfirmCheckout } from '@/core/records/order';
import { ActionCreators } from '@/store';
import { callAutoPartnerAssignment } from './address';
import type { CartVisit, PopupFlag } from './CartVisit';
import { couponRefused, getCartCouponData } from './coupons';
import { reportCouponFailure } from './events';
import { tellFailure } from './feedback';
import { editPreferenceClicked } from './preferences';
import { rechargeForOrder } from './recharge';
import { showReferralEarnings } from './referral';
import { rebuildCart } from './updateCart';

export const REFERRAL_EARNINGS = 5018;

type Refusal = Pick<CartValidationResponse | ConfirmCheckout, 'error' | 'use_cart_resp' | 'cart_response'>;
type Reaction = (visit: CartVisit, error: AnswerError, refusal: Refusal) => void;

/** The cart was checked. The validation loop has taken over the priced cart already, if there was one. */
export const reactToValidation = (visit: CartVisit, refusal: Refusal) => react(visit, refusal, 0);

/** An order was refused. */
export const reactToOrder = (visit: CartVisit, refusal: Refusal) => react(visit, refusal, 1);

function react(visit: CartVisit, refusal: Refusal, column: 0 | 1): void {
  const error = refusal.error ?? {};
  const reactions = table[error.code ?? 0]?.[column] ?? [say];
  for (const reaction of reactions) reaction(visit, error, refusal);
}

const open =
  (popup: PopupFlag): Reaction =>
  ({ state }, { heading = '', message = '' }) =>
    state.set({ [popup]: true, errorPopuUpTitle: heading, errorMsg: message });

const say: Reaction = (visit, { message }) => tellFailure(visit, message);

const leave: Reaction = (visit) => visit.goBack();

/** An order's refusal may bring the cart as it would be now. */
const rebuild: Reaction = (visit, _, refusal) => {
  rebuildCart(visit, refusal);
};
const rebuildWithSlots: Reaction = (visit, _, refusal) => {
  rebuildCart(visit, refusal, true);
};

const takeSlots: Reaction = ({ store }, _, { cart_response }) => {
  if (cart_response) store.dispatch(ActionCreators.setSlotWhenChanged(cart_response.slots));
};

const clearCart: Reaction = ({ store }) => store.dispatch(ActionCreators.clearCart());
const clearCoupon: Reaction = ({ store }) => store.dispatch(ActionCreators.clearCoupon());
const reloadCoupons: Reaction = (visit) => void getCartCouponData(visit);

const reportCoupon: Reaction = (_, error) => reportCouponFailure(error);

const forgetMembership: Reaction = ({ store }) =>
  store.dispatch(ActionCreators.setDailyMembershipQuantityAvailed(0));

/** The sheet lists what has changed; without a cart there is only the message. */
const tellStockOut: Reaction = (visit, error, refusal) => {
  if (rebuildCart(visit, refusal)) visit.state.set({ isModalVisible: true });
  else open('oosErrInPlaceOrder')(visit, error, refusal);
};

/** The Cart stays open behind this popup, even when it is empty now. */
const tellMember: Reaction = (visit, error, refusal) => {
  visit.membershipExceptionOpen = true;
  if (rebuildCart(visit, refusal, true)) return open('membershipException')(visit, error, refusal);
  visit.membershipExceptionOpen = false;
  say(visit, error, refusal);
};

const both = (...reactions: Reaction[]): [Reaction[], Reaction[]] => [reactions, reactions];

const table: Record<number, [afterValidation: Reaction[], afterOrder: Reaction[]]> = {
  [EXCEPTION.AddressExp]: both(open('changeAddressError')),
  [EXCEPTION.MaxQuantExeededExp]: [[], [rebuild, open('maxQuantExceedLimitErr')]],
  [EXCEPTION.LimitedStockExp]: [[open('limitedStockErr')], [rebuild, open('limitedStockErr')]],
  [EXCEPTION.OutOfStockExp]: [[], [tellStockOut]],
  [EXCEPTION.CouponExp]: [
    [clearCoupon, (visit, _, refusal) => couponRefused(visit, refusal)],
    [clearCoupon, rebuild, open('showCartCouponErr'), reportCoupon],
  ],
  [EXCEPTION.SlotPriceChangeExp]: [
    [open('isPriceAndSlotAlertVisible')],
    [rebuildWithSlots, open('isPriceAndSlotAlertVisible')],
  ],
  [EXCEPTION.PriceChangeExp]: [[], [rebuild, open('isPriceAlertVisible')]],
  [EXCEPTION.SlotChangeExp]: [
    [takeSlots, open('hasSlotChanged')],
    [takeSlots, rebuildWithSlots, open('hasSlotChanged')],
  ],
  [EXCEPTION.MinOrderValueExp]: [[], [open('minOrderError')]],
  [EXCEPTION.InsufficientBalanceExp]: [
    [],
    [(visit, _, { cart_response }) => rechargeForOrder(visit, cart_response)],
  ],
  [EXCEPTION.OrderAlreadyPlacedExp]: both(open('orderAlreadyPlacedModal')),
  [EXCEPTION.IncompleteAddressExp]: both(open('completeAddressFirst')),
  [EXCEPTION.AgentUnavailableExp]: both(callAutoPartnerAssignment),
  [EXCEPTION.CouponNotAvailableException]: [
    [],
    [clearCoupon, reloadCoupons, open('showCartCouponErr'), reportCoupon],
  ],
  [EXCEPTION.EmptyCartException]: [[clearCart, leave], [say]],
  [EXCEPTION.DefaultException]: [[say, leave], [say]],
  [EXCEPTION.MultipleSlotException]: both((visit) => editPreferenceClicked(visit)),
  [REFERRAL_EARNINGS]: [[(visit, _, { cart_response }) => showReferralEarnings(visit, cart_response)], [say]],
  [EXCEPTION.MembershipExpiredException]: [
    [forgetMembership, open('membershipException')],
    [forgetMembership, tellMember],
  ],
  [EXCEPTION.MembershipItemLimitExceededException]: [[open('membershipException')], [tellMember]],
  [EXCEPTION.DeliveryPreference]: both((visit) => editPreferenceClicked(visit, true)),
};
