/*
 * Fetches the login screen's code on demand and shows it without animation.
 */
import type { Routes } from '@/core/navigation';

export const loginRoutes: Routes<'NewLogin'> = {
  NewLogin: {
    load: async () => (await import('./NewLogin')).NewLogin,
    options: { animation: 'none' },
    reloadsToHome: true,
  },
};
