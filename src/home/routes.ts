import type { Routes } from '@/core/navigation';

const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;

export const homeRoutes: Routes<'Home'> = {
  Home: { load: onItsWay },
};
