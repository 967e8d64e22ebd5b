// From the tap on "Confirm" to the next screen: who would deliver at the point is asked before it is saved.
import { askChoice } from '@/components/overlays/askChoice';
import { inProgress } from '@/components/overlays/inProgress';
import { addressBody } from '@/core/address';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { getAgentForLocation, saveUserLocation } from '@/core/api/location';
import { navigate } from '@/core/navigation';
import type { ProbableAgentInfo, SlotPreferenceData, UserLocation } from '@/core/records/address';
import { session } from '@/core/state/session';
import { ActionCreators, selectAccessToken, selectAgentId, selectUserLocation } from '@/store';
import { userLocationOf } from '../lookup/place';
import { reportChange, tellFailure, tellSaved } from '../messages';
import { isReady, type MapVisit } from './MapVisit';
import { returnTo, showHome } from './ways';

/**
 * With an access token the service is asked about the point first. A guest's point goes into the
 * store without a call to save it, and the way leads home.
 */
export async function confirm(visit: MapVisit): Promise<void> {
  const { store, state } = visit;
  // `isConfirming` is set below before anything is awaited, so a second tap finds it set even if
  // the button hasn't been redrawn. `isReady` also guarantees the place that `chosenLocation`
  // relies on.
  if (!isReady(state.now) || state.now.isConfirming) return;
  // From here on the phone's position must not move the map. The flag holds back later moves, and
  // the next line ends a watch that is still bringing better fixes.
  visit.hasChosen = true;
  visit.stopRefining?.();
  // Read once, before any waiting: what is asked about, saved and handed on is the same record.
  const location = chosenLocation(visit);
  reportChange(visit.provider.route, Boolean(location.description), visit.params.mapProps);

  if (selectAccessToken(store.getState())) {
    state.set({ isConfirming: true });
    await checkPartner(visit, location);
    // Reached after each return of `checkPartner`, also when it ended with an error message or a
    // "No", so the customer can move the map and try again.
    state.set({ isConfirming: false });
    return;
  }
  reportChoice(visit);
  session.loginToHomeNav.isGuest = true;
  store.dispatch(ActionCreators.setUserLocation(location));
  showHome(visit);
}

/**
 * Joins the place under the pin with what an earlier location knew of the door: flat and block are
 * carried over, or empty. Needs a ready place, which `confirm` has checked.
 */
function chosenLocation({ store, state, params, phone }: MapVisit): UserLocation {
  const now = store.getState();
  const before = selectUserLocation(now);
  const { mapProps } = params;
  return {
    ...userLocationOf(state.now.place!, phone?.accuracy),
    flat_no: before?.flat_no ?? '',
    block: before?.block ?? '',
    name: now.appReducer.drawerData?.consumer_info?.name,
    isFromUpdateProfile: Boolean(mapProps?.isFromUpdateProfile),
    fromAddressCorrectionPopup: Boolean(
      mapProps?.fromAddressCorrectionPopup || mapProps?.fromSelectApartmentPopup,
    ),
  };
}

/**
 * Decides by who would deliver at the point. A served one is saved, or goes to the form for the
 * flat if it is an update and no screen waits for it. One that isn't served goes to the form when
 * both agent ids differ from 0; otherwise the customer is asked first.
 */
async function checkPartner(visit: MapVisit, location: UserLocation): Promise<void> {
  const { store } = visit;
  const { latitude = 0, longitude = 0, societyObjId, area, fromAddressCorrectionPopup } = location;
  const isUpdate = location.isFromUpdateProfile || fromAddressCorrectionPopup;
  const { success, data, error } = await getAgentForLocation({
    accessToken: selectAccessToken(store.getState()),
    latitude,
    longitude,
    societyObjId,
    // Only a change names its area.
    ...(isUpdate && { locality: area }),
    via_address_correction_popup: fromAddressCorrectionPopup,
  });
  // The customer may have left the map during the request. Nothing may then be shown or opened on
  // top of where they are now.
  if (visit.isOver) return;
  if (!success || !data) return tellFailure(store, error);

  // Compares with the agent that the store holds now, before any of the ways below goes on.
  store.dispatch(ActionCreators.setIsPartnerChanged(data.agent_id !== selectAgentId(store.getState())));
  // A waiting screen gets the location back from `save`, so an update skips the form here.
  const completesLater = returnTo(visit) !== undefined;
  if (data.is_servicable) {
    if (isUpdate && !completesLater) return updateAddress(visit, location, data);
    return save(visit, location, data);
  }
  // The null is deliberate: leaving the argument out would bring in the default, the slots from
  // the answer. Null isn't undefined, so the form gets none.
  if (data.agent_id !== 0 && data.new_agent_id !== 0) return updateAddress(visit, location, data, null);
  // Checked a second time, because the question may have stood open while the map was left.
  if (!(await wantsItAnyway(data)) || visit.isOver) return;
  if (data.order_id) return updateAddress(visit, location, data, null);
  // Without `served`, `save` goes home even if a screen is waiting, and turns the preference's
  // visibility off.
  return save(visit, location);
}

const wantsItAnyway = ({ header: title, message2: message }: ProbableAgentInfo) =>
  askChoice({ title, message }, ['No', false], ['Yes', true]);

/** The form for the flat, which also settles an order that is planned for the old door. */
function updateAddress(
  { params }: MapVisit,
  location: UserLocation,
  { clear_flat_block, slot_preference_data }: ProbableAgentInfo,
  slotPreferenceData: SlotPreferenceData | null = slot_preference_data ?? null,
): void {
  const { mapProps, isFromProfileScreen } = params;
  navigate('UpdateAddress', {
    addressObj: location,
    slotPreferenceData,
    societyObjId: location.societyObjId,
    clearFlatAndBlock: Boolean(clear_flat_block),
    addressMissedMatch: mapProps?.addressMissedMatch,
    apartmentFlow: mapProps?.apartmentFlow,
    isFromProfileScreen,
  });
}

/** `served`: who delivers there. Without anybody the screen that sent for the point has no use for it. */
async function save(visit: MapVisit, location: UserLocation, served?: ProbableAgentInfo): Promise<void> {
  const { store, params } = visit;
  // Built once, as it is both sent to the service and handed to the waiting screen.
  const body = addressBody(location);
  const accessToken = selectAccessToken(store.getState());
  const answer = await inProgress(store, saveUserLocation({ accessToken, body }));
  // Where nobody delivers, the place is saved all the same.
  if (!answer.success && answer.agent_id !== 0) return tellFailure(store, answer.error);

  // The store is brought up to date even if the map has been left meanwhile, since the place
  // counts as saved by now. What follows the check of `isOver` concerns the screen alone.
  store.dispatch(ActionCreators.setUserLocation(location));
  store.dispatch(ActionCreators.setPrefrenceVisibility(Boolean(served?.preference_visibility_flag)));
  store.dispatch(ActionCreators.shouldRefreshFeed());
  store.dispatch(ActionCreators.saveUserLocResponse(answer));
  if (visit.isOver) return;
  // Going back takes three things: somebody who delivers, a waiting screen and a successful
  // answer. An answer that failed with agent 0 gets this far, but goes home.
  const opener = served && returnTo(visit);
  if (opener && answer.success) {
    return navigate(opener, {
      fromAddress: true,
      addressObj: location,
      addressObjdata: { body },
      isConsumerDetailsCalled: false,
      slotPreferenceData: served.slot_preference_data ?? null,
      societyObjId: location.societyObjId,
      prodId: params.prodId,
    });
  }
  // Reached on the way home only; a return to the waiting screen has left the function above,
  // without this report or the message.
  reportChoice(visit);
  tellSaved(store, answer);
  showHome(visit);
}

/**
 * Reads the token at the moment of the call, so a guest's choice is told as "0".
 */
function reportChoice(visit: MapVisit): void {
  reportEvent('Location selection successful', {
    source: 'Delivery Location Map Screen',
    is_logged_in: selectAccessToken(visit.store.getState()) ? '1' : '0',
  });
}
