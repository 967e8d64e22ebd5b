import { showError } from '@/components/overlays/showError';
import { saveSuggestUs } from '@/core/api/products';
import { Colors } from '@/core/look/Colors';
import { ActionCreators, type Store, selectAccessToken, selectCommonConstant } from '@/store';

/** Sends what the customer would like to find here, and says how that went once `close` has been called. */
export async function suggest(store: Store, text: string, close: () => void): Promise<void> {
  const accessToken = selectAccessToken(store.getState());
  const { success, message = '' } = await saveSuggestUs({ message: text, accessToken });
  close();
  if (!success) return showError(store, selectCommonConstant(store.getState()).oopsErrorText);
  const look = { bgcolor: Colors.apple, txtcolor: Colors.white };
  store.dispatch(ActionCreators.showSnackBarWithIcon({ message, ...look }));
}
