// What the buttons of a card do, and those of the questions about it.
import { refusesOffline } from '@/components/overlays/refusesOffline';
import { resumeSubscriptionApi, subscriptionPauseApi } from '@/core/api/subscriptions';
import { navigate } from '@/core/navigation';
import {
  ValidationActionId as action,
  type PauseSubscriptionBody,
  ScreenType,
  type SubscriptionEntry,
  type SubscriptionModalButton,
} from '@/core/records/subscription';
import { selectAccessToken } from '@/store';
import { refreshFeed } from '../shared/answers';
import type { Actions } from '../shared/QuestionSheet';
import { reportAbout } from '../shared/report';
import { endSubscription, wordOf } from '../shared/requests';
import { selectTexts } from '../shared/texts';
import { change, showSheet } from './change';
import type { MyVisit } from './MyVisit';

/** Skips the next delivery. */
export function pauseClicked(visit: MyVisit, entry: SubscriptionEntry, button?: SubscriptionModalButton) {
  const { store } = visit;
  if (refusesOffline(store)) return;
  if (!button?.response_hash_key) reportAbout(store, entry.product_info, 'quick_selection_pause');
  const { current_order_date: day = 0, subs_item_id } = entry.subscription_info;
  const body: PauseSubscriptionBody = {
    holiday_start_slot: day,
    holiday_end_slot: day,
    is_quick_selection: true,
    screen_type: ScreenType.PAUSE_API_LISTING_SCREEN,
    status: 1,
    subs_item_id,
    ...wordOf(button),
  };
  const userAccessToken = selectAccessToken(store.getState());
  void change(visit, entry, () => subscriptionPauseApi({ userAccessToken, body }));
}

/** `isQuick`: a skipped delivery comes all the same; else a holiday ends. */
export function resumeHandler(
  visit: MyVisit,
  entry: SubscriptionEntry,
  isQuick: boolean,
  button?: SubscriptionModalButton,
) {
  const { store } = visit;
  if (refusesOffline(store)) return;
  reportAbout(store, entry.product_info, isQuick ? 'quick_selection_resume' : 'pause_holiday_resume');
  const body: PauseSubscriptionBody = {
    holiday_start_slot: 0,
    holiday_end_slot: 0,
    is_quick_selection: isQuick,
    screen_type: isQuick ? ScreenType.QUICK_RESUME : ScreenType.NORAML_RESUME,
    status: 1,
    subs_item_id: entry.subscription_info.subs_item_id,
    ...wordOf(button),
  };
  const userAccessToken = selectAccessToken(store.getState());
  void change(visit, entry, () => resumeSubscriptionApi({ userAccessToken, body }));
}

export function pauseHandler(visit: MyVisit, entry: SubscriptionEntry, button?: SubscriptionModalButton) {
  const { store } = visit;
  if (refusesOffline(store)) return;
  const { subscription_info, product_info: item } = entry;
  if (button) reportAbout(store, item, 'mark_holiday_click', { screen_name: 'confirmationpop-up' });
  else if (subscription_info.next_order_date_str || subscription_info.holiday_paused_str) {
    reportAbout(store, item, 'edit_holiday_click');
  } else reportAbout(store, item, 'mark_holiday_click', { screen_name: 'MySubscriptionScreen' });
  navigate('PauseSubscriptionScreen', { item, id: subscription_info.subs_item_id });
}

export function modificationsHandler({ store }: MyVisit, { product_info }: SubscriptionEntry) {
  if (refusesOffline(store)) return;
  reportAbout(store, product_info, 'modify_subscription_click');
  navigate('Subscription', { prodId: product_info.prod_id });
}

export function deleteClicked(visit: MyVisit, entry: SubscriptionEntry) {
  const { store } = visit;
  if (refusesOffline(store)) return;
  reportAbout(store, entry.product_info, 'delete_subscription_click', { state: stateOf(entry) });
  showSheet(visit, entry, selectTexts(store.getState()).delete_api_constants?.error);
}

async function deleteHandler(visit: MyVisit, entry: SubscriptionEntry, button: SubscriptionModalButton) {
  const { store } = visit;
  reportAbout(store, entry.product_info, 'delete_confirmation_click', { state: stateOf(entry) });
  const { subs_item_id } = entry.subscription_info;
  if (await change(visit, entry, () => endSubscription(store, subs_item_id, button))) refreshFeed(store);
}

const stateOf = ({ subscription_info }: SubscriptionEntry): string =>
  subscription_info.holiday_paused_str || subscription_info.quick_paused_str ? 'Pause' : 'Active';

export function sheetActions(visit: MyVisit, entry: SubscriptionEntry): Actions {
  const skip = (button: SubscriptionModalButton) => pauseClicked(visit, entry, button);
  const takeHoliday = (button: SubscriptionModalButton) => pauseHandler(visit, entry, button);
  const end = (button: SubscriptionModalButton) => void deleteHandler(visit, entry, button);
  return {
    [action.MARK_HOLIDAY_SCREEN]: takeHoliday,
    [action.HOLIDAY_SUBSCRIPTION_SCREEN]: takeHoliday,
    [action.PARTIAL_CANCELLATION_OR_PAUSE]: skip,
    [action.PARTIAL_CANCELLATION_AND_PAUSE]: skip,
    [action.DELETE_SUBSCRIPTION_API]: end,
    [action.PARTIAL_CANCELLATION_AND_DELETE]: end,
    [action.QUICK_RESUME_API]: (button) => resumeHandler(visit, entry, true, button),
    [action.NORAML_RESUME_API]: (button) => resumeHandler(visit, entry, false, button),
  };
}
