import { useState } from 'react';
import type { AddressReturnParams } from '@/core/navigation';

/**
 * The point that the map has just saved for this screen, whose address is still to be completed, and the way to have
 * done with it: each return from the map counts once. Takes the screen's `route.params`.
 */
export function usePlaceFromMap(
  params: AddressReturnParams | undefined,
): [place: AddressReturnParams | undefined, done: () => void] {
  const [last, setLast] = useState<AddressReturnParams>();
  const isNew = params?.fromAddress && params !== last;
  return [isNew ? params : undefined, () => setLast(params)];
}
