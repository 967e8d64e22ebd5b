import { currentRouteKey, navigate } from '@/core/navigation';
import type { AnswerError } from '@/core/records/answer';
import type { Store } from '@/store';
import { showOops } from './showOops';

/** Without its answer a page has nothing to offer: the customer hears why, and goes back to Home. */
export function leaveWithOops(store: Store, error?: AnswerError, title?: string): void {
  const page = currentRouteKey();
  const leave = () => {
    // A link may have opened another page since.
    if (currentRouteKey() === page) navigate('Home');
  };
  showOops(store, error, leave, title);
}
