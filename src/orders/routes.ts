/*
 * Both order screens load one placeholder; the details are told apart by their order id.
 */
import type { Routes } from '@/core/navigation';

const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;

export const ordersRoutes: Routes<'Orders' | 'Order Details'> = {
  Orders: { load: onItsWay },
  'Order Details': { load: onItsWay, getId: (params) => params.selectedOrderId, reloadsToHome: true },
};
