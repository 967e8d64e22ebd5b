// Who this phone is to the service: its own id, the advertising id, and the id of this install. Each is made once and
// then kept.
import { deliver } from '@/core/analytics/services';
import { getDefaultAdvId, setUniqueId } from '@/core/api/headers';
import { getRemoteValue } from '@/core/config/remoteConfig';
import { UserDataHolder } from '@/core/UserDataHolder';
import { deviceId } from '@/platform/deviceInfo';
import { sha256 } from '@/platform/digest';
import { UtilityManager } from '@/platform/utilityManager';
import { ActionCreators, type Store, selectUser } from '@/store';

export async function identifyDevice(store: Store): Promise<void> {
  setPhoneId(store);
  // An install whose id can't be made now makes it at its next start.
  await Promise.all([setUuId(store).catch(() => {}), setAdvId(store)]);
}

function setPhoneId(store: Store): void {
  const { uniqueID } = store.getState().appReducer;
  if (!uniqueID && deviceId) store.dispatch(ActionCreators.setUniqueID(deviceId));
  setUniqueId(uniqueID || deviceId);
}

async function setAdvId(store: Store): Promise<void> {
  const known = store.getState().appReducer.advId;
  const advId = known || (await UtilityManager.getAdvertisingId()).advertisingId || getDefaultAdvId();
  UserDataHolder.userData.advId = advId;
  if (!known) store.dispatch(ActionCreators.setAdvId(advId));
}

async function setUuId(store: Store): Promise<void> {
  const known = store.getState().appReducer.uuId;
  const uuId = known || (await newInstallId());
  UserDataHolder.userData.uuId = uuId;
  if (!known) store.dispatch(ActionCreators.setUuId(uuId));
}

/** Reports belong to this install, and to the customer who is signed in. */
export function reportIdentity(store: Store): void {
  const userId = selectUser(store.getState())?.user_id;
  if (userId) deliver('Firebase', 'setUserId', { userId: String(userId) });
  deliver('Firebase', 'setUserProperty', { uuid: UserDataHolder.userData.uuId });
}

async function newInstallId(): Promise<string> {
  const random = Math.ceil(Math.random() * 1_000_000);
  return sha256(`${new Date()}${JSON.stringify(getRemoteValue('uuid_key'))}${random}`);
}
