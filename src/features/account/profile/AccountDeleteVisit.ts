// The way out for good: asked for once, and nobody walks away before the answer.
import { showError } from '@/components/overlays/showError';
import { deleteAccount } from '@/core/api/signIn';
import type { ScreenProps } from '@/core/navigation';
import { watched } from '@/core/state/watched';
import { type Store, selectAccessToken } from '@/store';
import { signOut } from '@/store/signOut';

interface AccountDeleteState {
  /** Its place in the list. */
  reason?: number;
  hasAccepted: boolean;
  isSending: boolean;
  /** What the service has said. */
  end?: { isGone: boolean; message?: string };
}

export type AccountDeleteVisit = ReturnType<typeof createAccountDeleteVisit>;

export function createAccountDeleteVisit(
  store: Store,
  navigation: Pick<ScreenProps<'AccountDelete'>['navigation'], 'popToTop'>,
) {
  return { store, navigation, state: watched<AccountDeleteState>({ hasAccepted: false, isSending: false }) };
}

export async function send({ store, state }: AccountDeleteVisit): Promise<void> {
  const { reason, hasAccepted, isSending } = state.now;
  if (reason === undefined || isSending) return;
  if (!hasAccepted) return showError(store, 'Please accept the terms and conditions');
  state.set({ isSending: true });
  const accessToken = selectAccessToken(store.getState());
  const answer = await deleteAccount({ accessToken, dt: { mark_delete: 1, delete_action: reason + 1 } });
  state.set({ isSending: false, end: { isGone: Boolean(answer.success), message: answer.error?.message } });
}

/** Leads Home, and the phone forgets whoever is gone. */
export function leave({ store, state, navigation }: AccountDeleteVisit): void {
  navigation.popToTop();
  if (state.now.end?.isGone) signOut(store);
}

/** Whether Back has been dealt with, as `onBack` asks. */
export function handleBack(visit: AccountDeleteVisit): boolean {
  const { isSending, end } = visit.state.now;
  if (end) leave(visit);
  return isSending || end !== undefined;
}
