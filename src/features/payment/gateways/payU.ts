// Payments in a UPI app, and PayU's own screen for every other way to pay.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { Colors } from '@/core/look/Colors';
import { PaymentMethodId, type PayUData } from '@/core/records/payment';
import { isIos } from '@/platform/os';
import type { CheckoutEnd, PayUCheckout, PayUUpiPayment } from '@/platform/pay';
import { cancelled, type Gateway, type Next, oopsOf, tell } from './Gateway';

/**
 * The chosen method decides the way: UPI goes to makeUPIPayment with the package of the app,
 * anything else to openCheckoutScreen. On both ways a paid end is asked about by the id in PayU's
 * answer, while trans_id serves to know the payment before that.
 */
export const payU: Gateway<PayUData> = {
  idOf: ({ trans_id }) => trans_id,

  async pay(data, { visit, partners, option, app }) {
    if (option.payment_method_id === PaymentMethodId.UPI) {
      // With no app chosen the package is an empty text, not undefined.
      const payu_payment_params = getPayuParam(data, app?.package ?? '');
      const end = await partners.makeUPIPayment({ payu_payment_params });
      if (end.outcome === 'paid') return askPayU(end);
      if (end.outcome === 'left') return cancelled;
      return end.outcome === 'failed' ? tell('Oops!', 'Transaction failed.') : oopsOf(visit);
    }

    reportEvent('payment-screen-view');
    const end = await partners.openCheckoutScreen(getPayUParams(data));
    switch (end.outcome) {
      case 'paid':
        reportEvent('payment-success');
        // Only this way asks with staysLocked; the UPI way above leaves it out.
        return askPayU(end, { staysLocked: true });
      case 'failed':
        reportEvent('payment-failed', { message: 'transaction failed' });
        // The fixed text also stands in when the answer is missing, is no JSON or has an empty
        // Error_Message.
        return tell('Oops!', readPayUAnswer(end.payuResponse)?.Error_Message || 'Transaction failed.');
      case 'left':
        return cancelled;
      default:
        return oopsOf(visit);
    }
  },
};

/**
 * An answer with the id P gives { ask: 'P', refreshesWallet: true } and whatever `more` adds.
 * Without an id there is nothing to ask about, so even a paid end gives null.
 */
function askPayU({ payuResponse }: CheckoutEnd, more?: { staysLocked: true }): Next {
  const id = getTransactionIDFromPayu(readPayUAnswer(payuResponse));
  return id ? { ask: id, refreshesWallet: true, ...more } : null;
}

/** What both ways are told alike. */
const sharedParams = ({ key, email, phone, surl, furl }: PayUData) => ({
  key,
  email,
  phone,
  ios_surl: surl,
  android_surl: surl,
  ios_furl: furl,
  android_furl: furl,
});

/**
 * The request for a UPI app. Android gets the app in package_name and the environment as it came;
 * iOS gets the app in intent_app and the environment as text. The field of the other platform is
 * null. Key 'merchant' and phone '9' make the credentials 'merchant:9'.
 */
export function getPayuParam(data: PayUData, appPackage: string): PayUUpiPayment {
  return {
    ...sharedParams(data),
    transaction_id: data.trans_id,
    amount: data.amount,
    product_info: data.product_info,
    first_name: data.firstname,
    environment: isIos ? String(data.environment) : data.environment,
    payment_mode: 'INTENT',
    user_credentials: `${data.key}:${data.phone}`,
    intent_app: isIos ? appPackage : null,
    package_name: isIos ? null : appPackage,
    post_url: data.payu_post_url,
    hashes: { payment: data.trans_hash },
    additional_param: { udf1: '', udf2: '', udf3: '', udf4: '', udf5: '' },
  };
}

/**
 * PayU's own screen takes its values as text: an amount of 250 becomes '250', both for the payment
 * and for the cart, and environment is '1' for the number 1 and '0' for anything else.
 */
export function getPayUParams(data: PayUData): PayUCheckout {
  const amount = String(data.amount);
  return {
    payUPaymentParams: {
      ...sharedParams(data),
      transactionId: data.trans_id,
      amount,
      productInfo: data.product_info,
      firstName: data.firstname,
      environment: data.environment === 1 ? '1' : '0',
      userCredential: String(data.var1),
      additionalParam: {
        payment_related_details_for_mobile_sdk: data.payment_related_details_hash,
        vas_for_mobile_sdk: '',
        payment: data.trans_hash,
      },
    },
    payUCheckoutProConfig: {
      primaryColor: Colors.themeColor,
      secondaryColor: Colors.white,
      merchantLogo: 'payU',
      merchantName: 'Kelvo',
      showExitConfirmationOnCheckoutScreen: true,
      showExitConfirmationOnPaymentScreen: true,
      cartDetails: [{ Order: amount }],
      paymentModesOrder: isIos ? [{ UPI: '' }, { Wallets: '' }, { NB: '' }, { Card: '' }] : [],
      enforcePaymentList: [{ payment_type: data.payment_type }],
      surePayCount: 3,
      merchantResponseTimeout: 500,
      autoSelectOtp: false,
      autoApprove: true,
      merchantSMSPermission: true,
      showCbToolbar: true,
    },
  };
}

/**
 * The parsed JSON is not checked against this type, so every field is optional and readers must
 * cope without it.
 */
interface PayUAnswer {
  txnid?: string;
  Error_Message?: string;
  result?: { txnid?: string };
}

/**
 * A missing text is read as 'null', since JSON.parse(undefined) would throw. A null result then
 * becomes undefined, so callers have one empty case to handle.
 */
export function readPayUAnswer(text?: string): PayUAnswer | undefined {
  try {
    return JSON.parse(text ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

/**
 * Uses || and not ??, so that an empty inner id gives way to the outer one.
 */
export function getTransactionIDFromPayu(answer?: PayUAnswer): string | undefined {
  return answer?.result?.txnid || answer?.txnid;
}
