import { showOops } from '@/components/showOops';
import { navigate, type RouteName, type ScreenProps } from '@/core/navigation';
import type { AnswerError } from '@/core/records/answer';
import type { Store } from '@/store';

/** Nothing can be shown here: the service says why, and the customer goes back to the first screen. */
export function leaveWithOops(
  store: Store,
  navigation: Pick<ScreenProps<RouteName>['navigation'], 'canGoBack' | 'popToTop'>,
  error?: AnswerError,
  title?: string,
): void {
  const leave = () => {
    if (navigation.canGoBack()) navigation.popToTop();
    else navigate('Home');
  };
  showOops(store, error, leave, title);
}
