import type { PlatformSwitch } from './records/config';

interface UserData {
  /** Advertising id. */
  advId?: string;
  /** Install id. */
  uuId?: string;
  versionCode?: number;
  /** Of the delivery partner. */
  zone_id?: number;
  zone_polygon_id?: number;
}

interface Holder {
  userData: UserData;
  /** The user id that the phone last confirmed as saved. */
  savedUserdIdInPrefs: string;
  /** Whether reads that get no answer in time are repeated; on iOS they never are. */
  enable_http_client?: PlatformSwitch;
}

/** Who and what is calling, for headers, analytics and the debug log. Home fills it; it starts empty at each launch. */
export const UserDataHolder: Holder = {
  userData: {},
  savedUserdIdInPrefs: '',
  enable_http_client: { android: true, ios: false },
};
