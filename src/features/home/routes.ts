import type { Routes } from '@/core/navigation';
import { Home } from './Home';

export const homeRoutes: Routes<'Home'> = {
  // It is part of every start, so its code comes with the app itself.
  Home: { load: async () => Home },
};
