// The popups of Home, those that may show now.
import { Boundary } from '@/components/pages/Boundary';
import { editPersonDetails } from '@/components/shared/editPersonDetails';
import { useWatched } from '@/core/state/watched';
import { MultipleSlotPopUp } from '@/features/cart/preferences';
import { SocietyCorrection } from '@/features/location';
import { ReferralModal } from '@/features/login';
import { RatingComponent } from '@/features/orders/rating';
import { useCartTaps } from '@/features/product';
import { closeRewardModal, earnReward, ProductItemModal, RewardDetailModal } from '@/features/product/popups';
import {
  ActionCreators,
  type RootState,
  selectAccessToken,
  selectIsServed,
  selectName,
  selectUser,
  useAppSelector,
} from '@/store';
import { reloadAddressAndPartner } from '../delivery/savedAddress';
import type { HomeVisit } from '../HomeVisit';
import { FeedHeader } from '../header/FeedHeader';
import { WalkthroughModal } from '../header/WalkthroughModal';
import { CancelMembershipPopup } from './CancelMembershipPopup';
import { twoSlotPopUpApi } from './checks';
import { isDue, type Popup } from './due';
import { InsufficientRewardModal } from './InsufficientRewardModal';
import { MembershipSuccessModal } from './MembershipSuccessModal';
import { cancelDailyMembershipClick, closeCancelDailyMembershipPopup } from './membership';
import { closeRatingComponent, inAppRating } from './review';
import { UnservicableComponent } from './UnservicableComponent';

export function Popups({ home }: { home: HomeVisit }) {
  const state = useWatched(home.state, (fields) => fields);
  const isSignedIn = useAppSelector((store) => Boolean(selectAccessToken(store)));
  const isServed = useAppSelector(selectIsServed);
  const referralText = useAppSelector(({ appReducer }) => appReducer.loginData?.referral_text);
  const name = useAppSelector(selectName);
  const isRewardShort = useAppSelector(({ localReducer }) => localReducer.canShowInsufficientRewardModal);
  const isRewardExplained = useAppSelector(({ localReducer }) => localReducer.rewardItemData !== null);
  const isNewcomer = useAppSelector(hasNotBeenShownAround);
  const facts = {
    isSignedIn,
    isServed,
    hasReferralText: Boolean(referralText),
    isRewardShort,
    isRewardExplained,
    isNewcomer,
  };
  const shows = (popup: Popup) => isDue(popup, state, facts);
  const cartTaps = useCartTaps('Home', fromRegularItem);

  return (
    <Boundary store={home.store} of={state}>
      {shows('societyCorrection') && state.societyCorrectionData && (
        <SocietyCorrection
          data={state.societyCorrectionData}
          closeSocietyPopup={() => home.state.set({ showSocietyPopup: false })}
        />
      )}
      {shows('twoSlot') && state.twoSlotData && (
        <MultipleSlotPopUp
          data={state.twoSlotData}
          updateData={() => twoSlotPopUpApi(home)}
          hide={() => home.state.set({ twoSlotData: null })}
        />
      )}
      {shows('membershipSuccess') && <MembershipSuccessModal />}
      {shows('membershipCancel') && (
        <CancelMembershipPopup
          data={state.showCancelDailyMembershipPopupData}
          close={() => closeCancelDailyMembershipPopup(home)}
          cancelMembership={(id) => cancelDailyMembershipClick(home, id)}
        />
      )}
      {shows('rewardPrice') && <RewardDetailModal />}
      {shows('insufficientReward') && (
        <InsufficientRewardModal
          close={() => closeInsufficientRewardModal(home)}
          action={() => {
            earnReward(home.store, 'Earn Bonus Now Click');
            closeInsufficientRewardModal(home);
          }}
        />
      )}
      {shows('unserviceable') && (
        <UnservicableComponent
          title={state.unservicableTitle}
          msg={state.unservicableMsg}
          toggle={() => home.state.set({ isUnservisable: false })}
          updateAddressClick={() => updateUnserviceableAddressClick(home)}
        />
      )}
      {shows('referral') && referralText && (
        <ReferralModal
          data={referralText}
          name={name}
          hideReferralModal={(showTooltip) => hideReferralModal(home, showTooltip)}
        />
      )}
      {shows('rating') && state.ratingdata && (
        <RatingComponent
          ratingdata={state.ratingdata}
          orderId={state.ratingdata.order_id ?? 0}
          closeRating={() => closeRatingComponent(home)}
          inappRating={() => inAppRating(home)}
        />
      )}
      {shows('walkthrough') && <WalkthroughModal header={<FeedHeader />} />}
      {shows('regularItem') && state.regularItemData && (
        <ProductItemModal
          item={state.regularItemData}
          flashDealInfo={state.flashDlInfo}
          {...cartTaps}
          hideRegularItemModal={() => hideRegularItemModal(home)}
        />
      )}
    </Boundary>
  );
}

function hasNotBeenShownAround(state: RootState): boolean {
  const { tooltipData, firstAppLaunch } = state.appReducer;
  return Boolean(selectAccessToken(state) && selectUser(state)?.is_new && firstAppLaunch && tooltipData);
}

function updateUnserviceableAddressClick({ store, state }: HomeVisit): void {
  state.set({ isUnservisable: false });
  editPersonDetails(store);
}

/** What is bought in place of a deal is counted as the deal's doing. */
const fromRegularItem = () => ({ addedFrom: 'Flash deal pop-up', flash_deal_popup: true });

/** Once in a visit to Home is enough. */
function closeInsufficientRewardModal(home: HomeVisit): void {
  home.state.set({ canShowInsufficientRewardModal: false });
}

function hideRegularItemModal(home: HomeVisit): void {
  home.state.set({ showRegularItemModal: false });
  closeRewardModal(home.store);
}

function hideReferralModal(home: HomeVisit, showTooltipFromReferral = true): void {
  const { store, state, later } = home;
  state.set({ isReferralShow: false, showTooltipFromReferral });
  store.dispatch(ActionCreators.canShowReferral(false));
  store.dispatch(ActionCreators.setReferralCode(null));
  store.dispatch(ActionCreators.setReferralProductId(0));
  later(100, () => {
    reloadAddressAndPartner(home);
    store.dispatch(ActionCreators.drawerDataRequest(selectAccessToken(store.getState())));
  });
}
