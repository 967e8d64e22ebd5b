import type { Routes } from '@/core/navigation';

const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;

export const locationRoutes: Routes<
  | 'DeliveryLocationOptions'
  | 'GoogleMapComponent'
  | 'MapMyIndiaComponent'
  | 'UpdateAddress'
  | 'DeliveryLocationScreen'
  | 'WeDeliver'
> = {
  DeliveryLocationOptions: { load: onItsWay },
  GoogleMapComponent: { load: onItsWay },
  MapMyIndiaComponent: { load: onItsWay },
  UpdateAddress: { load: onItsWay, reloadsToHome: true },
  DeliveryLocationScreen: { load: onItsWay },
  WeDeliver: { load: onItsWay },
};
