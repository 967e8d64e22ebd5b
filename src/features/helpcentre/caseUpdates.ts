// The button of a ticket: support is asked for a chat or a call. One screen has one of these for all its tickets.
import { leaveWithOops } from '@/components/overlays/leaveWithOops';
import { showOops } from '@/components/overlays/showOops';
import { fetchHelpCenterUpdateCase } from '@/core/api/helpCentre';
import { openWhatsappByNo } from '@/core/handOffs';
import type { CaseAction, CaseHandoff, HelpPopupData } from '@/core/records/help';
import { watched } from '@/core/state/watched';
import { type Store, selectAccessToken } from '@/store';

interface UpdatesState {
  /** The ticket whose button was tapped; until the outcome shows, no other one counts. */
  updating: number | null;
  /** There is no chat just now: what happens in its place. */
  callback: HelpPopupData | null;
}

export type CaseUpdates = ReturnType<typeof createCaseUpdates>;

/** `reload` fetches the tickets as they are now; the screen does so itself when it comes back to the front. */
export function createCaseUpdates(
  store: Store,
  navigation: { isFocused: () => boolean },
  reload: () => void,
) {
  const state = watched<UpdatesState>({ updating: null, callback: null });
  let isOver = false;

  async function update(
    ticket: { id?: number; ticket_type?: string },
    action: CaseAction['id'] | undefined,
  ): Promise<void> {
    const { id = 0, ticket_type = '' } = ticket;
    if (state.now.updating !== null) return;
    state.set({ updating: id });
    const { success, data, error } = await fetchHelpCenterUpdateCase({
      accessToken: selectAccessToken(store.getState()),
      body: { ticket_type, ticket_id: id, data: { action, status: 2 } },
    });
    if (isOver) return;
    if (success) {
      if (navigation.isFocused()) reload();
      if (data?.chat?.is_eligible) await openChat(data.chat);
      else state.set({ callback: data?.callback ?? {} });
    } else if (navigation.isFocused()) leaveWithOops(store, error);
    // Something else has been begun since, and stays.
    else showOops(store, error);
    state.set({ updating: null });
  }

  return {
    state,
    update,
    closePopup: () => state.set({ callback: null }),
    /** The screen has closed: nothing opens over the next one. */
    end(): void {
      isOver = true;
    },
  };
}

/** Tells whether the chat has opened; the customer hears why not. */
export function openChat({ whatsapp_number, whatsapp_text }: NonNullable<CaseHandoff['chat']>) {
  return openWhatsappByNo(whatsapp_number, whatsapp_text ?? '');
}
