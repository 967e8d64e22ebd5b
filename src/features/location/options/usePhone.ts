import { useEffect, useState } from 'react';
import type { Coordinates } from '@/core/records/address';
import { useWatched, watched } from '@/core/state/watched';
import { type Fix, readPosition } from '@/platform/position';
import { useAppStore } from '@/store';
import { findPhone } from '../lookup/phonePosition';
import { openMap } from '../map/openMap';

interface PhoneState {
  phone?: Fix;
  /** The customer waits to be shown where the phone is. */
  isLocating: boolean;
}

/** The phone's position, asked for ahead where that is allowed, and the ways from here to the map. */
export function usePhone(isFromUpdateProfile: boolean) {
  const store = useAppStore();
  const [state] = useState(() => watched<PhoneState>({ isLocating: false }));
  const { phone, isLocating } = useWatched(state, (now) => now);

  const stopLocating = () => state.set({ isLocating: false });

  useEffect(() => {
    readPosition().then((fix) => {
      if (typeof fix !== 'string') state.set({ phone: fix });
    });
    return () => state.set({ isLocating: false });
  }, [state]);

  const showMap = ({ latitude: lat, longitude: lon, accuracy }: Coordinates & Partial<Fix>) =>
    openMap(store, { mapProps: { lat, lon, accuracy, isFromUpdateProfile }, fromSearch: true });

  const goToPhone = async () => {
    if (phone) return showMap(phone);
    state.set({ isLocating: true });
    // A phone that may tell where it is, and doesn't know, ends it without a word.
    const found = await findPhone();
    if (!state.now.isLocating) return;
    stopLocating();
    if (found) showMap(found);
  };

  return { phone, isLocating, goToPhone, stopLocating, showMap };
}
