import type { Routes } from '@/core/navigation';

export const cartRoutes: Routes<'Cart' | 'RateUs'> = {
  Cart: { load: async () => (await import('./Cart')).Cart },
  RateUs: { load: async () => (await import('./orderPlaced/OrderPlaced')).OrderPlaced, reloadsToHome: true },
};
