import type { Routes } from '@/core/navigation';

const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;

export const membershipRoutes: Routes<'Refer Your Neighbor' | 'ReferEarning' | 'Lumenova'> = {
  'Refer Your Neighbor': { load: onItsWay },
  ReferEarning: { load: onItsWay },
  Lumenova: { load: onItsWay },
};
