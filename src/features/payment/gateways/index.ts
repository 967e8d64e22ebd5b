// The payment partners. The service chooses one for each payment; each has a file here, and a row in this table.
import { PaymentGatwayId, type PaymentInit } from '@/core/records/payment';
import { type Attempt, type Gateway, type Next, oopsOf } from './Gateway';
import { gokwik } from './gokwik';
import { icici } from './icici';
import { paytm } from './paytm';
import { payU } from './payU';
import { razorpay } from './razorpay';
import { sodexo } from './sodexo';

type Id = PaymentInit['gateway_id'];
type DataOf<One extends Id> = Extract<PaymentInit, { gateway_id: One }>['data'];

const gateways: { [One in Id]: Gateway<DataOf<One>> } = {
  [PaymentGatwayId.PAYTM]: paytm,
  [PaymentGatwayId.RAZORPAY]: razorpay,
  [PaymentGatwayId.PAYU]: payU,
  [PaymentGatwayId.SODEXO]: sodexo,
  [PaymentGatwayId.ICICI]: icici,
  [PaymentGatwayId.GOKWIK]: gokwik,
};

/** Nothing for a partner that is newer than this app. */
const gatewayOf = ({ gateway_id, data }: PaymentInit): Gateway<PaymentInit['data']> | undefined =>
  data && Object.hasOwn(gateways, gateway_id) ? gateways[gateway_id] : undefined;

export const transactionIdOf = (started: PaymentInit): string => gatewayOf(started)?.idOf(started.data) ?? '';

/** Hands the customer to the partner, and says what follows. */
export async function handlePaymentGatway(started: PaymentInit, attempt: Attempt): Promise<Next> {
  const gateway = gatewayOf(started);
  return gateway ? gateway.pay(started.data, attempt) : oopsOf(attempt.visit);
}
