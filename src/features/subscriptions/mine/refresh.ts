// List, recharge strip and products are three answers, and each may fail alone.
import { leaveWithOops } from '@/components/overlays/leaveWithOops';
import { showError } from '@/components/overlays/showError';
import { reportEvent, reportToFirebase } from '@/core/analytics/AnalyticsEvent';
import { mySubscriptiondListApi, mySubscriptiondRechargeStripApi } from '@/core/api/subscriptions';
import { isOffline, whenConnected } from '@/core/state/connection';
import { watchAppState } from '@/platform/appState';
import { ActionCreators, selectAccessToken } from '@/store';
import { fetchTexts } from '../shared/texts';
import type { MyVisit } from './MyVisit';

/** Returns the way to close it. */
export function openMyVisit(visit: MyVisit): () => void {
  const { store, navigation } = visit;
  const stops = [
    whenConnected(() => {
      void refresh(visit);
      fetchTexts(store);
    }),
    // Left open overnight, the cards name a delivery that has come.
    watchAppState((now) => {
      if (now !== 'active' || isOffline()) return;
      void fetchStrip(visit);
      void fetchList(visit);
    }),
    store.subscribe(() => takeFlag(visit)),
    navigation.addListener('focus', () => {
      // Back from "Payment" without a word: the money may be there all the same.
      if (visit.isPaying) void refresh(visit);
      visit.isPaying = false;
      store.dispatch(ActionCreators.setRewardItemData(null));
    }),
    navigation.addListener('blur', () => leave(visit)),
  ];
  // What it asks for comes anyway.
  store.dispatch(ActionCreators.refreshSubscription(false));
  reportEvent('My Subscription View');
  const data = { screen: 'My Subscription' };
  reportToFirebase('My_Subscription_View', data);
  return () => {
    visit.isOver = true;
    for (const stop of stops) stop();
    // Nobody tells a screen that closes that it has lost the focus.
    leave(visit);
  };
}

/** What was said about a card is of no use elsewhere. */
function leave({ store }: MyVisit): void {
  store.dispatch(ActionCreators.hideSubscriptionSnackBar());
  store.dispatch(ActionCreators.setSelectedItemDAT(null));
}

/** Another screen has changed a subscription. */
function takeFlag(visit: MyVisit): void {
  const { store } = visit;
  if (!store.getState().localReducer.shouldRefreshSubscription) return;
  store.dispatch(ActionCreators.refreshSubscription(false));
  void refreshFromTop(visit);
}

export function refreshFromTop(visit: MyVisit): Promise<void> {
  visit.state.set({ edition: visit.state.now.edition + 1 });
  return refresh(visit);
}

/** Resolves when the cards are there. */
export function refresh(visit: MyVisit): Promise<void> {
  void fetchStrip(visit);
  void visit.products.reload();
  return fetchList(visit);
}

async function fetchList(visit: MyVisit): Promise<void> {
  const { store, state, navigation, lists } = visit;
  state.set({ hasFailed: false });
  const userAccessToken = selectAccessToken(store.getState());
  const list = await lists.of(mySubscriptiondListApi({ userAccessToken }));
  if (!list || visit.isOver) return;
  if (list.success) return state.set({ list });
  if (!state.now.list) {
    state.set({ hasFailed: true });
    return leaveWithOops(store, list.error);
  }
  // The old cards stay. Who is elsewhere has no use for the message.
  if (navigation.isFocused()) showError(store, list.error?.message);
}

async function fetchStrip({ store, state, strips }: MyVisit): Promise<void> {
  const answer = await strips.of(mySubscriptiondRechargeStripApi(selectAccessToken(store.getState())));
  if (answer?.success) state.set({ recharge: answer.recharge_info });
}
