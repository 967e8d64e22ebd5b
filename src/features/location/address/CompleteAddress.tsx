import { useLater } from '@/components/pages/useLater';
import type { AddressReturnParams, MapScreenParams } from '@/core/navigation';

export interface CompleteAddressProps {
  /** Where the map shall come back to. */
  opener: Pick<MapScreenParams, 'fromCart' | 'fromSubs' | 'isFromMySubs' | 'prodId'>;
  /** What it has come back with, to be completed. Without it there is only the way to the map. */
  place?: AddressReturnParams;
  /** The customer closes it, or goes to the map. */
  onClose: () => void;
  /** The service has taken the address. */
  onSaved: () => void;
}

const fetchSheet = async () => (await import('./CompleteAddressSheet')).CompleteAddressSheet;

/** Asks for a complete address before an order or a subscription, for as long as it is drawn. */
export function CompleteAddress(props: CompleteAddressProps) {
  const CompleteAddressSheet = useLater(true, fetchSheet);
  return CompleteAddressSheet ? <CompleteAddressSheet {...props} /> : null;
}
