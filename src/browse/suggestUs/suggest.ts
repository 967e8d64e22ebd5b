import { COMMON_ERROR } from '@/core/AppTexts';
import { saveSuggestUs } from '@/core/api/products';
import { Colors } from '@/core/Colors';
import { ActionCreators, type Store, selectAccessToken, selectCommonConstant } from '@/store';

/** Sends what the customer would like to find here, and says how that went once `close` has been called. */
export async function suggest({ getState, dispatch }: Store, text: string, close: () => void): Promise<void> {
  const { success, message = '' } = await saveSuggestUs({
    message: text,
    accessToken: selectAccessToken(getState()),
  });
  close();
  dispatch(
    success
      ? ActionCreators.showSnackBarWithIcon({ message, bgcolor: Colors.apple, txtcolor: Colors.white })
      : ActionCreators.showSnackBar({
          message: selectCommonConstant(getState()).oopsErrorText || COMMON_ERROR,
          error: true,
        }),
  );
}
