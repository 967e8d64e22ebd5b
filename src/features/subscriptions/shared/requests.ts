// Requests that change a subscription, as more than one screen sends them.
import { deleteSubscriptionApi } from '@/core/api/subscriptions';
import { ScreenType, type SubscriptionModalButton } from '@/core/records/subscription';
import { type Store, selectAccessToken } from '@/store';

/** The word that the customer has given with a button goes back with the request that it repeats. */
export const wordOf = (button?: SubscriptionModalButton) =>
  button?.response_hash_key ? { response_hash_key: button.response_hash_key } : {};

export function endSubscription({ getState }: Store, subs_item_id: number, button: SubscriptionModalButton) {
  const body = {
    subs_item_id,
    screen_type: ScreenType.DELETE_SUBSCRIPTION,
    action_details: button.action_details ?? {},
    ...wordOf(button),
  };
  const userAccessToken = selectAccessToken(getState());
  return deleteSubscriptionApi({ userAccessToken, body });
}
