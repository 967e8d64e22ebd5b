// One visit to Home: what its operations and its views share.
import type { SocietyCorrection } from '@/core/records/address';
import type { PreferencePopup } from '@/core/records/cart';
import type { FlashDealInfo } from '@/core/records/feed';
import type { CancelMembershipPreview } from '@/core/records/membership';
import type { RatingData } from '@/core/records/order';
import type { ProductItem } from '@/core/records/product';
import { type Watched, watched } from '@/core/state/watched';
import type { RegularProductOffer } from '@/features/product';
import type { Store } from '@/store';
import { createFeedVisit, type FeedVisit } from './feed/FeedVisit';
import { isAskedEarly } from './firstPage';

export interface HomeVisit {
  store: Store;
  state: Watched<HomeState>;
  feed: FeedVisit;
  /** It has been the screen in front since it opened. */
  homeWasFocused: boolean;
  /** It has been left since it opened, or its guest was sent to the sign-in. */
  homeBlurred: boolean;
  /** With new slots, address, partner and menu are asked for again. */
  reloadDetailsOnSlots: boolean;
  /** The last answer about the address was that nobody delivers there, and the customer knows. */
  toldUnserved: boolean;
  /** A timer that ends with Home. */
  later(delay: number, action: () => void): void;
  close(): void;
}

export type HomeState = typeof initialHomeState;

/** `updateFlag` of an update without which the app can't go on. */
export const FORCE_UPDATE = 2;

export const initialHomeState = {
  isInFocus: true,
  /** The splash is over: from now on popups may show. */
  splashVideoFinished: false,

  updateFlag: 0,

  isUnservisable: false,
  unservicableTitle: null as string | null,
  unservicableMsg: null as string | null,

  isReferralShow: false,
  showWalkthrough: false,
  showTooltipFromReferral: true,

  /** The product itself, or the service's offer in its place. */
  regularItemData: null as ProductItem | RegularProductOffer | null,
  showRegularItemModal: false,
  flashDlInfo: null as FlashDealInfo | null,
  /** Until that popup was closed, reward prices aren't explained while the money for them is short. */
  canShowInsufficientRewardModal: true,

  ratingdata: null as RatingData | null,
  isRatingDue: false,

  twoSlotData: null as PreferencePopup | null,
  showTwoSlotPopUp: false,
  societyCorrectionData: null as SocietyCorrection | null,
  showSocietyPopup: false,

  showCancelDailyMembershipPopup: false,
  showCancelDailyMembershipPopupData: null as CancelMembershipPreview | null,
  showMembershipSuccess: false,
};

let prepared: HomeVisit | undefined;

/** Takes a page that was asked for early before there is a screen, which can then be drawn with it at once. */
export async function prepareHome(store: Store): Promise<void> {
  if (!isAskedEarly()) return;
  prepared = createHomeVisit(store);
  await prepared.feed.open();
}

export function openHome(store: Store): HomeVisit {
  const home = prepared ?? createHomeVisit(store);
  prepared = undefined;
  return home;
}

export function createHomeVisit(store: Store): HomeVisit {
  const timers = new Set<ReturnType<typeof setTimeout>>();
  return {
    store,
    state: watched(initialHomeState),
    feed: createFeedVisit(store),
    homeWasFocused: false,
    homeBlurred: false,
    reloadDetailsOnSlots: true,
    toldUnserved: false,
    later(delay, action) {
      const timer = setTimeout(() => {
        timers.delete(timer);
        action();
      }, delay);
      timers.add(timer);
    },
    close() {
      for (const timer of timers) clearTimeout(timer);
    },
  };
}
