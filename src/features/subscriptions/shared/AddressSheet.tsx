import type { AddressReturnParams, MapScreenParams } from '@/core/navigation';
import { CompleteAddress, usePlaceFromMap } from '@/features/location';

interface AddressSheetProps {
  /** Where the map shall come back to. */
  opener: Pick<MapScreenParams, 'fromSubs' | 'isFromMySubs' | 'prodId'>;
  /** What it has come back with, if it has. */
  params?: AddressReturnParams;
  isAsked: boolean;
  close: () => void;
  onSaved?: () => void;
}

/** Opens when the service wants a complete address, and when the map has come back with a point for one. */
export function AddressSheet({ opener, params, isAsked, close, onSaved }: AddressSheetProps) {
  const [place, placeDone] = usePlaceFromMap(params);
  if (!place && !isAsked) return null;
  const end = () => {
    close();
    placeDone();
  };
  return (
    <CompleteAddress
      opener={opener}
      place={place}
      onClose={end}
      onSaved={() => {
        end();
        onSaved?.();
      }}
    />
  );
}
