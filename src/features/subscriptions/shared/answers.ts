// How every change of a subscription ends: a message, a question, or a refusal.
import { leaveWithOops } from '@/components/overlays/leaveWithOops';
import { showError } from '@/components/overlays/showError';
import { Colors } from '@/core/look/Colors';
import type { SubscriptionAnswer, SubscriptionModalData } from '@/core/records/subscription';
import { ActionCreators, type Store } from '@/store';

export function showChanged({ dispatch }: Store, { title, body }: SubscriptionAnswer): void {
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
  /** Shows the service's question. */
  ask: (sheet: SubscriptionModalData) => void;
  /** Lets the customer complete the address. */
  askAddress?: () => void;
}

export function takeRefusal(
  { store, ask, askAddress }: Host,
  error: SubscriptionModalData | undefined,
): void {
  if (!error) showError(store);
  else if (error.status_code) leaveWithOops(store, error);
  else if (error.show_address_popup && askAddress) askAddress();
  else ask(error);
}

export function refreshFeed({ dispatch }: Store): void {
  dispatch(ActionCreators.shouldRefreshFeed());
}
