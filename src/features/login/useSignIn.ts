import { useEffect, useState } from 'react';
import { useWatched } from '@/core/state/watched';
import { ActionCreators, selectUser, useAppSelector, useAppStore } from '@/store';
import { finishSignIn } from './finishSignIn';
import { createNewLoginVisit } from './NewLoginVisit';

/** The sign-in and its steps. It ends with whoever is signed in then, be it in another tab. */
export function useSignIn() {
  const store = useAppStore();
  const [signIn] = useState(() => createNewLoginVisit(store));
  useEffect(() => signIn.leave, [signIn]);

  const user = useAppSelector(selectUser);
  useEffect(() => {
    if (user?.access_token) finishSignIn(store, user, signIn.state.now.phone);
    // A record without a token is nobody's: kept, it would bring the customer back here for ever.
    else if (user) store.dispatch(ActionCreators.clearUserTokenResult());
  }, [user, store, signIn]);

  return { ...signIn, ...useWatched(signIn.state, (now) => now) };
}

export type SignIn = ReturnType<typeof useSignIn>;
