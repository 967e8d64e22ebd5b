import { IS_TEST_MODE_ON } from '../config/AppUrls';
import { readRemoteValue } from '../config/remoteConfig';

type Id = string | number | null | undefined;

/** Whether the testers' viewers are offered: in test builds, and to the listed people and phones. */
export function networkLoggingEnable(userId: Id, deviceId: Id): boolean {
  const { user_id, device_id } = readRemoteValue<{ user_id?: Id[]; device_id?: Id[] }>('network_logging', {});
  return IS_TEST_MODE_ON || Boolean(user_id?.includes(userId) || device_id?.includes(deviceId));
}
