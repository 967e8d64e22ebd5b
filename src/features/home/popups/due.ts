// Which of Home's popups may show now, and which has to wait for another one.
import { isIos } from '@/platform/os';
import { FORCE_UPDATE, type HomeState } from '../HomeVisit';

/** What the store knows of the customer. */
export interface Facts {
  isSignedIn: boolean;
  isServed: boolean;
  hasReferralText: boolean;
  /** The reward wallet has run low while shopping. */
  isRewardShort: boolean;
  /** A reward price was tapped. */
  isRewardExplained: boolean;
  /** Somebody new, who hasn't been shown around yet. */
  isNewcomer: boolean;
}

type Rule = (home: HomeState, facts: Facts) => boolean;

const insufficientReward: Rule = (home, { isSignedIn, isRewardShort }) =>
  isRewardShort && !isIos && isSignedIn && home.canShowInsufficientRewardModal && !home.showMembershipSuccess;

/** Questions come by themselves, late on a slow connection. None covers what the customer has opened or bought. */
const mayAsk: Rule = (home, facts) =>
  home.splashVideoFinished &&
  !insufficientReward(home, facts) &&
  !facts.isRewardExplained &&
  !home.showRegularItemModal &&
  !home.showCancelDailyMembershipPopup &&
  !home.showMembershipSuccess;

const rules = {
  insufficientReward,
  unserviceable: (home) => home.splashVideoFinished && home.isUnservisable && home.isInFocus,
  membershipSuccess: (home) => home.splashVideoFinished && home.showMembershipSuccess,
  referral: (home, { isServed, hasReferralText }) =>
    home.isReferralShow && hasReferralText && home.isInFocus && isServed,
  walkthrough: (home, { isNewcomer }) =>
    isNewcomer && home.showWalkthrough && home.showTooltipFromReferral && !home.isReferralShow,
  societyCorrection: (home, facts) =>
    mayAsk(home, facts) &&
    facts.isSignedIn &&
    home.showSocietyPopup &&
    Boolean(home.societyCorrectionData?.apartment_check_popup_data) &&
    home.updateFlag !== FORCE_UPDATE,
  twoSlot: (home, facts) =>
    mayAsk(home, facts) && home.showTwoSlotPopUp && !home.showSocietyPopup && !home.isReferralShow,
  rating: (home, facts) =>
    mayAsk(home, facts) &&
    facts.isSignedIn &&
    home.isInFocus &&
    home.isRatingDue &&
    Boolean(home.ratingdata?.Rating_list?.length) &&
    !home.showSocietyPopup &&
    !home.showTwoSlotPopUp,
  rewardPrice: (home, { isSignedIn }) =>
    isSignedIn && home.isInFocus && !home.showMembershipSuccess && !home.showRegularItemModal,
  membershipCancel: (home) => home.showCancelDailyMembershipPopup,
  regularItem: (home) => home.showRegularItemModal && home.isInFocus,
} satisfies Record<string, Rule>;

export type Popup = keyof typeof rules;

export function isDue(popup: Popup, home: HomeState, facts: Facts): boolean {
  return rules[popup](home, facts);
}
