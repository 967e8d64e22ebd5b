import type { RouteName, Routes } from '@/core/navigation';
import { accountRoutes } from '@/features/account/routes';
import { browseRoutes } from '@/features/browse/routes';
import { cartRoutes } from '@/features/cart/routes';
import { helpcentreRoutes } from '@/features/helpcentre/routes';
import { homeRoutes } from '@/features/home/routes';
import { locationRoutes } from '@/features/location/routes';
import { loginRoutes } from '@/features/login/routes';
import { membershipRoutes } from '@/features/membership/routes';
import { ordersRoutes } from '@/features/orders/routes';
import { paymentRoutes } from '@/features/payment/routes';
import { productRoutes } from '@/features/product/routes';
import { subscriptionsRoutes } from '@/features/subscriptions/routes';
import { appRoutes } from './routes';

/** What is behind each name of `RouteParams`. */
export const routeTable: Routes<RouteName> = {
  ...appRoutes,
  ...homeRoutes,
  ...loginRoutes,
  ...locationRoutes,
  ...browseRoutes,
  ...productRoutes,
  ...cartRoutes,
  ...paymentRoutes,
  ...ordersRoutes,
  ...subscriptionsRoutes,
  ...accountRoutes,
  ...membershipRoutes,
  ...helpcentreRoutes,
};
