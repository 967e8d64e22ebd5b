import type { Routes } from '@/core/navigation';

const map = async () => (await import('./map/MapScreen')).MapScreen;

export const locationRoutes: Routes<
  | 'DeliveryLocationOptions'
  | 'GoogleMapComponent'
  | 'MapMyIndiaComponent'
  | 'UpdateAddress'
  | 'DeliveryLocationScreen'
  | 'WeDeliver'
> = {
  DeliveryLocationOptions: {
    load: async () => (await import('./options/DeliveryLocationOptions')).DeliveryLocationOptions,
  },
  GoogleMapComponent: { load: map, reloadsToHome: true },
  MapMyIndiaComponent: { load: map, reloadsToHome: true },
  UpdateAddress: {
    load: async () => (await import('./address/UpdateAddress')).UpdateAddress,
    reloadsToHome: true,
  },
  DeliveryLocationScreen: {
    load: async () => (await import('./address/DeliveryLocationScreen')).DeliveryLocationScreen,
  },
  WeDeliver: { load: async () => (await import('./areas/WeDeliver')).WeDeliver },
};
