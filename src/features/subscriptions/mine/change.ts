// The one road of every change: one at a time, then its message or the service's question, and the true state.
import { inProgress } from '@/components/overlays/inProgress';
import type {
  SubscriptionAnswer,
  SubscriptionEntry,
  SubscriptionModalData,
} from '@/core/records/subscription';
import { showChanged, takeRefusal } from '../shared/answers';
import type { MyVisit } from './MyVisit';
import { refresh, refreshFromTop } from './refresh';

/** A hasty second tap comes sooner. */
const FRESH_MS = 800;

/** Resolves to whether it has succeeded. */
export async function change(
  visit: MyVisit,
  entry: SubscriptionEntry,
  send: () => Promise<SubscriptionAnswer>,
): Promise<boolean> {
  const { store, state } = visit;
  if (visit.isSending) return false;
  visit.isSending = true;
  const answer = await inProgress(store, send());
  if (visit.isOver) return answer.success === true;
  if (answer.success) showChanged(store, answer);
  else {
    const ask = (data: SubscriptionModalData) => showSheet(visit, entry, data);
    const askAddress = () => state.set({ isAddressAsked: true });
    takeRefusal({ store, ask, askAddress }, answer.error);
  }
  // Also after a refusal: a top-up has changed the balance.
  const looked = answer.success ? refreshFromTop(visit) : refresh(visit);
  // The cards still offer what was just done, or may have been. A question can be answered at once.
  if (!answer.error) await inProgress(store, looked);
  visit.isSending = false;
  if (answer.success) {
    state.set({ fresh: entry.id });
    setTimeout(() => state.set({ fresh: null }), FRESH_MS);
  }
  return answer.success === true;
}

/** With every question, the packs that were chosen on the card are forgotten. */
export function showSheet(
  { state }: MyVisit,
  entry: SubscriptionEntry,
  data: SubscriptionModalData | undefined,
): void {
  const chosen = { ...state.now.chosen };
  delete chosen[entry.subscription_info.subs_item_id];
  state.set({ chosen, sheet: data ? { data, entry } : null });
}
