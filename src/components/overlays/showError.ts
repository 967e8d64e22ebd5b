import { COMMON_ERROR } from '@/core/config/AppTexts';
import { ActionCreators, type Store } from '@/store';

/** Says in passing that something went wrong. What the customer must not miss: `showOops`. */
export function showError({ dispatch }: Pick<Store, 'dispatch'>, message?: string): void {
  dispatch(ActionCreators.showSnackBar({ message: message || COMMON_ERROR, error: true }));
}
