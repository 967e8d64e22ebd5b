// What screens of every kind use: address texts, time stamps, hand-offs to other apps, sizes, the two routers.
import type { DrawerData } from './records/menu';
import type { CartLine } from './records/product';

export * from './actionRouters';
export * from './address';
export * from './handOffs';
export * from './sizes';
export * from './testers';
export * from './time';

/** Whether the cart holds something from a flash deal. */
export function isFlashDealAvailable(cartItems: Record<string, CartLine> | null | undefined): boolean {
  return Object.values(cartItems ?? {}).some(({ item }) => Boolean(item?.normal_product || item?.flashIcon));
}

export function getConsumerInfo(answer: DrawerData | null | undefined) {
  return answer?.consumer_info;
}
