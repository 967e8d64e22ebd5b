// The popups of Home, those that may show now.
import { getAppLinkOnStore } from '@/core/handOffs';
import { navigate } from '@/core/navigation';
import { ActionCreators, selectAccessToken, useAppSelector } from '@/store';
import type { Home } from '../createHome';
import { useWatched } from '../watched';
import { AppUpdateComponent } from './AppUpdateComponent';
import { isDue, type Popup } from './due';
import { UnservicableComponent } from './UnservicableComponent';

export function Popups({ home }: { home: Home }) {
  // Takes all the fields, since `isDue` gets the whole state to judge by.
  const state = useWatched(home.state, (fields) => fields);
  const isSignedIn = useAppSelector((store) => Boolean(selectAccessToken(store)));
  const partnerId = useAppSelector(({ appReducer }) => appReducer.agentDetail?.agent_info?.id);
  const hasReferralText = useAppSelector(({ appReducer }) => Boolean(appReducer.loginData?.referral_text));
  // Whether a popup shows is left to `isDue`, which weighs the state of this visit against three
  // facts from the store. The forced update also needs its `updateInfo`, because the component
  // reads its texts from there.
  const shows = (popup: Popup) => isDue(popup, state, { isSignedIn, partnerId, hasReferralText });

  return (
    <>
      {shows('unserviceable') && (
        <UnservicableComponent
          title={state.unservicableTitle}
          msg={state.unservicableMsg}
          toggle={() => toggleUnserviseModal(home)}
          updateAddressClick={() => updateUnserviceableAddressClick(home)}
        />
      )}
      {shows('forcedUpdate') && state.updateInfo && (
        <AppUpdateComponent updateInfo={state.updateInfo} updateBtnClick={getAppLinkOnStore} />
      )}
    </>
  );
}

/**
 * Flips the flag, so a second call brings back what the first one changed.
 */
export function toggleUnserviseModal({ state }: Home): void {
  state.set({ isUnservisable: !state.now.isUnservisable });
}

/**
 * Sets the flag to false instead of flipping it, so the outcome doesn't depend on what it was. The
 * token is read from the store at the tap, not kept from an earlier draw.
 */
function updateUnserviceableAddressClick({ store, state }: Home): void {
  state.set({ isUnservisable: false });
  navigate('DeliveryLocationScreen');
  store.dispatch(ActionCreators.drawerDataRequest(selectAccessToken(store.getState())));
}
