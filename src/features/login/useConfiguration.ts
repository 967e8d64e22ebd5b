// The login screen can't do without the service's texts and switches, so it asks for them until they are there.
import { useCallback, useEffect, useState } from 'react';
import { useNetworkReturn } from '@/components/pages/useNetworkReturn';
import { type Store, useAppSelector, useAppStore } from '@/store';
import { loadAppLaunchConfig, loadLoginData } from '@/store/configuration';

const WAIT_MS = 2000;
const REFRESH_MS = 1000;
const TRIES = 4;

/** Returns the way to ask at once. */
export function useConfiguration(): () => Promise<void> {
  const hasLoginData = useAppSelector((state) => Boolean(state.appReducer.loginData));
  const hasAppConfig = useAppSelector((state) => Boolean(state.appReducer.appConfig));
  const user = useAppSelector((state) => state.appReducer.userTokenResult);
  const getLoginData = useTries(hasLoginData, loadLoginData);
  const getAppConfig = useTries(hasAppConfig, loadAppLaunchConfig);

  useNetworkReturn(() => {
    if (!hasLoginData) getLoginData();
  });

  // What it holds depends on who asks.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the user's record is read from the store
  useEffect(() => {
    const timer = setTimeout(getAppConfig, REFRESH_MS);
    return () => clearTimeout(timer);
  }, [user, getAppConfig]);

  return getLoginData;
}

/** Calls `load` 2 s from now and after each failure, until it has been held or has failed four times. */
function useTries(isHeld: boolean, load: (store: Store) => Promise<unknown>): () => Promise<void> {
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
