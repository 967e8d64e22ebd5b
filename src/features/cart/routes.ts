import type { Routes } from '@/core/navigation';

export const cartRoutes: Routes<'Cart'> = {
  Cart: { load: async () => (await import('./Cart')).Cart },
};
