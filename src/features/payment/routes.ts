import type { Routes } from '@/core/navigation';

export const paymentRoutes: Routes<'Payment'> = {
  // Whoever opens it anew starts anew: what another opener has begun stays below.
  Payment: {
    load: async () => (await import('./Payment')).Payment,
    getId: ({ askedBy, amt }) => `${askedBy} ${amt}`,
    // Without its opener it knows neither the sum nor what the money is for.
    reloadsToHome: true,
  },
};
