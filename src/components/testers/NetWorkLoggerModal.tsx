import { lazy, Suspense } from 'react';
import { Overlay } from '../overlays';

// Customers never fetch its code.
const NetworkLogList = lazy(async () => ({ default: (await import('./NetworkLogList')).NetworkLogList }));

interface NetWorkLoggerModalProps {
  visible: boolean;
  onClose: () => void;
}

/** The testers' view of what went over the network, above the whole screen. */
export function NetWorkLoggerModal({ visible, onClose }: NetWorkLoggerModalProps) {
  if (!visible) return null;
  return (
    <Overlay label="Network log" placement="full" onClose={onClose}>
      <Suspense>
        <NetworkLogList onClose={onClose} />
      </Suspense>
    </Overlay>
  );
}
