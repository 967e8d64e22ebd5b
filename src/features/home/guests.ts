// Guests and the login screen.
import { currentRouteName, replaceScreen } from '@/core/navigation';
import { session } from '@/core/state/session';
import { ActionCreators, selectAccessToken } from '@/store';
import type { HomeVisit } from './HomeVisit';

/** A guest who hasn't chosen to look around has to sign in first. */
export function isSentToLogin({ store, homeBlurred }: HomeVisit): boolean {
  return !selectAccessToken(store.getState()) && !homeBlurred && !session.loginToHomeNav.isGuest;
}

export function loadLogin(home: HomeVisit): void {
  const { store } = home;
  if (selectAccessToken(store.getState()) || currentRouteName() === 'NewLogin') return;
  home.reloadDetailsOnSlots = true;
  replaceScreen('NewLogin');
  store.dispatch(ActionCreators.canShowReferral(true));
}
