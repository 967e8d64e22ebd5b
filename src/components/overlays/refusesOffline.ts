import { NO_INTERNET } from '@/core/config/AppTexts';
import { isOffline } from '@/core/state/connection';
import type { Store } from '@/store';
import { showError } from './showError';

/** True when a tap has to wait for the connection; the customer is told so. */
export function refusesOffline(store: Store): boolean {
  if (isOffline()) showError(store, NO_INTERNET);
  return isOffline();
}
