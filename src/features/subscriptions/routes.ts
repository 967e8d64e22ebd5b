import type { Routes } from '@/core/navigation';

export const subscriptionsRoutes: Routes<
  'MySubscription' | 'Subscription' | 'ActiveSubscription' | 'PauseSubscriptionScreen'
> = {
  MySubscription: { load: async () => (await import('./mine/MySubscription')).MySubscription },
  Subscription: {
    load: async () => (await import('./subscribe/SubscribeProduct')).SubscribeProduct,
    // Text when a link has opened it.
    getId: ({ prodId }) => Number(prodId) || undefined,
    reloadsToHome: true,
  },
  ActiveSubscription: {
    load: async () => (await import('./subscribe/ActiveSubscription')).ActiveSubscription,
    reloadsToHome: true,
  },
  PauseSubscriptionScreen: {
    load: async () => (await import('./holiday/PauseSubscriptionScreen')).PauseSubscriptionScreen,
    reloadsToHome: true,
  },
};
