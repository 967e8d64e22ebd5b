// From the tap on the button to the running subscription. One request at a time, and only a tap, or the recharge that a
// tap has asked for, sends it.
import { inProgress } from '@/components/overlays/inProgress';
import { refusesOffline } from '@/components/overlays/refusesOffline';
import { showError } from '@/components/overlays/showError';
import { activateSubscriptionApi } from '@/core/api/subscriptions';
import { goBack, navigate } from '@/core/navigation';
import {
  type ActivateSubscriptionBody,
  ValidationActionId as action,
  type SubscriptionModalButton,
} from '@/core/records/subscription';
import { ActionCreators, selectAccessToken } from '@/store';
import { refreshFeed, showChanged, takeRefusal } from '../shared/answers';
import type { Actions } from '../shared/QuestionSheet';
import { reportInZone } from '../shared/report';
import { endSubscription, wordOf } from '../shared/requests';
import { topUp, walletChanged } from '../shared/topUp';
import { calenderClicked } from './choices';
import { activationOf, isCustom } from './plan';
import { hostOf, refreshPreview } from './preview';
import { isModifying, type SubscribeVisit } from './SubscribeVisit';

/** The button at the foot of the screen. While a choice waits for its price there is nothing to agree to. */
export function activateClicked(visit: SubscribeVisit) {
  const { store, state } = visit;
  if (refusesOffline(store)) return;
  if (!state.now.wish) activateSubscriptionClick(visit);
}

/** `button`: of the service's question, which the customer has answered with it. */
function activateSubscriptionClick(visit: SubscribeVisit, button?: SubscriptionModalButton) {
  const { store, state, prodId } = visit;
  const { preview, isPaid } = state.now;
  if (!preview || visit.isSending || visit.isPaying) return;
  reportInZone(store, 'activate_new_subscription');
  if (state.now.needsAddress) return state.set({ isAddressAsked: true });
  if (visit.isUnsure) return void lookAgain(visit);

  const params = activationOf(preview, prodId);
  const word = wordOf(button);
  if (isCustom(params) && params.days.length === 0) {
    return showError(store, 'Must select atleast one day');
  }
  const toPay = preview.estimated_price_info?.to_pay ?? 0;
  if (isPaid || toPay === 0) return void send(visit, { ...params, ...word });

  topUp(visit, toPay, () => {
    walletChanged(store);
    if (!isStillShown(visit, params)) return void refreshPreview(visit);
    state.set({ isPaid: true });
    void send(visit, { ...params, ...word });
  });
}

/** A recharge may end long after the customer has come back, and has chosen something else, or gone on. */
function isStillShown(visit: SubscribeVisit, params: ActivateSubscriptionBody): boolean {
  const { preview, wish } = visit.state.now;
  if (!preview || wish || visit.isSending || !visit.navigation.isFocused()) return false;
  return JSON.stringify(activationOf(preview, visit.prodId)) === JSON.stringify(params);
}

async function send(visit: SubscribeVisit, params: ActivateSubscriptionBody): Promise<void> {
  const { store, state, navigation } = visit;
  const userAccessToken = selectAccessToken(store.getState());
  visit.isSending = true;
  store.dispatch(ActionCreators.setPrefrenceVisibility(false));
  const answer = await inProgress(store, activateSubscriptionApi({ userAccessToken, params }));
  visit.isSending = false;
  // A lost answer may have been a success.
  if (!answer.error) {
    store.dispatch(ActionCreators.refreshSubscription(true));
    refreshFeed(store);
  }
  if (visit.isOver) return;
  if (answer.success && isModifying(state.now)) {
    showChanged(store, answer);
    leave(visit);
  } else if (answer.success) navigation.replace('ActiveSubscription', { res: answer });
  else if (answer.error) {
    takeRefusal(hostOf(visit), answer.error);
    void refreshPreview(visit);
  } else {
    visit.isUnsure = true;
    await lookAgain(visit);
  }
}

/** Whether a lost activation has arrived all the same: then the next preview knows the subscription, and says so. */
async function lookAgain(visit: SubscribeVisit): Promise<void> {
  const { store, state } = visit;
  const wasModifying = isModifying(state.now);
  visit.isSending = true;
  await inProgress(store, refreshPreview(visit));
  visit.isSending = false;
  if (visit.isOver || isModifying(state.now) !== wasModifying) return;
  showError(store);
}

function leave({ navigation }: SubscribeVisit): void {
  if (navigation.isFocused()) goBack();
}

async function deleteHandler(visit: SubscribeVisit, button: SubscriptionModalButton): Promise<void> {
  const { store, state } = visit;
  if (visit.isSending) return;
  visit.isSending = true;
  const id = state.now.preview?.subs_item_id ?? 0;
  const answer = await inProgress(store, endSubscription(store, id, button));
  visit.isSending = false;
  // A lost answer may have been a success.
  if (!answer.error) store.dispatch(ActionCreators.refreshSubscription(true));
  if (visit.isOver) return;
  if (answer.success) {
    showChanged(store, answer);
    return leave(visit);
  }
  takeRefusal(hostOf(visit), answer.error);
  void refreshPreview(visit);
}

export const sheetActions = (visit: SubscribeVisit): Actions => ({
  [action.MARK_HOLIDAY_SCREEN]: () => {
    const { info, preview } = visit.state.now;
    const subscription = { item: info?.product_info, id: preview?.subs_item_id };
    navigate('PauseSubscriptionScreen', { ...subscription, isFromProdSubscription: true });
  },
  [action.DELETE_SUBSCRIPTION_API]: (button) => void deleteHandler(visit, button),
  [action.KEEP_CALENDER_OPEN]: () => calenderClicked(visit),
  [action.PARTIAL_CANCELLATION_AND_ACTIVATE]: (button) => activateSubscriptionClick(visit, button),
});
