// The crash-reporting service. A vendor's own package would go here, and nowhere else: until then, the address that
// takes the analytics events takes the crashes too.
import { onUncaught } from '@/platform/uncaught';
import { deliver } from '../analytics/services';
import { settings } from '../config/settings';

/** Does nothing without a key. */
export function startCrashReporter(): void {
  if (!settings.bugsnagKey) return;
  onUncaught((failure) => {
    const { name, message, stack } = failure instanceof Error ? failure : new Error(String(failure));
    deliver('Bugsnag', 'notify', { name, message, stack });
  });
}

/** From now on crashes are this customer's. */
export function setCrashUser(id: string, name: string): void {
  if (settings.bugsnagKey) deliver('Bugsnag', 'setUser', { id, name });
}
