import type { Routes } from '@/core/navigation';

const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;

export const loginRoutes: Routes<'NewLogin'> = {
  NewLogin: { load: onItsWay, options: { animation: 'none' }, reloadsToHome: true },
};
