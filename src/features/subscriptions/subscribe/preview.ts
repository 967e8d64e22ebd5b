// The service prices every choice. The newest answer counts; without one the choice goes back to what has a price.
import { leaveWithOops } from '@/components/overlays/leaveWithOops';
import { subscribeProdNewGet, subscribeProdNewPost } from '@/core/api/subscriptions';
import { NOT_SERVED } from '@/core/config/AppTexts';
import type { SubscriptionModalData } from '@/core/records/subscription';
import { selectAccessToken } from '@/store';
import { showChanged, takeRefusal } from '../shared/answers';
import { fetchTexts } from '../shared/texts';
import { daysIn, planOf } from './plan';
import { isModifying, type SubscribeVisit, type Wish } from './SubscribeVisit';

const NOWHERE = { headerText: 'Unservicable', text: NOT_SERVED, btnText: 'Go Back' };

/** Product and price are asked for side by side. */
export function load(visit: SubscribeVisit): void {
  void fetchProduct(visit);
  void refreshPreview(visit);
  fetchTexts(visit.store);
}

async function fetchProduct(visit: SubscribeVisit): Promise<void> {
  const { store, state, prodId } = visit;
  const userAccessToken = selectAccessToken(store.getState());
  const info = await subscribeProdNewGet({ userAccessToken, prodId });
  if (visit.isOver) return;
  if (!info.success) {
    // Asked for again when a connection returned: what is there is good enough.
    if (state.now.info) return;
    state.set({ failure: { message: info.error?.message } });
    return leaveWithOops(store, info.error);
  }
  const unserviceable = info.unservicable ? (info.message ?? NOWHERE) : null;
  const needsAddress = info.show_address_popup === true;
  state.set({ info, unserviceable, needsAddress, isAddressAsked: needsAddress });
}

/** A choice builds on the one before it, whether that has its price yet or not. */
export function chosen({ state }: SubscribeVisit): Wish {
  const { preview, wish, dateChosen } = state.now;
  return wish ?? { plan: planOf(preview), dateChosen };
}

/** Asks for the price of what is chosen once more. When it can't be had, the customer isn't told. */
export const refreshPreview = (visit: SubscribeVisit) => price(visit, chosen(visit));

export async function choose(visit: SubscribeVisit, wish: Wish): Promise<void> {
  visit.state.set({ wish });
  const answer = await price(visit, wish);
  if (answer && !answer.success) takeRefusal(hostOf(visit), answer.error);
}

async function price(visit: SubscribeVisit, { plan, dateChosen }: Wish) {
  const { store, state, previews, prodId } = visit;
  state.set({ failure: null });
  const userAccessToken = selectAccessToken(store.getState());
  const params = { ...plan, prod_id: prodId };
  const answer = await previews.of(subscribeProdNewPost({ userAccessToken, params }));
  if (!answer || visit.isOver) return undefined;
  if (answer.success) {
    const preview = { ...answer, quantity: answer.quantity || 1, days: daysIn(answer) };
    const hasArrived = visit.isUnsure && !isModifying(state.now) && isModifying({ preview });
    visit.isUnsure = false;
    state.set({ preview, wish: null, dateChosen, isPaid: false, picked: null });
    if (hasArrived) showChanged(store, { title: 'Subscribed', body: answer.next_order_date_str });
  } else if (state.now.preview) {
    state.set({ wish: null });
  } else if (answer.error && !answer.error.status_code) {
    // A question has buttons of its own.
    state.set({ wish: null, failure: {} });
    takeRefusal(hostOf(visit), answer.error);
  } else {
    state.set({ wish: null, failure: { message: answer.error?.message } });
  }
  return answer;
}

export const hostOf = ({ store, state }: SubscribeVisit) => ({
  store,
  ask: (sheet: SubscriptionModalData) => state.set({ sheet }),
  askAddress: () => state.set({ isAddressAsked: true }),
});
