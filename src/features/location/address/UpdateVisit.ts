// One visit to the page that completes a new address: from the tap on "Confirm changes" to the saved address. An order
// that is planned for the old door is settled first.
import { askChoice } from '@/components/overlays/askChoice';
import { inProgress } from '@/components/overlays/inProgress';
import { addressBody, getFormattedLocationNew } from '@/core/address';
import { getAgentForLocation, saveUserLocation } from '@/core/api/location';
import { moveOrderApi } from '@/core/api/orders';
import { navigate, type RouteParams } from '@/core/navigation';
import type { CompletedAddress, ProbableAgentInfo } from '@/core/records/address';
import { type Watched, watched } from '@/core/state/watched';
import { ActionCreators, answerTo, type Store, selectAccessToken, selectAddress } from '@/store';
import { reportChange, tellFailure, tellNotSaved, tellSaved } from '../messages';
import { canChangeAddress } from './canChangeAddress';
import { type AddressForm, complete, createForm } from './form';
import { completeBody, homeInForm, isSociety } from './homes';

/**
 * One object carries a visit through every step below, so the steps share the form, the saving
 * flag and the parameters. `isOver` can be set from outside while a request runs, so it has to be
 * read after the waiting, not before.
 */
export interface UpdateVisit {
  readonly store: Store;
  readonly params: NonNullable<RouteParams['UpdateAddress']>;
  readonly form: AddressForm;
  readonly state: Watched<{ isSaving: boolean }>;
  /** The page has closed: nobody is led anywhere. */
  isOver: boolean;
}

export function createUpdateVisit(store: Store, params: UpdateVisit['params'] = {}): UpdateVisit {
  const { addressObj, slotPreferenceData, clearFlatAndBlock } = params;
  const saved = selectAddress(store.getState()) ?? {};
  const place = addressObj ?? saved;
  // With `clearFlatAndBlock`, undefined lets `createForm` fall back to two empty fields. Otherwise
  // the new place, not the saved one, decides which part is the tower: for a society, a saved
  // flat_no '904' with block 'Tower 3' fills the form as flat_no 'Tower 3', block '904'.
  const home = clearFlatAndBlock ? undefined : homeInForm(saved, place);
  return {
    store,
    params,
    form: createForm(store, place, slotPreferenceData, home),
    state: watched({ isSaving: false }),
    isOver: false,
  };
}

/**
 * `isSaving` is set before the first await, so a second tap finds it and returns. `complete` also
 * marks the missing fields in the form, which is why a null address needs no message here.
 */
export async function confirmChanges(visit: UpdateVisit): Promise<void> {
  const { store, form, state } = visit;
  if (state.now.isSaving || !canChangeAddress(store)) return;
  const address = complete(form);
  if (!address) return;
  if (isUnchanged(form, address)) {
    tellSaved(store);
    return leave(visit);
  }
  state.set({ isSaving: true });
  await settleAndSave(visit, address);
  state.set({ isSaving: false });
}

/** The customer has come back to the door of before: the form gives what it would give untouched. */
function isUnchanged({ store, place, slots }: AddressForm, address: CompletedAddress): boolean {
  // The comparison form is a throwaway with its own state, so completing it marks nothing on the
  // page. If the saved home lacks a part, `untouched` is null and matches no completed address.
  // Both sides come from `complete`, which keeps the key order that the JSON comparison relies on.
  // `Number` lets '28.40' equal 28.4, while an unknown coordinate gives NaN, equals nothing and
  // counts as a change.
  const saved = selectAddress(store.getState()) ?? {};
  const flags = store.getState().appReducer.appConfig?.address_flags;
  const untouched = complete(createForm(store, place, slots, homeInForm(saved, place)));
  return (
    Number(place.latitude) === Number(saved.latitude) &&
    Number(place.longitude) === Number(saved.longitude) &&
    getFormattedLocationNew(place, flags) === getFormattedLocationNew(saved, flags) &&
    JSON.stringify(address) === JSON.stringify(untouched)
  );
}

async function settleAndSave(visit: UpdateVisit, address: CompletedAddress): Promise<void> {
  const { store } = visit;
  const accessToken = selectAccessToken(store.getState());
  const { latitude = 0, longitude = 0 } = address;
  const { success, data, error } = await getAgentForLocation({ accessToken, latitude, longitude });
  // Whoever closed the page during the lookup gets no question and no message, and nothing is
  // saved. Later steps don't stop for a closed page: a save under way is finished, and only
  // `leave` looks at `isOver` again.
  if (visit.isOver) return;
  if (!success || !data) return tellFailure(store, error);

  const partner = data.agent_id || data.new_agent_id;
  const isPartnerChanged = partner !== store.getState().appReducer.agentDetail?.agent_info?.id;
  // This goes out before the question about the order, so the answer 'keep' has to set it back to
  // false.
  store.dispatch(ActionCreators.setIsPartnerChanged(isPartnerChanged));
  if (await settleOrder(visit, data)) await save(visit, address, data);
}

/** Asks what to do with an order that can't be delivered as planned. False: the address isn't saved. */
async function settleOrder(visit: UpdateVisit, check: ProbableAgentInfo): Promise<boolean> {
  const { store } = visit;
  const { order_id: orderId, is_servicable, have_holiday } = check;
  // What remains is either a place that is served but has a holiday, where the order can be
  // cancelled or moved, or one that isn't served, where moving isn't offered.
  if (!orderId || (is_servicable && !have_holiday)) return true;

  const accessToken = selectAccessToken(store.getState());
  const { header, message, cta1, cta2 } = check;
  const question = { title: header || 'Confirmation', message };
  // The service may word the buttons, but the branch fixes their meaning: cta1 cancels the order
  // here and keeps the old address below.
  const choice = is_servicable
    ? await askChoice(question, [cta1 || 'Cancel Order', 'cancel'], [cta2 || 'Move Order', 'move'])
    : await askChoice(question, [cta1 || 'Do Not Update', 'keep'], [cta2 || 'Cancel Order', 'cancel']);
  if (choice === 'keep') {
    store.dispatch(ActionCreators.setIsPartnerChanged(false));
    leave(visit);
    return false;
  }
  if (choice === 'move') {
    const { success, error } = await moveOrderApi(accessToken, orderId, { from_app: true });
    if (!success) tellFailure(store, error);
    return Boolean(success);
  }
  // Whatever is neither 'keep' nor 'move' ends here and cancels the order, so a new choice needs
  // its own branch above.
  const { success, error } = await answerTo(
    store,
    ActionCreators.cancelOrderRequest({ orderId, accessToken }),
  );
  if (success) return true;
  // A lost answer says nothing about the order.
  tellFailure(store, error && { message: error.message || 'Order can not be cancelled' });
  store.dispatch(ActionCreators.resetCancelOrderAction());
  return false;
}

async function save(
  visit: UpdateVisit,
  address: CompletedAddress,
  { preference_visibility_flag }: ProbableAgentInfo,
): Promise<void> {
  const { store, params } = visit;
  const accessToken = selectAccessToken(store.getState());
  const body = {
    ...completeBody(addressBody(address), address),
    via_address_correction_popup: Boolean(address.fromAddressCorrectionPopup),
  };
  const answer = await inProgress(store, saveUserLocation({ accessToken, body }));
  // An answer with neither a result nor an error leaves the page open with what was typed. A plain
  // refusal, further down, is told and then leaves the page.
  if (answer.success === undefined && !answer.error) return tellFailure(store);

  // Where nobody delivers, the address is saved all the same.
  const isSaved = answer.success || answer.agent_id === 0;
  if (isSaved) store.dispatch(ActionCreators.setUserLocation(address));
  // The response is stored after a refusal too; the address itself only when it counts as saved,
  // for instance with success false and agent_id 0.
  store.dispatch(ActionCreators.saveUserLocResponse(answer));
  if (isSaved) {
    store.dispatch(ActionCreators.setPrefrenceVisibility(Boolean(preference_visibility_flag)));
    reportChange('Update address', isSociety(visit.form.place) && Boolean(params.societyObjId), params);
    tellSaved(store, answer);
    store.dispatch(ActionCreators.setClearFeed(true));
    store.dispatch(ActionCreators.drawerDataRequest(accessToken));
  } else {
    tellNotSaved(store);
  }
  leave(visit);
}

function leave({ params, isOver }: UpdateVisit): void {
  if (!isOver) navigate(params.isFromProfileScreen ? 'Profile' : 'Home');
}
