import type { Routes } from '@/core/navigation';

export const loginRoutes: Routes<'NewLogin'> = {
  NewLogin: {
    load: async () => {
      const { NewLogin, firstPicture } = await import('./NewLogin');
      await firstPicture;
      return NewLogin;
    },
    options: { animation: 'none' },
    reloadsToHome: true,
  },
};
