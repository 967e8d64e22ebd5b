// How every change of a subscription ends: a message, a question, or a refusal.

import { showOops } from '@/components/showOops';
import { COMMON_ERROR } from '@/core/AppTexts';
import { Colors } from '@/core/Colors';
import type { SubscriptionAnswer, SubscriptionModalData } from '@/core/records/subscription';
import { ActionCreators, type Store } from '@/store';

export function showChanged({ dispatch }: Store, { title, body }: SubscriptionAnswer): void {
  // An answer without a title shows nothing, and a bar that is already up stays.
  if (!title) return;
  dispatch(ActionCreators.hideSubscriptionSnackBar());
  dispatch(
    ActionCreators.showSubscriptionSnackBar({
      head: title,
      headClr: Colors.darkSkyBlueTwo,
      htmlmsg: body,
      bgcolor: Colors.lightskyblue3,
      txtcolor: Colors.black7,
      leftBgcolor: Colors.lightskyblue2,
    }),
  );
}

interface Host {
  store: Store;
  navigation: { popToTop(): void };
  /** Shows the service's question. */
  ask: (sheet: SubscriptionModalData) => void;
  /** Lets the customer complete the address. */
  askAddress?: () => void;
}

/**
 * The order decides. No error at all gives the common message; a status_code wins over everything
 * else the error carries; the address comes next, but only for a host that can ask for it. With
 * show_address_popup set and no askAddress, the error goes to ask like any other question.
 */
export function takeRefusal(host: Host, error: SubscriptionModalData | undefined): void {
  const { store, navigation, ask, askAddress } = host;
  if (!error) store.dispatch(ActionCreators.showSnackBar({ message: COMMON_ERROR, error: true }));
  else if (error.status_code) showOops(store, error, () => navigation.popToTop());
  else if (error.show_address_popup && askAddress) askAddress();
  else ask(error);
}

/**
 * Only raises the flag in the store; nothing is requested here.
 */
export function refreshFeed({ dispatch }: Store): void {
  dispatch(ActionCreators.shouldRefreshFeed({ shouldRefreshFeed: true, isFromNetInfo: false }));
}
