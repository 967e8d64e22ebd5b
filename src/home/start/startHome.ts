// Everything that Home does once when it opens.

import { IS_TEST_MODE_ON, USP_HEADER_LOTTIE } from '@/core/AppUrls';
import { AnalyticsEvent } from '@/core/analytics/AnalyticsEvent';
import { downloadLottieJson, fetchAnimation } from '@/core/animations';
import { calculateDailyMembershipQtyAvailed } from '@/core/cart';
import { checkSize } from '@/core/debugLog';
import { checkLoggingCondition } from '@/core/debugLogAtStart';
import { session } from '@/core/session';
import { UserDataHolder } from '@/core/UserDataHolder';
import { askToNotify } from '@/platform/notifications';
import { UtilityManager } from '@/platform/utilityManager';
import { ActionCreators, type Store, selectAccessToken, selectCartLines, selectUser } from '@/store';
import type { Home } from '../createHome';
import { checkLocationAndAccessToken, isInSocietyData } from '../delivery/newCustomer';
import { askEarly } from '../feed/createFeed';
import { branchListner } from '../links/links';
import { getRatingData, tellNothingIsDue, twoSlotPopUpApi } from '../popups/checks';
import { followStore } from '../reactions';
import { isSentToLogin, sendToLogin, setAppStateListener } from '../refresh';
import {
  appInstallEvent,
  appLaunchConfig,
  checkAppVersion,
  deleteVideos,
  fetchRemoteData,
  loadTransportSwitch,
  loginData,
} from './configuration';
import { identifyDevice, reportIdentity } from './identity';
import { chooseSplash } from './splashChoice';

/** What has to wait until the first screen stands, in ms. The feed has the connection to itself until then. */
const timers: { after: number; onlyForCustomers?: true; run: (home: Home) => void }[] = [
  { after: 500, run: decideAboutLog },
  { after: 500, run: checkAppVersion },
  { after: 500, run: loadUspLottie },
  { after: 500, run: reportIdentity },
  { after: 500, onlyForCustomers: true, run: loginData },
  { after: 500, onlyForCustomers: true, run: getRatingData },
  { after: 500, onlyForCustomers: true, run: twoSlotPopUpApi },
  { after: 500, onlyForCustomers: true, run: fetchSubscriptionConstant },
  { after: 500, onlyForCustomers: true, run: fetchRemoteData },
  { after: 1000, onlyForCustomers: true, run: isInSocietyData },
  { after: 1000, run: loadTransportSwitch },
  { after: 1000, run: deleteVideos },
  { after: 1000, run: chooseSplash },
  { after: 2000, onlyForCustomers: true, run: allowLoader },
  { after: 2000, onlyForCustomers: true, run: tellWhenNothingIsDue },
  { after: 2000, onlyForCustomers: true, run: appInstallEvent },
  { after: 3000, run: endSplash },
  { after: 3000, run: () => void askToNotify() },
  { after: 3000, run: () => void downloadLottieJson() },
];

/** A customer's first page is on its way while React still draws the screen for it. */
export function startEarly(store: Store): void {
  // Testers may have chosen another address, which isn't set yet.
  if (IS_TEST_MODE_ON || !selectAccessToken(store.getState())) return;
  // The stored user and switches are put in place before the feed is asked for. `startHome`
  // repeats this step and the next, since this function may have returned before them.
  applyStoredData({ store });
  identifyDevice({ store });
  askEarly(store);
}

/** Returns what to do when Home closes. */
export function startHome(home: Home): () => void {
  const { store } = home;
  applyStoredData(home);
  // Kept as a promise, so that the start goes on meanwhile; of the steps here only
  // `appLaunchConfig` waits for it.
  const identified = identifyDevice(home);
  // Whoever is sent to the login gets neither feed nor launch configuration from here, but the
  // rest still runs: listeners, drawer data and timers.
  if (isSentToLogin(home)) sendToLogin(home);
  else {
    home.feed.reload();
    identified.then(() => appLaunchConfig(home));
  }
  // Each gives back the way to undo it, which the function returned below calls.
  const stops = [followStore(home), setAppStateListener(home)];

  // Read once: the timers are chosen by the token of this moment, so a sign-in after it doesn't
  // add the customer's ones.
  const accessToken = selectAccessToken(store.getState());
  if (accessToken) startForCustomer(home, accessToken);
  store.dispatch(ActionCreators.drawerDataRequest(accessToken));
  branchListner(home);
  // A time that is set already stays, so opening Home again doesn't move it.
  session.time ??= Date.now();

  // Without a token the entries marked `onlyForCustomers` are skipped: of those at 500 ms a guest
  // gets the first four, of those at 2000 ms none.
  for (const { after, onlyForCustomers, run } of timers) {
    if (accessToken || !onlyForCustomers) home.later(after, () => run(home));
  }
  return () => {
    // The listeners are undone before `home.close` runs.
    for (const stop of stops) stop();
    home.close();
  };
}

/**
 * Runs within `startHome`, before the timers are set. Two ways lead to `allowLoader`: with a
 * `loginType` of 0 it is called after 100 ms already, and for each customer the timer at 2000 ms
 * calls it, then perhaps for the second time.
 */
function startForCustomer(home: Home, accessToken: string): void {
  const { store } = home;
  // Follows from the cart lines as they stand at this moment; a later change of the cart isn't
  // seen here.
  const grams = calculateDailyMembershipQtyAvailed(selectCartLines(store.getState()));
  store.dispatch(ActionCreators.setDailyMembershipQuantityAvailed(grams));
  store.dispatch(ActionCreators.hideSubscriptionSnackBar());
  checkLocationAndAccessToken(home);

  UtilityManager.hideSplashScreen('HomeScreen');
  // After a picture there is no video to wait for.
  if (store.getState().appReducer.loginType === 0) home.later(100, () => allowLoader(home));

  // With `firstLaunch` set in the store the view isn't reported; otherwise the report goes out
  // first and `setFirstLaunch` follows.
  if (store.getState().localReducer.firstLaunch) return;
  AnalyticsEvent('home-screen-view', accessToken);
  store.dispatch(ActionCreators.setFirstLaunch());
}

/**
 * Takes the token when the timer fires, not the one that `startHome` read half a second before.
 */
function fetchSubscriptionConstant({ store }: Home): void {
  store.dispatch(ActionCreators.fetchSubscriptionConstant(selectAccessToken(store.getState())));
}

/**
 * Copies from the store to objects outside it. It asks for no more than `store`, so that
 * `startEarly` can call it before there is a Home.
 */
function applyStoredData({ store }: Pick<Home, 'store'>): void {
  session.userTokenData = selectUser(store.getState());
  const { enable_http_client } = store.getState().appReducer;
  // Merged, not replaced: the store wins where both have a switch, and the others stay. `{ a: 1,
  // b: 1 }` held and `{ b: 0 }` stored give `{ a: 1, b: 0 }`; an undefined value in the store
  // changes nothing.
  UserDataHolder.enable_http_client = { ...UserDataHolder.enable_http_client, ...enable_http_client };
}

async function decideAboutLog({ store }: Home): Promise<void> {
  await checkSize();
  UtilityManager.getConfigValuesFromNative((text) => {
    // `record` is read when the native side answers, not when it is asked. Clearing it is left to
    // `checkLoggingCondition`, through `forget`.
    const crash = {
      record: store.getState().appReducer.appCrashDetect,
      forget: () => store.dispatch(ActionCreators.setAppCrashState(false)),
    };
    checkLoggingCondition(configOf(text), crash);
  });
}

/**
 * Broken JSON ends in the `catch`, and the text `null` parses to null, which `??` turns into `{}`.
 * So the caller can read a key without a check.
 */
function configOf(text: string): { logging_keys?: string } {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

/** The root has fetched it already, unless the connection was slow. */
async function loadUspLottie({ store }: Home): Promise<void> {
  const animation = session.uspHeaderLottieJsonData ?? (await fetchAnimation(USP_HEADER_LOTTIE));
  if (animation) store.dispatch(ActionCreators.setUspLottie(animation));
}

/** The overlay that shows progress may cover the screen from now on. */
function allowLoader({ store }: Home): void {
  store.dispatch(ActionCreators.showLoader());
}

/**
 * Quiet until the rating list has come, because an undefined length isn't 0. One entry in the
 * list, or either pop-up, keeps it quiet too. It looks once, 1.5 s after `getRatingData` and
 * `twoSlotPopUpApi` were started.
 */
function tellWhenNothingIsDue({ state }: Home): void {
  const { ratingdata, showTwoSlotPopUp, showSocietyPopup } = state.now;
  if (ratingdata?.Rating_list?.length === 0 && !showTwoSlotPopUp && !showSocietyPopup) tellNothingIsDue();
}

/**
 * Marks the end twice: in the state of this Home, and in `session`, which doesn't belong to a
 * single Home.
 */
function endSplash({ state }: Home): void {
  state.set({ splashVideoFinished: true });
  session.isVideoFinished = true;
}
