import { navigate } from '@/core/navigation';
import type { AnswerError } from '@/core/records/answer';
import type { Store } from '@/store';
import { showOops } from './showOops';

/** Without its answer a page has nothing to offer: the customer hears why, and goes back to Home. */
export function leaveWithOops(store: Store, error?: AnswerError, title?: string): void {
  showOops(store, error, () => navigate('Home'), title);
}
