// Requests that change a subscription, as more than one screen sends them.
import { deleteSubscriptionApi } from '@/core/api/subscriptions';
import { ScreenType, type SubscriptionModalButton } from '@/core/records/subscription';
import { ActionCreators, type Store, selectAccessToken } from '@/store';

/** Covers the screen while a change is on its way. That is a sign, not a lock: whoever changes something has its own. */
export async function inProgress<Answer>({ dispatch }: Store, asked: Promise<Answer>): Promise<Answer> {
  dispatch(ActionCreators.showProgressBar());
  const answer = await asked;
  dispatch(ActionCreators.hideProgressBar());
  return answer;
}

/** The word that the customer has given with a button goes back with the request that it repeats. */
export const wordOf = (button?: SubscriptionModalButton) =>
  button?.response_hash_key ? { response_hash_key: button.response_hash_key } : {};

export function endSubscription(store: Store, subs_item_id: number, button: SubscriptionModalButton) {
  const body = {
    subs_item_id,
    screen_type: ScreenType.DELETE_SUBSCRIPTION,
    action_details: button.action_details ?? {},
    ...wordOf(button),
  };
  const userAccessToken = selectAccessToken(store.getState());
  return inProgress(store, deleteSubscriptionApi({ userAccessToken, body }));
}
