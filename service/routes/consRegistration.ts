// Signing up: the code's check, the name, a referral code, and leaving again.
import { actionIdValue } from '../../src/core/config/AppConstants.ts';
import type { ReferralCancelled, ReferralCheck, ReferralSubmitted } from '../../src/core/records/referral.ts';
import { type Call, type Handlers, Refusal, signedIn } from '../api.ts';
import { loginData, tooltip } from '../world/configuration.ts';
import { normalCode, offerOf } from '../world/money/offers.ts';
import { stageOf } from '../world/orders/order.ts';
import { ordersOf } from '../world/orders/orders.ts';
import { accountDeletion } from '../world/people/accountDeletion.ts';
import { checkCode, isRefusedOnce } from '../world/people/codes.ts';
import { customerOfPhone, signIn, signOutEverywhere, signUp } from '../world/people/customers.ts';
import { payReferral, REWARD, referrerOf } from '../world/people/referral.ts';
import { scenario } from '../world/scenario.ts';

/** What the codes of our own bring; a neighbour's code brings reward money. */
const WELCOME_CODE = 'FRESH100';
const WELCOME_OFFER = offerOf('ADD500')!;
const MEMBERSHIP_CODE = 'MEMBER1';

export const handlers: Handlers = {
  // A test changes values with `service.set({ loginData: { skipId: 1 } })`.
  'GET cons/registration/signup/config/v1': () => ({ ...loginData, ...scenario.now.loginData }),

  'POST cons/registration/submit/otp/v3/': ({ body }) => {
    const phone = String(body.phone ?? '');
    const known = customerOfPhone(phone);
    if (known?.signIn === 'firstCheckRefused' && isRefusedOnce(phone)) {
      throw new Refusal({
        message: "We couldn't verify the OTP. Please enter it again.",
        code: 4090,
      });
    }
    switch (checkCode(phone, body.otp)) {
      case 'wrong':
        throw new Refusal({ message: 'Incorrect OTP', code: 4001, status_code: 400 });
      case 'expired':
        throw new Refusal({
          message: 'This OTP has expired. Please request a new one.',
          code: 4002,
          status_code: 400,
        });
    }
    const { access_token, ...record } = signIn(known ?? signUp(phone));
    return known?.signIn === 'noToken' ? record : { access_token, ...record };
  },

  'GET cons/registration/validate/referral/code/v2/': (call) => {
    const customer = signedIn(call);
    const code = normalCode(call.query.referral_code);
    const { cashback, least } = WELCOME_OFFER;
    if (code === WELCOME_CODE) {
      return {
        is_valid: true,
        message: `₹${cashback} cashback on a recharge of ₹${least}`,
      } satisfies ReferralCheck;
    }
    if (code === MEMBERSHIP_CODE) {
      return {
        is_valid: true,
        is_membership_coupon: true,
        message: 'This code is for our <strong>daily membership</strong>. Tap to see the plans.',
      } satisfies ReferralCheck;
    }
    const referrer = referrerOf(code, customer);
    return {
      is_valid: Boolean(referrer),
      message: referrer
        ? `₹${REWARD} reward money for you, and a thank-you for your neighbour`
        : 'This code is not valid',
    } satisfies ReferralCheck;
  },

  'POST cons/registration/validate/referral/code/v2/': (call) => {
    const customer = signedIn(call);
    rename(call);
    const code = normalCode(call.body.referral_code);
    const referrer = referrerOf(code, customer);
    if (referrer) payReferral(referrer, customer, call.body.prod_id);
    const data: ReferralSubmitted['data'] = { show_tool_tip: true, tool_tip_data: tooltip, action_id: 0 };
    if (code === MEMBERSHIP_CODE) data.action_id = actionIdValue.MEMBERSHIP;
    if (code === WELCOME_CODE) {
      data.action_id = actionIdValue.Payment;
      data.coupon_auto_applied = true;
      data.coupon_code = WELCOME_OFFER.code;
      data.recharge_amount = WELCOME_OFFER.least;
    }
    return { data };
  },

  'POST cons/registration/referral/cancel/screen/v1/': (call) => {
    signedIn(call);
    return { show_tool_tip: true, tool_tip_data: tooltip } satisfies ReferralCancelled;
  },

  'POST cons/registration/name/change/v1/': (call) => {
    rename(call);
    return {};
  },

  'GET cons/registration/mark/delete/v1/': (call) => {
    signedIn(call);
    return { ...accountDeletion };
  },

  'PUT cons/registration/mark/delete/v1/': (call) => {
    const customer = signedIn(call);
    if (ordersOf(customer).some((order) => stageOf(order) === 'onTheWay')) {
      throw new Refusal({
        message: 'An order is on its way to you. You can delete your account once it has arrived.',
        code: 4091,
      });
    }
    signOutEverywhere(customer);
    return {};
  },
};

function rename(call: Call): void {
  const name = String(call.body.name ?? '').trim();
  if (!name) throw new Refusal({ message: 'Please enter your name.', code: 4000 });
  signedIn(call).name = name.slice(0, 50);
}
