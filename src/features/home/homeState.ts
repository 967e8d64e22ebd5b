// What Home knows beside the store, for as long as it is open.
import type { SocietyCorrection } from '@/core/records/address';
import type { PreferencePopup } from '@/core/records/cart';
import type { FlashDealInfo } from '@/core/records/feed';
import type { CancelMembershipPreview } from '@/core/records/membership';
import type { RatingData } from '@/core/records/order';
import type { ProductItem } from '@/core/records/product';
import type { RegularProductOffer } from '@/features/product';

/** `updateFlag` of an update without which the app can't go on. */
export const FORCE_UPDATE = 2;

export interface HomeState {
  isInFocus: boolean;
  /** The splash is over: from now on popups may show. */
  splashVideoFinished: boolean;

  updateFlag: number;

  isUnservisable: boolean;
  unservicableTitle: string | null;
  unservicableMsg: string | null;

  isReferralShow: boolean;
  showWalkthrough: boolean;
  showTooltipFromReferral: boolean;

  /** The product itself, or the service's offer in its place. */
  regularItemData: ProductItem | RegularProductOffer | null;
  showRegularItemModal: boolean;
  flashDlInfo: FlashDealInfo | null;
  canShowInsufficientRewardModal: boolean;

  ratingdata: RatingData | null;
  ratingComponentVisible: boolean;
  /** 2: due. 1: the answer has come, and it isn't. 0: no answer yet, or closed. */
  newRatingPopup: 0 | 1 | 2;

  twoSlotData: PreferencePopup | null;
  showTwoSlotPopUp: boolean;
  societyCorrectionData: SocietyCorrection | null;
  showSocietyPopup: boolean;

  showCancelDailyMembershipPopup: boolean;
  showCancelDailyMembershipPopupData: CancelMembershipPreview | null;
  showMembershipSuccess: boolean;
}

export const initialHomeState: HomeState = {
  isInFocus: true,
  splashVideoFinished: false,

  updateFlag: 0,

  isUnservisable: false,
  unservicableTitle: null,
  unservicableMsg: null,

  isReferralShow: false,
  showWalkthrough: false,
  showTooltipFromReferral: true,

  regularItemData: null,
  showRegularItemModal: false,
  flashDlInfo: null,
  // Until that popup was closed, reward prices aren't explained while the money for them is short.
  canShowInsufficientRewardModal: true,

  ratingdata: null,
  ratingComponentVisible: false,
  newRatingPopup: 0,

  twoSlotData: null,
  showTwoSlotPopUp: false,
  societyCorrectionData: null,
  showSocietyPopup: false,

  showCancelDailyMembershipPopup: false,
  showCancelDailyMembershipPopupData: null,
  showMembershipSuccess: false,
};
