import { useEffect, useRef, useState } from 'react';
import type { Coordinates } from '@/core/records/address';
import { type Fix, readPosition } from '@/platform/position';
import { useAppStore } from '@/store';
import { findPhone } from '../lookup/phonePosition';
import { openMap } from '../map/openMap';

/** The phone's position, asked for ahead where that is allowed, and the ways from here to the map. */
export function usePhone(isFromUpdateProfile: boolean) {
  const store = useAppStore();
  const [phone, setPhone] = useState<Fix>();
  const [isLocating, setLocating] = useState(false);
  const isOpen = useRef(true);

  useEffect(() => {
    isOpen.current = true;
    readPosition().then((fix) => {
      if (isOpen.current && typeof fix !== 'string') setPhone(fix);
    });
    return () => {
      isOpen.current = false;
    };
  }, []);

  const showMap = ({ latitude: lat, longitude: lon, accuracy }: Coordinates & Partial<Fix>) =>
    openMap(store, { mapProps: { lat, lon, accuracy, isFromUpdateProfile }, fromSearch: true });

  const goToPhone = async () => {
    if (phone) return showMap(phone);
    setLocating(true);
    // A phone that may tell where it is, and doesn't know, ends it without a word.
    const found = await findPhone();
    setLocating(false);
    if (isOpen.current && found) showMap(found);
  };

  return { phone, isLocating, goToPhone, showMap };
}
