// The checkouts of the payment partners, as far as the phone has their code: the card partner's own screen, and the
// UPI apps. What a checkout reports is a hint; only the service knows whether money has moved.
import { getApplicationIconAsync, startActivityAsync } from 'expo-intent-launcher';
import RazorpayCheckout, { type Refused } from 'react-native-razorpay';
import { isBack } from './appState';
import { canOpenAddress, openAddress } from './opener';
import { isIos } from './os';
import { IOS_UPI_APPS, iosSchemeOf, iosUpiLink, UPI_APPS } from './payApps';
import { mayOpen } from './schemes';

export interface CheckoutEnd {
  outcome: 'paid' | 'failed' | 'left' | 'error';
  /** The partner's name for the payment, when it tells one. */
  transactionId?: string;
  /** For the customer. */
  message?: string;
  /** PayU's whole answer, as JSON. */
  payuResponse?: string;
}

/** On Android a package, on an iPhone a title. */
interface UpiApp {
  package: string;
  title: string;
}

interface PaytmOrder {
  orderId: string;
  mid: string;
  txnToken: string;
  amount: string;
  callbackUrl: string;
}

export interface RazorpayOptions {
  description: string;
  currency: string;
  key: string;
  amount: number;
  order_id: string;
  name: string;
  prefill: { email: string; contact: string; method: string };
  theme: { color: string };
}

export interface PayUUpiPayment {
  key: string;
  transaction_id: string;
  amount: number;
  product_info: string;
  first_name: string;
  email: string;
  phone: string;
  ios_surl: string;
  android_surl: string;
  ios_furl: string;
  android_furl: string;
  environment: number | string;
  payment_mode: 'INTENT';
  user_credentials: string;
  intent_app: string | null;
  package_name: string | null;
  post_url?: string;
  hashes: { payment: string };
  additional_param: Record<'udf1' | 'udf2' | 'udf3' | 'udf4' | 'udf5', string>;
}

export interface PayUCheckout {
  payUPaymentParams: {
    key: string;
    transactionId: string;
    amount: string;
    productInfo: string;
    firstName: string;
    email: string;
    phone: string;
    ios_surl: string;
    android_surl: string;
    ios_furl: string;
    android_furl: string;
    environment: '0' | '1';
    userCredential: string;
    additionalParam: Record<string, string | undefined>;
  };
  payUCheckoutProConfig: Record<string, unknown>;
}

/** One operation for each way into a partner's checkout. Each settles when the customer is back, and never rejects. */
export interface PaymentPartners {
  /** The UPI apps on the phone; on an iPhone only their names. */
  intentApps(): Promise<readonly (string | { value: string; title: string })[]>;
  openUpiApp(payment: { link: string; app?: UpiApp; transactionId: string }): Promise<CheckoutEnd>;
  startTransaction(order: PaytmOrder): Promise<CheckoutEnd>;
  openRazorpay(options: RazorpayOptions): Promise<CheckoutEnd>;
  makeUPIPayment(payment: { payu_payment_params: PayUUpiPayment }): Promise<CheckoutEnd>;
  /** What PayU asks to be signed meanwhile, only the service can sign: a salt in the app would be anybody's. */
  openCheckoutScreen(checkout: PayUCheckout): Promise<CheckoutEnd>;
  /** The request is JSON. */
  openGokwik(request: string): Promise<CheckoutEnd>;
}

// PayU's package switches off the certificate checks of the whole app, Paytm's doesn't build any more, and GoKwik has
// none: they are missing here on purpose.
export const partnersOnPhone: Partial<PaymentPartners> = { intentApps, openUpiApp, openRazorpay };

async function intentApps() {
  const has = isIos
    ? await Promise.all(IOS_UPI_APPS.map((app) => canOpenAddress(`${iosSchemeOf(app)}://`)))
    : await Promise.all(
        UPI_APPS.map(({ value }) => getApplicationIconAsync(value).then(Boolean, () => false)),
      );
  return (isIos ? IOS_UPI_APPS : UPI_APPS).filter((_, index) => has[index]);
}

async function openUpiApp({ link, app }: { link: string; app?: UpiApp }): Promise<CheckoutEnd> {
  if (isIos) {
    const address = iosUpiLink(link, app?.title);
    if (!(await openAddress(address, ['upi', iosSchemeOf(app?.title ?? 'upi')]))) return { outcome: 'left' };
    // An iPhone's apps report nothing; the customer comes back when it is over.
    await isBack();
    return { outcome: 'paid' };
  }
  if (!mayOpen(link, ['upi'])) return { outcome: 'error' };
  try {
    const to = { data: link, packageName: app?.package };
    const { extra } = await startActivityAsync('android.intent.action.VIEW', to);
    // Each app words its report in its own way, and Android calls one cancelled that it has closed itself, paid or not.
    // Only a plain refusal counts: the service judges all else.
    return { outcome: /status\W+fail/i.test(JSON.stringify(extra ?? {})) ? 'failed' : 'paid' };
  } catch {
    return { outcome: 'left' };
  }
}

async function openRazorpay(options: RazorpayOptions): Promise<CheckoutEnd> {
  try {
    const { razorpay_order_id } = await RazorpayCheckout.open(options);
    return { outcome: 'paid', transactionId: razorpay_order_id };
  } catch (refusal) {
    const payment = (refusal as Refused).details?.metadata?.payment_id;
    return { outcome: 'failed', transactionId: payment || options.order_id };
  }
}
