import { type ReactNode, useSyncExternalStore } from 'react';
import type { Persistor } from './persistence';

/** Draws nothing until the state of the last run is back. */
export function PersistenceGate({ persistor, children }: { persistor: Persistor; children: ReactNode }) {
  return useSyncExternalStore(persistor.subscribe, persistor.isRestored) ? children : null;
}
