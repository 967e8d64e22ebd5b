// More or fewer packs for the next delivery. What the wallet lacks for them is added on the way.
import { refusesOffline } from '@/components/overlays/refusesOffline';
import { showError } from '@/components/overlays/showError';
import { updateSubscriptionQuantityApi } from '@/core/api/subscriptions';
import { type QuantityUpdateBody, ScreenType, type SubscriptionEntry } from '@/core/records/subscription';
import { selectAccessToken } from '@/store';
import { reportAbout } from '../shared/report';
import { selectTexts } from '../shared/texts';
import { topUp } from '../shared/topUp';
import { change, showSheet } from './change';
import type { MyState, MyVisit } from './MyVisit';
import { refresh } from './refresh';

/** The service's number, unless the customer has chosen another since. */
export function packsOf(
  { chosen }: Pick<MyState, 'chosen'>,
  { subscription_info }: SubscriptionEntry,
): number {
  const { subs_item_id, next_order_quantity: now = 0 } = subscription_info;
  const choice = chosen[subs_item_id];
  return choice?.before === now ? choice.packs : now;
}

/** Rupees that the wallet lacks for so many packs; 0 or less when it has them. */
export function missingFor(
  { subscription_info, product_info }: SubscriptionEntry,
  packs: number,
  wallet = 0,
) {
  const { monthly_pack, selling_price = 0, subscribed_price = 0 } = product_info;
  const more = packs - (subscription_info.next_order_quantity ?? 0);
  const amount = more * (monthly_pack ? selling_price : subscribed_price) - wallet;
  return Math.round(amount * 100) / 100;
}

export function itemQtyAdded(visit: MyVisit, entry: SubscriptionEntry) {
  const { store, state } = visit;
  reportPacks(visit, entry, 'Increase');
  const packs = packsOf(state.now, entry);
  const { max_quant_limit: limit } = entry.product_info;
  if (limit === undefined || packs < limit) return choosePacks(visit, entry, packs + 1);
  showError(store, `Quantity Can't be more than ${limit}`);
}

export function itemQtyRemoved(visit: MyVisit, entry: SubscriptionEntry) {
  const { store, state } = visit;
  reportPacks(visit, entry, 'Decrease');
  const packs = packsOf(state.now, entry);
  if (packs > 1) return choosePacks(visit, entry, packs - 1);
  showSheet(visit, entry, selectTexts(store.getState()).update_quant_listing_api_constants?.error);
}

function choosePacks({ state }: MyVisit, { subscription_info }: SubscriptionEntry, packs: number): void {
  const { subs_item_id, next_order_quantity: before = 0 } = subscription_info;
  state.set({ chosen: { ...state.now.chosen, [subs_item_id]: { packs, before } } });
}

function reportPacks({ store }: MyVisit, { product_info }: SubscriptionEntry, direction: string): void {
  reportAbout(store, product_info, 'update_quantity_click', {
    screen_name: 'Quickselection',
    update_subscription_quantity: direction,
  });
}

export function quantityUpdateClicked(visit: MyVisit, entry: SubscriptionEntry): void {
  const { store, state } = visit;
  if (visit.isSending || visit.isPaying || refusesOffline(store)) return;
  const { subs_item_id, current_order_date = 0 } = entry.subscription_info;
  const quantity = packsOf(state.now, entry);
  const body: QuantityUpdateBody = {
    quantity,
    item_id: subs_item_id,
    n_slot_id: current_order_date,
    screen_type: ScreenType.UPDATE_QUANTITY_LISTING,
  };
  const amt = missingFor(entry, quantity, state.now.list?.wallet_balance);
  if (amt <= 0) return void updateSubscriptionQuantity(visit, entry, body);

  topUp(visit, amt, () => {
    if (isStillChosen(visit, body)) void updateSubscriptionQuantity(visit, entry, body);
    else void refresh(visit);
  });
}

/** A recharge may end long after the customer has come back, and has chosen otherwise, or gone on. */
function isStillChosen({ state, navigation, isSending }: MyVisit, body: QuantityUpdateBody): boolean {
  const entry = state.now.list?.card_info?.find(
    ({ subscription_info }) => subscription_info.subs_item_id === body.item_id,
  );
  if (!entry || isSending || !navigation.isFocused()) return false;
  const { current_order_date } = entry.subscription_info;
  return packsOf(state.now, entry) === body.quantity && current_order_date === body.n_slot_id;
}

function updateSubscriptionQuantity(visit: MyVisit, entry: SubscriptionEntry, body: QuantityUpdateBody) {
  const userAccessToken = selectAccessToken(visit.store.getState());
  return change(visit, entry, () => updateSubscriptionQuantityApi({ userAccessToken, body }));
}
