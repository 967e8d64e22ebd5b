import { showOops } from '@/components/showOops';
import { navigate } from '@/core/navigation';
import type { AnswerError } from '@/core/records/answer';
import type { Store } from '@/store';

/** A page that is open already would only be returned to, with what it showed. */
export function openFreshHelpCentre(): void {
  navigate('Home');
  navigate('HelpCenter');
}

/** Without its answer the page has nothing to offer. */
export function leaveWithOops(store: Store, error?: AnswerError): void {
  showOops(store, error, () => navigate('Home'));
}
