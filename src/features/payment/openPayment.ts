// The one way to "Payment". Whoever needs money opens it here, and hears only how the recharges ended that the
// customer made for this very purpose.
import type { PaymentRouteParams } from '@/core/navigation';
import { navigate } from '@/core/navigation';
import type { RechargeStatus } from '@/core/records/payment';
import { ActionCreators, type Store } from '@/store';

type Listener = (status: RechargeStatus) => void;

let count = 0;
let opener: { askedBy: number; listener?: Listener } | undefined;

/**
 * `openPayment(store, { isFromCart: true, amt: 450 }, ({ success }) => …)`: the listener hears of every recharge that
 * ends there, failed ones included, and of none after somebody else has opened "Payment". After a success the opener
 * is in front again.
 */
export function openPayment(store: Store, params: PaymentRouteParams, listener?: Listener): void {
  count += 1;
  opener = { askedBy: count, listener };
  // Whoever waits for a recharge must not take an old one for it.
  store.dispatch(ActionCreators.clearWalletResponse());
  navigate('Payment', { ...params, askedBy: count });
}

/**
 * For the payment screen, with the answer to its own request and the parameters that it shows. After a success it has
 * gone back first, so that the opener is the screen in front.
 */
export function answerOpener({ askedBy }: PaymentRouteParams, status: RechargeStatus): void {
  if (opener && opener.askedBy === askedBy) opener.listener?.(status);
}
