/*
 * Leads six routes to two screens: those for choosing a place or a map share `OnlyPlace`, the
 * other two `OnItsWay`. Each screen's code is imported only when a route's `load` is called.
 */
import type { Routes } from '@/core/navigation';

const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;
const onlyPlace = async () => (await import('./OnlyPlace')).OnlyPlace;

export const locationRoutes: Routes<
  | 'DeliveryLocationOptions'
  | 'GoogleMapComponent'
  | 'MapMyIndiaComponent'
  | 'UpdateAddress'
  | 'DeliveryLocationScreen'
  | 'WeDeliver'
> = {
  DeliveryLocationOptions: { load: onlyPlace },
  GoogleMapComponent: { load: onlyPlace },
  MapMyIndiaComponent: { load: onlyPlace },
  UpdateAddress: { load: onItsWay, reloadsToHome: true },
  DeliveryLocationScreen: { load: onlyPlace },
  WeDeliver: { load: onItsWay },
};
