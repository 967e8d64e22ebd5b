// Values that the service changes without a new release. Every value is JSON text, and a key may be absent.
import { exchange } from '@/platform/httpClient';
import { isIos } from '@/platform/os';
import { UtilityManager } from '@/platform/utilityManager';
import { timeSince } from '../time';
import { NO_INTERNET, SLOW_INTERNET } from './AppTexts';
import { settings } from './settings';

const splash = {
  splash_type: 0,
  default_splash_type: 0,
  splash_image_count: 10,
  splash_video_count: 11,
  splash_lottie_count: 13,
  splash_image_file: 'splash_screen_default',
  splash_video_file: 'splash_video',
  splash_lottie_file: '',
};

const DEFAULTS = {
  splash_common_constant: splash,
  splash_common_constant_ios: splash,
  show_new_login: { showLogin: 'old' },
  show_new_login_ios: { showLogin: 'old' },
  dynamic_app_icon: { icon_id: 'app_icon' },
  event_check: { flashdeal: true, extraParam: true, feedscroll: true },
  logging_keys: {
    tag: '',
    app_version: [],
    api_set: [],
    globally_enabled: false,
    user_id: [],
    max_file_size: 1000,
    delete_file: false,
  },
  delete_account: { android: false, ios: false },
  api_call_timeout: { society_api: 5000 },
  map_radius: { distance: 5000 },
  gpay_payu_ios: { enabled: false },
  internet_const: { no_internet_txt: NO_INTERNET, slow_internet_txt: SLOW_INTERNET },
  analytics_v1: { feedscroll: false, flashdealscroll: false, bannerscroll: false, widgettag: [] },
  enable_http_client: { android: true, ios: false },
};

type Texts = Record<string, string>;

let defaults: Texts = {};
let active: Texts = {};
let fetchedAt = 0;
let fetching: Promise<unknown> = Promise.resolve();

/** Done when no values are on their way. */
export async function configFetched(): Promise<void> {
  await fetching.catch(() => {});
}

/** Fetches the values, unless that was done less than `minimumFetchInterval` ms ago; says whether it did. */
export async function fetchConfig(minimumFetchInterval = 5000): Promise<boolean> {
  if (timeSince(fetchedAt) < minimumFetchInterval) return false;
  const values = fetchValues();
  fetching = values;
  await values;
  return true;
}

async function fetchValues(): Promise<void> {
  const { status, text } = await exchange(
    settings.remoteConfig,
    { method: 'GET', headers: {}, body: null },
    10000,
  );
  if (status !== 200) throw new Error(`The remote configuration answers ${status}`);
  active = textsOf(JSON.parse(text));
  fetchedAt = Date.now();
  keepForNextStart();
}

export function setDefaultFirebseConfig(): void {
  defaults = textsOf(DEFAULTS);
}

/** The text is empty when the key is absent; `readRemoteValue` spares most readers the difference. */
export function getRemoteValue(key: string): { text: string } {
  return { text: active[key] || defaults[key] || '' };
}

/** What the key holds, or the fallback when it is absent or damaged. */
export function readRemoteValue<T>(key: string, fallback: T): T {
  const { text } = getRemoteValue(key);
  if (!text) return fallback;
  try {
    return JSON.parse(text) ?? fallback;
  } catch {
    return fallback;
  }
}

function textsOf(values: object): Texts {
  return Object.fromEntries(
    Object.entries(values).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );
}

/** The splash and the debug log are decided before the next start has fetched anything. */
function keepForNextStart(): void {
  const splashKey = isIos ? 'splash_common_constant_ios' : 'splash_common_constant';
  UtilityManager.keepConfigValues({ rc_splash: active[splashKey], logging_keys: active.logging_keys });
}
