import type { Routes } from '@/core/navigation';

export const ordersRoutes: Routes<'Orders' | 'Order Details'> = {
  Orders: { load: async () => (await import('./list/Orders')).Orders, next: 'Order Details' },
  'Order Details': {
    load: async () => (await import('./detail/OrderDetail')).OrderDetail,
    getId: (params) => params.selectedOrderId,
    reloadsToHome: true,
  },
};
