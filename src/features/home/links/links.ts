// Links from outside that open the app.
import { type BranchLinkData, BranchLinking, NavLinking, onLinkOpened } from '@/core/links';
import { ActionCreators, selectAccessToken, selectCart } from '@/store';
import type { HomeVisit } from '../HomeVisit';
import { setOrderData } from './webCart';

/** From the first one on, links to the web site are left alone until the app starts anew. */
let branchLinkClicked = false;

/** Goes on when Home has gone: a guest who signs in may open a link meanwhile. */
export function branchListner(home: HomeVisit): void {
  onLinkOpened((link) => {
    const webLink = link['+non_branch_link'];
    if (link['+clicked_branch_link']) openBranchLink(home, link);
    else if (webLink) deeplinkWithfocus(home, webLink);
  });
}

function openBranchLink(home: HomeVisit, link: BranchLinkData): void {
  const { store } = home;
  const { access_token, user_id, cart_id, referralCode, productId } = link;
  branchLinkClicked = true;
  if (!selectAccessToken(store.getState()) && access_token && user_id && cart_id) {
    setOrderData(home, { access_token, user_id, cart_id });
  } else if (referralCode) {
    store.dispatch(ActionCreators.setReferralCode(referralCode));
    store.dispatch(ActionCreators.setReferralProductId(productId ?? 0));
  } else {
    // Before Home was in front, there is nothing yet to open a screen above.
    setTimeout(() => BranchLinking(link, contextOf(home)), home.homeWasFocused ? 0 : 800);
  }
}

function deeplinkWithfocus(home: HomeVisit, link: string): void {
  setTimeout(() => {
    if (!branchLinkClicked) NavLinking(link, contextOf(home));
  }, 1200);
}

function contextOf({ store }: HomeVisit) {
  return { accessToken: selectAccessToken(store.getState()), cart: selectCart(store.getState()) };
}
