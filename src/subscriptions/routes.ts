/*
 * Ties the four subscription routes to one and the same screen, whose code is imported only when a
 * route loads. Subscription pages are told apart by their prodId.
 */
import type { Routes } from '@/core/navigation';

const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;

export const subscriptionsRoutes: Routes<
  'MySubscription' | 'Subscription' | 'ActiveSubscription' | 'PauseSubscriptionScreen'
> = {
  MySubscription: { load: onItsWay },
  Subscription: { load: onItsWay, getId: (params) => params.prodId, reloadsToHome: true },
  ActiveSubscription: { load: onItsWay, reloadsToHome: true },
  PauseSubscriptionScreen: { load: onItsWay, reloadsToHome: true },
};
