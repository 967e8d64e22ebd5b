// What screens of every kind use: address texts, time stamps, hand-offs to other apps, sizes, the two routers.
import { IS_TEST_MODE_ON } from './AppUrls';
import type { DrawerData } from './records/menu';
import type { CartLine } from './records/product';
import { readRemoteValue } from './remoteConfig';

export * from './actionRouters';
export * from './address';
export * from './handOffs';
export * from './sizes';
export * from './time';

type Id = string | number | null | undefined;

/** Whether the testers' viewers are offered: in test builds, and to the listed people and phones. */
export function networkLoggingEnable(userId: Id, deviceId: Id): boolean {
  const { user_id, device_id } = readRemoteValue<{ user_id?: Id[]; device_id?: Id[] }>('network_logging', {});
  return IS_TEST_MODE_ON || Boolean(user_id?.includes(userId) || device_id?.includes(deviceId));
}

/** Whether the cart holds something from a flash deal. */
export function isFlashDealAvailable(cartItems: Record<string, CartLine> | null | undefined): boolean {
  return Object.values(cartItems ?? {}).some(({ item }) => Boolean(item?.normal_product || item?.flashIcon));
}

export function getConsumerInfo(answer: DrawerData | null | undefined) {
  return answer?.consumer_info;
}
