// List, recharge strip and products are three answers, and each may fail alone.
import { showOops } from '@/components/showOops';
import { COMMON_ERROR } from '@/core/AppTexts';
import { AnalyticsEvent, fireBaseEvent, LATER_MS, MOE_EVENT } from '@/core/analytics/AnalyticsEvent';
import { mySubscriptiondListApi, mySubscriptiondRechargeStripApi } from '@/core/api/subscriptions';
import { ActionCreators, selectAccessToken } from '@/store';
import { whenConnected } from '../shared/connection';
import { fetchTexts } from '../shared/texts';
import type { MyVisit } from './MyVisit';

/** Returns the way to close it. */
export function openMyVisit(visit: MyVisit): () => void {
  const { store, navigation } = visit;
  // Each entry is a function that ends one subscription, so closing the visit is a matter of
  // calling them all.
  const stops = [
    whenConnected(() => {
      refresh(visit);
      fetchTexts(store);
    }),
    store.subscribe(() => takeFlag(visit)),
    navigation.addListener('focus', () => {
      // Coming back to the screen ends a payment that was under way, and drops the reward item
      // chosen for it.
      visit.isPaying = false;
      store.dispatch(ActionCreators.setRewardItemData(null));
    }),
    navigation.addListener('blur', () => {
      store.dispatch(ActionCreators.hideSubscriptionSnackBar());
      store.dispatch(ActionCreators.setSelectedItemDAT(null));
    }),
  ];
  // What it asks for comes anyway.
  store.dispatch(ActionCreators.refreshSubscription(false));
  AnalyticsEvent(MOE_EVENT, selectAccessToken(store.getState()), { eventName: 'My Subscription View' });
  const data = { screen: 'My Subscription' };
  setTimeout(fireBaseEvent, LATER_MS, { event: 'My_Subscription_View', data });
  return () => {
    // Set first, so that a list answer still on its way is dropped in fetchList when it arrives.
    visit.isOver = true;
    for (const stop of stops) stop();
  };
}

/** Another screen has changed a subscription. */
function takeFlag(visit: MyVisit): void {
  const { store } = visit;
  // The store calls this after every change, so nearly all calls end here.
  if (!store.getState().localReducer.shouldRefreshSubscription) return;
  // Lowered before anything is fetched: this dispatch calls takeFlag again, and with the flag
  // still up it would go round without end.
  store.dispatch(ActionCreators.refreshSubscription(false));
  refreshFromTop(visit);
}

export function refreshFromTop(visit: MyVisit): void {
  refresh(visit);
  // Going from 0 to 1, say, sets this reload apart from a plain refresh, which leaves the edition
  // alone.
  visit.state.set({ edition: visit.state.now.edition + 1 });
}

export function refresh(visit: MyVisit): void {
  // The three run side by side and none is awaited, so a slow or failed one doesn't hold up the
  // others.
  void fetchList(visit);
  void fetchStrip(visit);
  void visit.products.reload();
}

async function fetchList(visit: MyVisit): Promise<void> {
  const { store, state, navigation, lists } = visit;
  // Takes back an earlier failure before asking again.
  state.set({ hasFailed: false });
  const userAccessToken = selectAccessToken(store.getState());
  const list = await lists.of(mySubscriptiondListApi({ userAccessToken }));
  // No list, or a visit closed meanwhile: the state stays as it is.
  if (!list || visit.isOver) return;
  if (list.success) return state.set({ list });
  // With no earlier list there is nothing to fall back on, so the failure takes the screen and
  // leads back to the top of the stack.
  if (!state.now.list) {
    state.set({ hasFailed: true });
    return showOops(store, list.error, () => navigation.popToTop());
  }
  // The old cards stay. Who is elsewhere has no use for the message.
  const message = list.error?.message || COMMON_ERROR;
  if (navigation.isFocused()) store.dispatch(ActionCreators.showSnackBar({ message, error: true }));
}

async function fetchStrip({ store, state, strips }: MyVisit): Promise<void> {
  const answer = await strips.of(mySubscriptiondRechargeStripApi(selectAccessToken(store.getState())));
  // A refusal passes silently, and the strip shown before stays.
  if (answer?.success) state.set({ recharge: answer.recharge_info });
}
