// What the service lets this version of the app do, and the texts of the sign-in: Home and the login screen ask for both.
import { fetchAppLaunchConfig } from '@/core/api/config';
import { loginScreenData } from '@/core/api/signIn';
import type { AppConfig } from '@/core/records/config';
import { UserDataHolder } from '@/core/UserDataHolder';
import { ActionCreators, type Store, selectAccessToken } from '@/store';

/** Says whether they have come. */
export async function loadLoginData({ dispatch }: Store): Promise<boolean> {
  const answer = await loginScreenData();
  if (answer.success) dispatch(ActionCreators.setLoginData(answer));
  return answer.success === true;
}

/** Nothing when it can't be had, or is somebody else's by now: it depends on who asks. */
export async function loadAppLaunchConfig({ dispatch, getState }: Store): Promise<AppConfig | undefined> {
  const { advId, uuId } = getState().appReducer;
  const { userData } = UserDataHolder;
  const accessToken = selectAccessToken(getState());
  const answer = await fetchAppLaunchConfig(accessToken, {
    advId: userData.advId || advId || undefined,
    uuId: userData.uuId || uuId || undefined,
  });
  if (!answer.success || !answer.data || selectAccessToken(getState()) !== accessToken) return undefined;
  dispatch(ActionCreators.setAppLaunchConfig(answer));
  return answer;
}
