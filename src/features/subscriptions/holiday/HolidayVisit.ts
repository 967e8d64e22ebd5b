// One visit to the holiday screen: which days were chosen, and the request that pauses the subscription for them.
import { inProgress } from '@/components/overlays/inProgress';
import { refusesOffline } from '@/components/overlays/refusesOffline';
import { showError } from '@/components/overlays/showError';
import { showOops } from '@/components/overlays/showOops';
import { pauseSubscriptionGetNewApi, subscriptionPauseApi } from '@/core/api/subscriptions';
import { goBack, type ScreenProps } from '@/core/navigation';
import {
  ValidationActionId as action,
  type PauseInfo,
  ScreenType,
  type SubscriptionModalButton,
  type SubscriptionModalData,
} from '@/core/records/subscription';
import { type Watched, watched } from '@/core/state/watched';
import { ActionCreators, type Store, selectAccessToken, selectCommonConstant } from '@/store';
import { slotOf } from '../calendar/days';
import { refreshFeed, showChanged, takeRefusal } from '../shared/answers';
import type { Actions } from '../shared/QuestionSheet';
import { wordOf } from '../shared/requests';
import { NO_RANGE, type Range, rangeOf, withDay } from './range';

/**
 * What the screen draws lies in the watched state. The two flags are plain fields beside it, which
 * the functions below read around their requests.
 */
export interface HolidayVisit {
  readonly store: Store;
  readonly navigation: Pick<ScreenProps<'PauseSubscriptionScreen'>['navigation'], 'isFocused' | 'pop'>;
  readonly params: ScreenProps<'PauseSubscriptionScreen'>['route']['params'];
  readonly state: Watched<HolidayState>;
  /**
   * Set when the screen is unmounted. Both requests look at it after their await, so that a late
   * answer doesn't act on a screen that is gone.
   */
  isOver: boolean;
  isSending: boolean;
}

interface HolidayState {
  /**
   * Null until the first successful answer, which also tells load that there is nothing left to
   * fetch.
   */
  info: PauseInfo | null;
  range: Range;
  sheet: SubscriptionModalData | null;
}

export function createHolidayVisit(
  store: Store,
  navigation: HolidayVisit['navigation'],
  params: HolidayVisit['params'],
): HolidayVisit {
  const state = watched<HolidayState>({ info: null, range: NO_RANGE, sheet: null });
  return { store, navigation, params, state, isOver: false, isSending: false };
}

/** Each time that the screen comes to the front, until there is an answer. */
export async function load(visit: HolidayVisit): Promise<void> {
  const { store, state, navigation, params } = visit;
  // Coming back to the front must not fetch again, or the days chosen since would be replaced by
  // those of the service.
  if (state.now.info) return;
  const info = await pauseSubscriptionGetNewApi(selectAccessToken(store.getState()), params.id ?? 0);
  // Looked at again after the wait: two loads can overlap when the screen is left and returned to,
  // and the first good answer wins.
  if (visit.isOver || state.now.info) return;
  if (info.success) state.set({ info, range: rangeOf(info) });
  // A link may have opened another page, which stays.
  else if (navigation.isFocused()) showOops(store, info.error, () => navigation.isFocused() && goBack());
}

export function dayPicked({ store, state }: HolidayVisit, day: string): void {
  const { info, range } = state.now;
  // Without info the limit is undefined, which withDay takes as 0, so a tap is refused as too
  // long.
  const next = withDay(range, day, info?.max_range);
  if (next === 'tooLong') showError(store, info?.range_message);
  else if (next === 'endsEarly') {
    const { et_lt_st } = selectCommonConstant(store.getState());
    showError(store, et_lt_st || 'End date cannot be lesser than Start date');
  } else state.set({ range: next });
}

export function pauseSubscClicked(visit: HolidayVisit): void {
  const { store, state } = visit;
  const { start, end } = state.now.range;
  if (start && end) void pauseFor(visit, start, end);
  else showError(store, 'Must select both start date and end date');
}

async function pauseFor(visit: HolidayVisit, start: string, end: string, button?: SubscriptionModalButton) {
  const { store, state, navigation, params } = visit;
  // Nothing is awaited between this check and the flag, so a second tap in the same moment finds
  // it set. A refusal for being offline leaves the flag alone, and the next tap can try again.
  if (visit.isSending || refusesOffline(store)) return;
  visit.isSending = true;
  // 2027-01-30 is sent as 270130. The fields from wordOf are spread last, so they win over those
  // above.
  const body = {
    holiday_start_slot: slotOf(start),
    holiday_end_slot: slotOf(end),
    is_quick_selection: false,
    screen_type: ScreenType.PAUSE_SUBSCRIPTION_API,
    status: 1,
    subs_item_id: params.id ?? 0,
    ...wordOf(button),
  };
  const userAccessToken = selectAccessToken(store.getState());
  const answer = await inProgress(store, subscriptionPauseApi({ userAccessToken, body }));
  visit.isSending = false;
  // A lost answer may have been a success.
  if (!answer.error) {
    // Done before the look at isOver, because other screens need the change even when this one has
    // been left.
    refreshFeed(store);
    store.dispatch(ActionCreators.refreshSubscription(true));
  }
  if (visit.isOver) return;
  if (!answer.success) {
    // A refusal can come with a question. Putting it into the state makes the screen show its
    // QuestionSheet.
    const ask = (sheet: SubscriptionModalData) => state.set({ sheet });
    return takeRefusal({ store, ask }, answer.error);
  }
  // The subscribe screen below shows the plan as it was.
  if (navigation.isFocused()) navigation.pop(params.isFromProdSubscription ? 2 : 1);
  showChanged(store, answer);
}

/**
 * The answer to the question sends the pause once more for the range as it is at that tap, now
 * with the button's own fields in the body.
 */
export const sheetActions = (visit: HolidayVisit): Actions => ({
  [action.PARTIAL_CANCELLATION_OR_PAUSE]: (button) => {
    const { start, end } = visit.state.now.range;
    if (start && end) void pauseFor(visit, start, end, button);
  },
});
