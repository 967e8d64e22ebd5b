// The login screen can't do without the service's texts and switches, so it asks for them until they are there.
import { useCallback, useEffect, useState } from 'react';
import { fetchAppLaunchConfig } from '@/core/api/config';
import { loginScreenData } from '@/core/api/signIn';
import { UserDataHolder } from '@/core/UserDataHolder';
import { ActionCreators, type Store, useAppSelector, useAppStore } from '@/store';

const WAIT_MS = 2000;
const REFRESH_MS = 1000;
const TRIES = 4;

/** Returns the way to ask at once. */
export function useConfiguration(): () => Promise<void> {
  const hasLoginData = useAppSelector((state) => Boolean(state.appReducer.loginData));
  const hasAppConfig = useAppSelector((state) => Boolean(state.appReducer.appConfig));
  const isFromNetInfo = useAppSelector((state) => state.localReducer.isFromNetInfo);
  const user = useAppSelector((state) => state.appReducer.userTokenResult);
  const getLoginData = useTries(hasLoginData, loadLoginData);
  const getAppConfig = useTries(hasAppConfig, loadAppLaunchConfig);

  // The connection is back.
  useEffect(() => {
    if (isFromNetInfo && !hasLoginData) getLoginData();
  }, [isFromNetInfo, hasLoginData, getLoginData]);

  // What it holds depends on who asks.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the user's record is read from the store
  useEffect(() => {
    const timer = setTimeout(getAppConfig, REFRESH_MS);
    return () => clearTimeout(timer);
  }, [user, getAppConfig]);

  return getLoginData;
}

/** Calls `load` 2 s from now and after each failure, until it has been held or has failed four times. */
function useTries(isHeld: boolean, load: (store: Store) => Promise<boolean>): () => Promise<void> {
  const store = useAppStore();
  const [failures, setFailures] = useState(0);

  const attempt = useCallback(async () => {
    if (!(await load(store))) setFailures((count) => count + 1);
  }, [load, store]);

  useEffect(() => {
    if (isHeld || failures >= TRIES) return;
    const timer = setTimeout(attempt, WAIT_MS);
    return () => clearTimeout(timer);
  }, [isHeld, failures, attempt]);

  return attempt;
}

async function loadLoginData({ dispatch }: Store): Promise<boolean> {
  const answer = await loginScreenData();
  if (answer.success) dispatch(ActionCreators.setLoginData(answer));
  return answer.success === true;
}

async function loadAppLaunchConfig({ dispatch, getState }: Store): Promise<boolean> {
  const { userTokenResult, advId, uuId } = getState().appReducer;
  const { userData } = UserDataHolder;
  const answer = await fetchAppLaunchConfig(userTokenResult?.access_token, {
    advId: userData.advId || advId || undefined,
    uuId: userData.uuId || uuId || undefined,
  });
  const isWhole = Boolean(answer.success && answer.data);
  if (isWhole) dispatch(ActionCreators.setAppLaunchConfig(answer));
  return isWhole;
}
