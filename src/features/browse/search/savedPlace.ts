import { type RootState, selectAddress } from '@/store';

/** Where the customer lives. A guest lives nowhere: 0 and 0. */
export function savedPlace(state: RootState) {
  const { latitude, longitude } = selectAddress(state) ?? {};
  return {
    latitude: Number.parseFloat(String(latitude)) || 0,
    longitude: Number.parseFloat(String(longitude)) || 0,
  };
}
