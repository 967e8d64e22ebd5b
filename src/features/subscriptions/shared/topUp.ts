import { openPayment } from '@/features/payment';
import { ActionCreators, type Store } from '@/store';

interface Visit {
  readonly store: Store;
  isOver: boolean;
  isPaying: boolean;
}

/** "My subscriptions" may lie below, and counts with the wallet. */
export function walletChanged({ dispatch }: Store): void {
  dispatch(ActionCreators.refreshSubscription(true));
}

/** Adds what the wallet lacks, and then goes on, once. Whoever comes back without a recharge frees `isPaying`. */
export function topUp(visit: Visit, amt: number | undefined, goOn: () => void): void {
  const { store } = visit;
  visit.isPaying = true;
  let isPaidFor = false;
  openPayment(store, { isFromCart: false, amt, isFromSubscription: true }, ({ success }) => {
    if (visit.isOver && success) walletChanged(store);
    if (visit.isOver) return;
    // Or "My Wallet" tells of it once more.
    store.dispatch(ActionCreators.clearWalletResponse());
    if (!success || isPaidFor) return;
    isPaidFor = true;
    visit.isPaying = false;
    goOn();
  });
}
