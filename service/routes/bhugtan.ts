// Recharging the wallet: the ways to pay, the start at a gateway, and how it ended.
import { randomUUID } from 'node:crypto';
import {
  PaymentGatwayId as gateway,
  PaymentMethodId as method,
  type PaymentInit,
  type PaymentOption,
  type PaymentOptionsAnswer,
  type RechargeStatus,
} from '../../src/core/records/payment.ts';
import { type Answer, type Handlers, Refusal, signedIn } from '../api.ts';
import { paymentAddress } from '../vendors/pay.ts';
import { planOf } from '../world/members/plans.ts';
import { MOST, type Recharge, rechargeOf, startRecharge } from '../world/money/recharges.ts';
import { scenario } from '../world/scenario.ts';
import { money } from '../world/texts.ts';

/**
 * Sent as "mid" to both gateways that ask for one.
 */
const MERCHANT = 'KELVODEMO';

/**
 * The order matters twice: the first three are sent as the ranking, and an app's place in this
 * list picks its gateway in upiGateways.
 */
const upiApps = [
  { packageName: 'com.phonepe.app', iconImage: 'upi_phonepe.webp', name: 'PhonePe' },
  { packageName: 'com.google.android.apps.nbu.paisa.user', iconImage: 'upi_gpay.webp', name: 'GPay' },
  { packageName: 'net.one97.paytm', iconImage: 'upi_paytm.webp', name: 'Paytm' },
  { packageName: 'in.org.npci.upiapp', iconImage: 'upi_bhim.webp', name: 'BHIM' },
];

/** Not in the order of their ranks: the app sorts them. */
const options: PaymentOption[] = [
  {
    rank: 3,
    payment_method_id: method.NETBANKING,
    payment_method: 'NB',
    title: 'Net banking',
    icon: 'bank.webp',
  },
  {
    rank: 1,
    payment_method_id: method.UPI,
    payment_method: 'UPI',
    title: 'UPI',
    icon: 'upi.webp',
    prefered: 'PhonePe',
    other_upi: {
      payment_method_id: method.OTHER_UPI,
      payment_method: 'UPI',
      title: 'Other UPI',
      icon: 'upi.webp',
    },
  },
  {
    rank: 2,
    payment_method_id: method.CARD,
    payment_method: 'CARD',
    title: 'Credit or debit card',
    icon: 'card.webp',
    prefered: true,
    prefered_icon: 'prefered.webp',
    warning: 'Some banks are slow right now. Your payment may take a little longer.',
  },
  {
    rank: 4,
    payment_method_id: method.WALLET,
    payment_method: 'WALLET',
    title: 'Mobile wallets',
    icon: 'wallet.webp',
    offers: [
      { title: '₹25 cashback', description: 'On your first payment of ₹500 or more' },
      { title: 'Up to ₹75', description: 'Scratch card on payments above ₹999' },
    ],
  },
  {
    rank: 5,
    payment_method_id: method.SODEXO,
    payment_method: 'SODEXO',
    title: 'Meal card',
    icon: 'meal_card.webp',
  },
  {
    rank: 6,
    payment_method_id: method.PAY_LATER,
    payment_method: 'PAY_LATER',
    title: 'Pay later',
    icon: 'pay_later.webp',
    warning: 'Not available right now',
  },
];

/**
 * These words are stored with the recharge as its method. PayU's payment type is later found by
 * comparing with the net banking entry, so both must keep using this table.
 */
const titles: Record<number, string> = {
  [method.OTHER_UPI]: 'UPI',
  [method.PAYTM]: 'Paytm',
  [method.NETBANKING]: 'net banking',
  [method.CARD]: 'card',
  [method.WALLET]: 'mobile wallet',
  [method.PAY_LATER]: 'pay later',
  [method.SODEXO]: 'meal card',
  [method.UPI]: 'UPI',
};

/** Each way to pay leads to another gateway, so that all of them can be tried; UPI's three by the app chosen. */
const gateways: Record<number, number> = {
  [method.OTHER_UPI]: gateway.PAYU,
  [method.PAYTM]: gateway.PAYTM,
  [method.NETBANKING]: gateway.PAYU,
  [method.CARD]: gateway.RAZORPAY,
  [method.WALLET]: gateway.PAYTM,
  [method.SODEXO]: gateway.SODEXO,
};
/**
 * Matched by place with upiApps: PhonePe goes to ICICI, GPay to GoKwik and Paytm to PayU. BHIM is
 * fourth, finds no entry and falls back to PayU.
 */
const upiGateways = [gateway.ICICI, gateway.GOKWIK, gateway.PAYU];

/** Pay later goes to a gateway that no app knows yet. */
const NEW_GATEWAY = 8;

function gatewayFor(methodId: number, upiApp: unknown): number {
  if (methodId !== method.UPI) return gateways[methodId] ?? NEW_GATEWAY;
  // An app that is not in the list, or none at all, gives -1, which is raised to 0: the payment
  // then goes the way of the first app.
  const place = upiApps.findIndex(({ packageName }) => packageName === upiApp);
  return upiGateways[Math.max(0, place)] ?? gateway.PAYU;
}

/** What the chosen gateway is handed. */
function handOver(recharge: Recharge, id: number, page: string): PaymentInit | Answer {
  const { amount, customer } = recharge;
  const email = `${customer.phone}@kelvo.test`;
  const phone = customer.phone;
  // Each gateway expects its own field names and its own form of the amount, so the cases share
  // little beyond the recharge's id and the page to return to.
  switch (id) {
    case gateway.PAYTM:
      // The amount is a text with two decimals here: 500 becomes "500.00".
      return {
        gateway_id: id,
        data: {
          amount: amount.toFixed(2),
          orderId: recharge.id,
          txnToken: randomUUID(),
          mid: MERCHANT,
          callbackUrl: page,
        },
      };
    case gateway.RAZORPAY:
      // Razorpay counts in paise, so 500 rupees are sent as 50000. Amounts are checked to be whole
      // rupees before a recharge starts, so the product has no fraction.
      return {
        gateway_id: id,
        data: {
          currency: 'INR',
          razor_pay_key: 'rzp_test_demo',
          amount: amount * 100,
          id: recharge.id,
          user_email: email,
          user_phone: phone,
          payment_type: 'card',
        },
      };
    case gateway.PAYU:
      // Success and failure lead back to the same page; how the payment ended is read from the
      // status call. Net banking and some UPI payments both come this way, and the payment type
      // tells them apart.
      return {
        gateway_id: id,
        data: {
          key: 'demo',
          trans_id: recharge.id,
          amount,
          product_info: 'Wallet recharge',
          firstname: customer.name.split(' ')[0] || 'Customer',
          email,
          phone,
          surl: page,
          furl: page,
          environment: 1,
          trans_hash: randomUUID(),
          payu_post_url: page,
          var1: `demo:${phone}`,
          payment_related_details_hash: randomUUID(),
          payment_type: recharge.method === titles[method.NETBANKING] ? 'NB' : 'UPI',
        },
      };
    case gateway.SODEXO:
      // The data is the page's address itself, not a record.
      return { gateway_id: id, data: page };
    case gateway.ICICI: {
      // The fields of a UPI link: payee, payee's name, reference, amount and currency.
      // URLSearchParams escapes them, so the "@" of the payee is written as "%40".
      const link = { pa: 'kelvo@demo', pn: 'Kelvo', tr: recharge.id, am: amount.toFixed(2), cu: 'INR' };
      return {
        gateway_id: id,
        data: { intent_call: `upi://pay?${new URLSearchParams(link)}`, transaction_id: recharge.id },
      };
    }
    case gateway.GOKWIK:
      // Both order fields carry the recharge's id, since there is only one order to refer to.
      return {
        gateway_id: id,
        data: {
          request_id: randomUUID(),
          gokwik_oid: recharge.id,
          moid: recharge.id,
          mid: MERCHANT,
          phone,
          order_type: 'upi',
        },
      };
    default:
      // A gateway without a case still gets its number and an empty record, so the app can
      // recognise that it doesn't know it.
      return { gateway_id: id, data: {} };
  }
}

/**
 * Keyed by the outcome of a recharge. "open" is used when there is no outcome yet.
 */
const notPaid: Record<string, RechargeStatus> = {
  failed: {
    title: 'Payment failed',
    message: 'Your bank declined this payment. Please try again or pay another way.',
  },
  left: { title: 'Payment not completed', message: 'You left before paying. No money was deducted.' },
  error: {
    title: 'Payment interrupted',
    message: 'We lost the connection to your bank. Any money deducted will be refunded within 3 days.',
  },
  // Also for whoever has given up.
  open: {
    title: 'Not paid yet',
    message: 'If money has left your bank, it will be in your wallet within a few minutes.',
  },
};

/**
 * A recharge runs through these in turn: the options are shown, init starts the recharge and hands
 * over to a gateway, and status tells the outcome by the transaction id.
 */
export const handlers: Handlers = {
  'GET bhugtan/payment/options/v1/': (call) => {
    const { mealCard } = signedIn(call);
    // Only the meal card depends on the customer. It is copied before the flag is added, because
    // the list of options is shared by all calls.
    const answer: PaymentOptionsAnswer = {
      data: options.map((option) =>
        option.payment_method_id === method.SODEXO ? { ...option, is_card_saved: Boolean(mealCard) } : option,
      ),
      upi_app_ranking: upiApps.slice(0, 3).map(({ packageName }) => packageName),
      upi_app_icons: upiApps,
    };
    return { ...answer };
  },

  'POST bhugtan/recharge/init/v1/': (call) => {
    const customer = signedIn(call);
    const { body } = call;
    // Text is accepted as well: "500" becomes 500. A missing amount becomes NaN, which the check
    // for whole numbers refuses, as it does 99.5.
    const amount = Number(body.amount);
    if (!Number.isInteger(amount) || amount < 1 || amount > MOST) {
      throw new Refusal({ message: `Please add between ₹1 and ${money(MOST)}.` });
    }
    const methodId = Number(body.payment_method_id);
    // The recharge must exist before the hand-over, which needs its id and the address of its
    // payment page. Nothing is started for an amount that was refused above.
    const recharge = startRecharge({
      customer,
      amount,
      method: titles[methodId] ?? 'UPI',
      offerCode: String(body.coupon_code ?? ''),
      plan: planOf(Number(body.membership_id))?.id,
    });
    const id = gatewayFor(methodId, body.upi_intent_method);
    return { ...handOver(recharge, id, paymentAddress(call, recharge)) };
  },

  'GET bhugtan/recharge/status/v1/': (call) => {
    const customer = signedIn(call);
    const recharge = rechargeOf(call.query.transaction_id ?? '');
    // An unknown id gives undefined and fails the same comparison as another customer's recharge,
    // so both get the same reply. The customers are compared as objects, so a recharge must hold
    // the very record that signedIn returns.
    if (recharge?.customer !== customer) {
      return { success: false, title: 'Payment not found', message: 'We could not find this payment.' };
    }
    if (recharge.outcome === 'paid') {
      const status: RechargeStatus = {
        title: 'Money added',
        message: `₹${recharge.amount} has been added to your cash wallet.`,
        thumbnail: 'recharge_thanks.webp',
        video_link: 'kitchen',
      };
      return { ...status };
    }
    // This comes after the paid case, so a payment that went through is still reported. Otherwise
    // the app gets a failure without title or message.
    if (scenario.now.paymentFails === 'silently') return { success: false };
    // A recharge without an outcome is looked up as "open", so the app is told to wait and not
    // that the payment was declined.
    return { success: false, ...notPaid[recharge.outcome ?? 'open'] };
  },
};
