// What the remote configuration holds in the demo.
import { json, type Reply } from '../server.ts';
import { REMOTE_SALT } from '../signature.ts';
import { scenario } from '../world/scenario.ts';

/**
 * Both salt entries take the constant from signature.ts, so a change there reaches the app's
 * configuration as well.
 */
const values = {
  event_check: { flashdeal: true, extraParam: true, feedscroll: true },
  logging_keys: {
    tag: 'demo',
    app_version: [],
    api_set: [],
    globally_enabled: false,
    user_id: [],
    max_file_size: 1000,
    delete_file: false,
  },
  delete_account: { android: true, ios: true },
  api_call_timeout: { society_api: 5000 },
  map_radius: { distance: 5000 },
  gpay_payu_ios: { enabled: false },
  analytics_v1: {
    feedscroll: false,
    flashdealscroll: true,
    bannerscroll: true,
    widgettag: [],
    sessiontime: 1_800_000,
  },
  enable_http_client: { android: true, ios: false },
  network_logging: { user_id: [], device_id: [] },
  feed_threshold: 5,
  mini_feed_threshold: 1,
  search_feed_threshold: 1,
  max_vdo_size: 30_000,
  refresh_time: 600_000,
  trace_click: true,
  otp_salt_key: { key: REMOTE_SALT },
  otp_salt_key_new: { key: REMOTE_SALT },
};

/** A test changes values with `service.set({ remoteConfig: { refresh_time: 1000 } })`. */
export function remoteConfigPlace(): Reply {
  // The merge is shallow: a test that sets map_radius replaces that whole object, not single
  // fields in it. It happens on each call, so later changes of the scenario show. The headers
  // replace those of json altogether, which is why the content type is repeated, and no-store
  // keeps old values from being reused.
  return {
    ...json({ ...values, ...scenario.now.remoteConfig }),
    headers: { 'content-type': 'application/json', 'cache-control': 'no-store' },
  };
}
