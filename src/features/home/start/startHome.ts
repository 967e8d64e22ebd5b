// Everything that Home does once when it opens.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { calculateDailyMembershipQtyAvailed } from '@/core/cart';
import { USP_HEADER_LOTTIE } from '@/core/config/AppUrls';
import { checkSize } from '@/core/logs/debugLog';
import { checkLoggingCondition } from '@/core/logs/debugLogAtStart';
import { FRESH, fetchAnimation } from '@/core/look/animations';
import { downloadLottieJson } from '@/core/look/fetchAnimations';
import { session } from '@/core/state/session';
import { askToNotify } from '@/platform/notifications';
import { UtilityManager } from '@/platform/utilityManager';
import { ActionCreators, selectAccessToken, selectCartLines } from '@/store';
import { loadLoginData } from '@/store/configuration';
import { checkLocationAndAccessToken } from '../delivery/newCustomer';
import { applyStoredData } from '../firstPage';
import { isSentToLogin } from '../guests';
import type { HomeVisit } from '../HomeVisit';
import { branchListner } from '../links/links';
import { getRatingData, isInSocietyData, tellNothingIsDue, twoSlotPopUpApi } from '../popups/checks';
import { followStore } from '../reactions';
import { sendToLogin, setAppStateListener } from '../refresh';
import {
  appInstallEvent,
  appLaunchConfig,
  applyRemoteValues,
  checkAppVersion,
  fetchRemoteData,
} from './configuration';
import { identifyDevice, reportIdentity } from './identity';
import { chooseSplash } from './splashChoice';

/** What has to wait until the first screen stands, in ms. The feed has the connection to itself until then. */
const timers: { after: number; onlyForCustomers?: true; run: (home: HomeVisit) => void }[] = [
  { after: 500, run: decideAboutLog },
  { after: 500, run: checkAppVersion },
  { after: 500, run: loadUspLottie },
  { after: 500, run: ({ store }) => reportIdentity(store) },
  { after: 500, onlyForCustomers: true, run: ({ store }) => void loadLoginData(store) },
  { after: 500, onlyForCustomers: true, run: getRatingData },
  { after: 500, onlyForCustomers: true, run: twoSlotPopUpApi },
  { after: 500, onlyForCustomers: true, run: fetchSubscriptionConstant },
  { after: 500, onlyForCustomers: true, run: fetchRemoteData },
  { after: 1000, onlyForCustomers: true, run: isInSocietyData },
  { after: 1000, run: applyRemoteValues },
  { after: 1000, run: chooseSplash },
  { after: 2000, onlyForCustomers: true, run: allowLoader },
  { after: 2000, onlyForCustomers: true, run: tellWhenNothingIsDue },
  { after: 2000, onlyForCustomers: true, run: appInstallEvent },
  { after: 3000, run: endSplash },
  { after: 3000, run: () => void askToNotify() },
  { after: 3000, run: () => void downloadLottieJson() },
];

/** Returns what to do when Home closes. */
export function startHome(home: HomeVisit): () => void {
  const { store } = home;
  applyStoredData(store);
  const identified = identifyDevice(store);
  if (isSentToLogin(home)) {
    // Home's timers end with it, and some guests never come further than the login screen.
    decideAboutLog(home);
    checkAppVersion(home);
    sendToLogin(home);
    session.isVideoFinished = true;
  } else {
    home.feed.open();
    identified.then(() => appLaunchConfig(home));
  }
  const stops = [followStore(home), setAppStateListener(home)];

  const accessToken = selectAccessToken(store.getState());
  if (accessToken) startForCustomer(home);
  store.dispatch(ActionCreators.drawerDataRequest(accessToken));
  branchListner(home);
  session.time ??= Date.now();

  for (const { after, onlyForCustomers, run } of timers) {
    if (accessToken || !onlyForCustomers) home.later(after, () => run(home));
  }
  return () => {
    for (const stop of stops) stop();
    home.close();
  };
}

function startForCustomer(home: HomeVisit): void {
  const { store } = home;
  const grams = calculateDailyMembershipQtyAvailed(selectCartLines(store.getState()));
  store.dispatch(ActionCreators.setDailyMembershipQuantityAvailed(grams));
  store.dispatch(ActionCreators.hideSubscriptionSnackBar());
  checkLocationAndAccessToken(home);

  UtilityManager.hideSplashScreen('HomeScreen');
  // After a picture there is no video to wait for.
  if (store.getState().appReducer.loginType === 0) home.later(100, () => allowLoader(home));

  if (store.getState().localReducer.firstLaunch) return;
  reportEvent('home-screen-view');
  store.dispatch(ActionCreators.setFirstLaunch());
}

function fetchSubscriptionConstant({ store }: HomeVisit): void {
  store.dispatch(ActionCreators.fetchSubscriptionConstant(selectAccessToken(store.getState())));
}

async function decideAboutLog({ store }: HomeVisit): Promise<void> {
  await checkSize();
  UtilityManager.getConfigValuesFromNative((text) => {
    const crash = {
      record: store.getState().appReducer.appCrashDetect,
      forget: () => store.dispatch(ActionCreators.setAppCrashState(false)),
    };
    checkLoggingCondition(configOf(text), crash);
  });
}

function configOf(text: string): { logging_keys?: string } {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

/** The root has fetched it already, unless the connection was slow. */
async function loadUspLottie({ store }: HomeVisit): Promise<void> {
  const animation = session.uspHeaderLottieJsonData ?? (await fetchAnimation(USP_HEADER_LOTTIE, FRESH));
  if (animation) store.dispatch(ActionCreators.setUspLottie(animation));
}

/** The overlay that shows progress may cover the screen from now on. */
function allowLoader({ store }: HomeVisit): void {
  store.dispatch(ActionCreators.showLoader());
}

function tellWhenNothingIsDue({ state }: HomeVisit): void {
  const { ratingdata, showTwoSlotPopUp, showSocietyPopup } = state.now;
  if (ratingdata?.Rating_list?.length === 0 && !showTwoSlotPopUp && !showSocietyPopup) tellNothingIsDue();
}

function endSplash({ state }: HomeVisit): void {
  state.set({ splashVideoFinished: true });
  session.isVideoFinished = true;
}
