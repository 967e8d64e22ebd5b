import type { Routes } from '@/core/navigation';

const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;

export const productRoutes: Routes<'PopUp'> = {
  PopUp: { load: onItsWay, reloadsToHome: true },
};
