// What each payment partner's checkout is handed, made from the service's answer; and what its own answers say.
import { Colors } from '@/core/look/Colors';
import type { InstalledUpiApp, PaymentInit, PayUData, RazorpayData } from '@/core/records/payment';
import { PaymentGatwayId } from '@/core/records/payment';
import { isIos } from '@/platform/os';
import type { PaymentPartners, PayUCheckout, PayUUpiPayment, RazorpayOptions } from '@/platform/pay';
import { IOS_UPI_APPS } from '@/platform/payApps';

export async function checkInstalledAppPayU({
  intentApps,
}: Pick<PaymentPartners, 'intentApps'>): Promise<InstalledUpiApp[]> {
  const apps = (await intentApps()) ?? [];
  return apps.flatMap((app) => {
    if (typeof app === 'object') return { package: app.value, showName: app.title, title: app.title };
    return IOS_UPI_APPS.some((name) => name === app) ? { package: app, showName: app, title: app } : [];
  });
}

/** By which the service knows the payment. The meal card's page tells its own at the end. */
export function transactionIdOf(answer: PaymentInit): string {
  switch (answer.gateway_id) {
    case PaymentGatwayId.PAYTM:
      return answer.data.orderId;
    case PaymentGatwayId.RAZORPAY:
      return answer.data.id;
    case PaymentGatwayId.PAYU:
      return answer.data.trans_id;
    case PaymentGatwayId.ICICI:
      return answer.data.transaction_id;
    case PaymentGatwayId.GOKWIK:
      return answer.data.gokwik_oid;
    default:
      return '';
  }
}

export function razorpayOptions(data: RazorpayData): RazorpayOptions {
  return {
    description: 'Add Money to KELVO wallet',
    currency: data.currency,
    key: data.razor_pay_key,
    amount: data.amount,
    order_id: data.id,
    name: 'KELVO',
    prefill: { email: data.user_email, contact: data.user_phone, method: data.payment_type },
    theme: { color: Colors.themeColor },
  };
}

/** For a payment in a UPI app. */
export function getPayuParam(data: PayUData, appPackage: string): PayUUpiPayment {
  return {
    key: data.key,
    transaction_id: data.trans_id,
    amount: data.amount,
    product_info: data.product_info,
    first_name: data.firstname,
    email: data.email,
    phone: data.phone,
    ios_surl: data.surl,
    android_surl: data.surl,
    ios_furl: data.furl,
    android_furl: data.furl,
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

/** For PayU's own screen, with every other way to pay. */
export function getPayUParams(data: PayUData): PayUCheckout {
  const amount = String(data.amount);
  return {
    payUPaymentParams: {
      key: data.key,
      transactionId: data.trans_id,
      amount,
      productInfo: data.product_info,
      firstName: data.firstname,
      email: data.email,
      phone: data.phone,
      ios_surl: data.surl,
      android_surl: data.surl,
      ios_furl: data.furl,
      android_furl: data.furl,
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

export interface PayUAnswer {
  txnid?: string;
  Error_Message?: string;
  result?: { txnid?: string };
}

export function readPayUAnswer(text?: string): PayUAnswer | undefined {
  try {
    return JSON.parse(text ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

export function getTransactionIDFromPayu(answer?: PayUAnswer): string | undefined {
  return answer?.result?.txnid || answer?.txnid;
}

interface GokwikPayment {
  data: {
    order_type: string;
    phone: string;
    mid: string;
    moid: string;
    gokwik_oid: string;
    request_id: string;
  };
  total: string | number;
  app?: InstalledUpiApp;
}

/** The keys' order is part of what GoKwik takes. */
export function gokwikRequest({ data, total, app }: GokwikPayment): string {
  const { order_type, phone, mid, moid, gokwik_oid, request_id } = data;
  return JSON.stringify({
    order_type,
    phone,
    mid,
    moid,
    gokwik_oid,
    request_id,
    total,
    upi_app: app?.title === 'TEZ' ? 'tez' : (app?.title ?? null),
    upi_app_package: app?.package ?? null,
  });
}
