import type { Routes } from '@/core/navigation';

const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;

export const paymentRoutes: Routes<'Payment' | 'RateUs'> = {
  Payment: { load: onItsWay },
  RateUs: { load: onItsWay, reloadsToHome: true },
};
