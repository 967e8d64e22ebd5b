import type { Routes } from '@/core/navigation';

const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;

export const cartRoutes: Routes<'Cart'> = {
  Cart: { load: onItsWay },
};
