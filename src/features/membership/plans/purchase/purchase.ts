// Buys the chosen plan from the cash wallet, which is topped up on the way when it is short.
import { inProgress } from '@/components/overlays/inProgress';
import { showError } from '@/components/overlays/showError';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { activateMembershipApiCall } from '@/core/api/membership';
import { calculateDailyMembershipQtyAvailed } from '@/core/cart';
import { type MembershipPlan, WALLET_TOO_LOW } from '@/core/records/membership';
import { openPayment } from '@/features/payment';
import { ActionCreators, type Store, selectAccessToken, selectCartLines } from '@/store';
import { chosenPlan, type MembershipVisit } from '../MembershipVisit';

export function activateClicked(visit: MembershipVisit): void {
  const { store, state } = visit;
  const plan = chosenPlan(state.now);
  if (visit.isBuying) return;
  reportEvent('Buy_Membership_Click', { membership_plan: plan?.name });
  // Home reports it once the service tells of the purchase.
  store.dispatch(ActionCreators.setMembershipAmount(plan?.plan_price ?? 0));
  // As long as nobody knows what is in the wallet, it may be enough.
  const balance = store.getState().appReducer.walletDetail?.balance ?? Infinity;
  if (plan && balance >= plan.plan_price) state.set({ asks: plan });
  else void membershipActivate(visit, plan);
}

/** Without a plan the service says what is wrong. */
export async function membershipActivate(visit: MembershipVisit, plan?: MembershipPlan): Promise<void> {
  if (visit.isBuying) return;
  visit.isBuying = true;
  const { store, state, navigation } = visit;
  const plan_id = plan?.plan_id;
  const accessToken = selectAccessToken(store.getState());
  const asked = activateMembershipApiCall({ accessToken, body: { plan_id } });
  const { success, error } = await inProgress(store, asked);
  visit.isBuying = false;
  state.set({ asks: undefined });

  const toPay = error?.developer_code === WALLET_TOO_LOW ? error.data : undefined;
  if (success || toPay) {
    const data = { membership_plan: plan?.name, wallet_balance_sufficient: success === true };
    reportEvent('Membership_Success', data);
  }
  if (toPay) {
    const params = { amt: toPay.amount, isFromMembership: true, membership_data: toPay };
    // The service starts the membership with the recharge. Whoever comes back without its answer has to see what is
    // true before the next tap, or the plan would be paid twice.
    state.set({ details: undefined });
    return openPayment(store, { ...params, membership_plan_id: plan_id }, (status) => {
      if (status.success) askHome(store);
    });
  }
  if (!success) showError(store, error?.developer_message);
  if (!visit.isOver) navigation.popToTop();
  // After a lost answer too: the plan may be paid.
  askHome(store);
}

/** Home shows the membership that the service knows, and the free share that lies in the cart already. */
function askHome(store: Store): void {
  store.dispatch(ActionCreators.shouldRefreshFeed());
  const grams = calculateDailyMembershipQtyAvailed(selectCartLines(store.getState()));
  store.dispatch(ActionCreators.setDailyMembershipQuantityAvailed(grams));
}
