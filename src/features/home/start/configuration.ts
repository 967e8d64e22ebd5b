// What the service lets this version of the app do, asked for at the start.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { getVersionCode, getVersionName } from '@/core/api/headers';
import {
  configFetched,
  fetchConfig,
  readRemoteValue,
  setDefaultFirebseConfig,
} from '@/core/config/remoteConfig';
import type { PlatformSwitch } from '@/core/records/config';
import { UserDataHolder } from '@/core/UserDataHolder';
import { deleteVideoFile } from '@/core/videoCache';
import { os } from '@/platform/os';
import { UtilityManager } from '@/platform/utilityManager';
import { ActionCreators, type Store, selectAccessToken, selectRemoteConstants } from '@/store';
import { loadAppLaunchConfig } from '@/store/configuration';
import type { HomeVisit } from '../HomeVisit';

export async function appLaunchConfig({ store }: HomeVisit): Promise<void> {
  const config = await loadAppLaunchConfig(store);
  if (!config) return;
  applyRemoteConstants(store);
  if (config.data?.login_popup_title) {
    store.dispatch(ActionCreators.hasMembership(config.launch_checks?.is_member ?? false));
  }
}

/** When a wallet runs low, and whether there is an inbox. */
function applyRemoteConstants(store: Store): void {
  const { AppInbox, MinWalletAmount, RewardMinWalletAmount } = selectRemoteConstants(store.getState());
  store.dispatch(ActionCreators.toggleAppInbox(AppInbox ?? {}));
  if (MinWalletAmount === undefined && RewardMinWalletAmount === undefined) return;
  store.dispatch(ActionCreators.minValueWallet(MinWalletAmount?.toString()));
  store.dispatch(ActionCreators.rewardMinValueWallet(RewardMinWalletAmount?.toString()));
}

/** The service counts versions from 10000 on. */
export function checkAppVersion({ store }: HomeVisit): void {
  UtilityManager.getVersionCode((code) => {
    UserDataHolder.userData.versionCode = code;
    const update_info = { version_code: 10000 + code, client: os };
    const accessToken = selectAccessToken(store.getState());
    store.dispatch(ActionCreators.fetchAppVersionRequest({ body: { update_info }, accessToken }));
  });
}

export function fetchRemoteData(): void {
  setDefaultFirebseConfig();
  fetchConfig(300).catch(() => {});
}

/** Once they have come, however slow the line is; what can't be had now has its defaults. */
export async function applyRemoteValues(home: HomeVisit): Promise<void> {
  await configFetched();
  loadTransportSwitch(home);
  deleteVideos(home);
}

function loadTransportSwitch({ store }: HomeVisit): void {
  const wanted = readRemoteValue<PlatformSwitch | null>('enable_http_client', null);
  if (!wanted) return;
  UserDataHolder.enable_http_client = wanted;
  store.dispatch(ActionCreators.setHttpClientFlag(wanted));
}

/** Keeps the videos on the phone below what the service allows. */
function deleteVideos({ store }: HomeVisit): void {
  const most = readRemoteValue('max_vdo_size', 30000);
  deleteVideoFile(store.getState().appReducer.videoDetails, most, false, (change) =>
    store.dispatch(ActionCreators.setVdoCacheDetails(change)),
  );
}

/** Remembers the version that runs, and reports the first one. */
export function appInstallEvent({ store }: HomeVisit): void {
  const { installInfo } = store.getState().appReducer;
  const vc = getVersionCode();
  const vn = getVersionName();
  if (!vc || !vn || installInfo?.vn === vn) return;
  const time = new Date().toDateString();
  store.dispatch(ActionCreators.updateInstallInfo({ vn, vc, time }));
  if (installInfo) return;
  const before = { lastVC: '', lastVN: '', lastTime: '' };
  reportEvent('App_Install', { type: 'App_Install', vCode: vc, vName: vn, time, ...before });
}
