/*
 * Fetches the code of Home only when its route is loaded.
 */
import type { Routes } from '@/core/navigation';

export const homeRoutes: Routes<'Home'> = {
  Home: { load: async () => (await import('./Home')).Home },
};
