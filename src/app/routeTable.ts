import { accountRoutes } from '@/account/routes';
import { browseRoutes } from '@/browse/routes';
import { cartRoutes } from '@/cart/routes';
import type { RouteName, Routes } from '@/core/navigation';
import { helpcentreRoutes } from '@/helpcentre/routes';
import { homeRoutes } from '@/home/routes';
import { locationRoutes } from '@/location/routes';
import { loginRoutes } from '@/login/routes';
import { membershipRoutes } from '@/membership/routes';
import { ordersRoutes } from '@/orders/routes';
import { paymentRoutes } from '@/payment/routes';
import { productRoutes } from '@/product/routes';
import { subscriptionsRoutes } from '@/subscriptions/routes';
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
