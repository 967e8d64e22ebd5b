// What the customer can choose: the plan, its days, its packs, the first delivery.
import { refusesOffline } from '@/components/overlays/refusesOffline';
import { showError } from '@/components/overlays/showError';
import type { SubscriptionDay } from '@/core/records/subscription';
import { reportAbout } from '../shared/report';
import { selectTexts } from '../shared/texts';
import { isCustom, shownPlan, withDayPacks, withDayToggled, withPlan } from './plan';
import { choose, chosen } from './preview';
import { isModifying, type SubscribeVisit } from './SubscribeVisit';

/**
 * Compared with what is chosen, not with what is priced, so a second tap on a plan that still
 * waits for its price sends nothing.
 */
export function selectedPreference(visit: SubscribeVisit, id: number): void {
  const { plan } = chosen(visit);
  if (id === plan.subscription_type || refusesOffline(visit.store)) return;
  // The packs and days of the old plan are dropped (0 and an empty list) for the service to fill
  // in. A day counts as chosen only for the plan it was chosen with.
  void choose(visit, { plan: withPlan(plan, id), dateChosen: false });
}

/**
 * The last day can be taken away too. The empty week is priced like any other, and refused only
 * when it is to be activated.
 */
export function rateBoxClicked(visit: SubscribeVisit, day: number): void {
  const { plan, dateChosen } = chosen(visit);
  void choose(visit, { plan: withDayToggled(plan, day), dateChosen });
}

export function calenderClicked(visit: SubscribeVisit): void {
  const { store, state } = visit;
  if (refusesOffline(store)) return;
  const { info, preview } = state.now;
  // A date of 0 counts as missing, and without all three the calendar stays closed.
  const hasDays = preview?.start_date && preview.current_date && preview.min_sel_date;
  // A plan with days of its own begins on the first of them.
  if (!hasDays || isCustom(chosen(visit).plan)) return;
  state.set({ isCalendarOpen: true });
  if (!preview.send_clevertap_event) return;
  reportAbout(store, info?.product_info, 'backend_start_subscription_D+1_no', { reason: preview.reason });
}

export function setStartDate(visit: SubscribeVisit, start_date: number) {
  const { preview, wish } = visit.state.now;
  visit.state.set({ isCalendarOpen: false });
  // The priced day needs no new price, only the note that it was chosen. While a wish waits, the
  // preview belongs to an older choice, so even the same day is asked for.
  if (!wish && start_date === preview?.start_date) return visit.state.set({ dateChosen: true });
  void choose(visit, { plan: { ...chosen(visit).plan, start_date }, dateChosen: true });
}

/** `entry`: a day of a custom plan, which has packs of its own. */
export function itemQtyAdded(visit: SubscribeVisit, entry?: SubscriptionDay) {
  // Reported before the limit is checked, so a refused tap is counted as well.
  reportPacks(visit, 'Increase');
  const limit = visit.state.now.info?.product_info?.max_quant_limit;
  // With a limit of 3, a tap at 2 packs gives 3 and the next one is refused. Without a limit
  // nothing is refused here.
  if (limit !== undefined && packsNow(visit, entry) >= limit) {
    return showError(visit.store, `Cannot subscribe more than ${limit} pack`);
  }
  changePacks(visit, 1, entry);
}

export function itemQtyRemoved(visit: SubscribeVisit, entry?: SubscriptionDay) {
  const { store, state } = visit;
  reportPacks(visit, 'Decrease');
  if (packsNow(visit, entry) > 1) return changePacks(visit, -1, entry);
  const texts = selectTexts(store.getState());
  const { error: sheet } =
    (isModifying(state.now) ? texts.update_quant_api_constants : texts.create_subs_api_constants) ?? {};
  // The sheet is about the whole subscription, so a single day of a custom plan gets the short
  // message instead.
  if (entry || !sheet) showError(store, texts.zero_quant_txt || "Quantity can't be zero");
  else state.set({ sheet });
}

function packsNow({ state }: SubscribeVisit, entry?: SubscriptionDay): number {
  return entry ? entry.quantity : shownPlan(state.now.preview, state.now.wish?.plan ?? null).quantity;
}

function changePacks(visit: SubscribeVisit, by: 1 | -1, entry?: SubscriptionDay): void {
  const { state } = visit;
  const { plan, dateChosen } = chosen(visit);
  if (entry) return void choose(visit, { plan: withDayPacks(plan, entry, by), dateChosen });
  // The first day of a new subscription is kept as it was shown.
  const keepsDay = !state.now.wish && !isModifying(state.now);
  // planOf turns a start day that equals db_date into 0, which would let the service pick another
  // one. With both at 270102, a new subscription still asks for 270102.
  const start_date = keepsDay ? (state.now.preview?.start_date ?? 0) : plan.start_date;
  // Counted from packsNow because plan.quantity may be 0: after a change of plan with 1 pack
  // priced, one more asks for 2, not 1.
  void choose(visit, { plan: { ...plan, start_date, quantity: packsNow(visit) + by }, dateChosen });
}

function reportPacks({ store, state }: SubscribeVisit, update_subscription_quantity: string): void {
  reportAbout(store, state.now.info?.product_info, 'update_quantity_click', {
    screen_name: isModifying(state.now) ? 'Modify' : 'Productsubscriptionscreen',
    update_subscription_quantity,
  });
}
