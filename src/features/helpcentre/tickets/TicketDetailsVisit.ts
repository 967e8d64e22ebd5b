// One visit to a ticket: how it stands, and what the customer thinks of it.
import { leaveWithOops } from '@/components/overlays/leaveWithOops';
import { showOops } from '@/components/overlays/showOops';
import { fetchHelpCenterTicketDetails, submitFeedbackHelpCenter } from '@/core/api/helpCentre';
import { goBack, type RouteParams } from '@/core/navigation';
import type { HelpTicketDetail, TicketFeedbackOffer } from '@/core/records/help';
import { createNewest } from '@/core/state/newest';
import { watched } from '@/core/state/watched';
import { type Store, selectAccessToken } from '@/store';

export type Face = NonNullable<TicketFeedbackOffer['feedback_choices']>[number];

interface TicketState {
  ticket: HelpTicketDetail | null;
  /** The rating that is being given; its sheet is open. */
  face: Face | null;
  /** Ids, in the order in which they were chosen. */
  reasons: number[];
  words: string;
  isSending: boolean;
}

export type TicketDetailsVisit = ReturnType<typeof createTicketDetailsVisit>;

export function createTicketDetailsVisit(store: Store, params: RouteParams['TicketDetails']) {
  const state = watched<TicketState>({ ticket: null, face: null, reasons: [], words: '', isSending: false });
  const loads = createNewest();
  const ratings = createNewest();

  async function load(): Promise<void> {
    const accessToken = selectAccessToken(store.getState());
    const answer = await loads.of(fetchHelpCenterTicketDetails({ accessToken, ...params }));
    if (answer?.success) state.set({ ticket: answer.data ?? {} });
    else if (answer) leaveWithOops(store, answer.error);
  }

  function closeSheet(): void {
    state.set({ face: null });
    void load();
  }

  return {
    state,
    load,
    /** Another screen shows: what is on its way isn't for that one. */
    drop(): void {
      loads.drop();
      ratings.drop();
      state.set({ isSending: false });
    },

    chooseFace: (face: Face) => state.set({ face, reasons: [] }),
    toggleReason(id: number): void {
      const { reasons } = state.now;
      state.set({ reasons: reasons.includes(id) ? reasons.filter((one) => one !== id) : [...reasons, id] });
    },
    closeSheet,

    async submit(): Promise<void> {
      const { ticket, face, isSending } = state.now;
      if (!ticket || !face || isSending) return;
      state.set({ isSending: true });
      const sent = submitFeedbackHelpCenter({
        accessToken: selectAccessToken(store.getState()),
        body: {
          ticket_type: ticket.ticket_type ?? '',
          ticket_id: ticket.id ?? 0,
          data: { feedback_text: feedbackText(state.now), feedback: face.value },
        },
      });
      const answer = await ratings.of(sent);
      if (!answer) return;
      state.set({ isSending: false });
      if (answer.success) {
        // What was said shows at once, also on a slow line.
        state.set({ ticket: { ...ticket, feedback: face.value } });
        closeSheet();
      } else {
        showOops(store, answer.error, () => {
          state.set({ face: null });
          goBack();
        });
      }
    },
  };
}

/** "Took too long, Not polite(nobody called)" */
export function feedbackText({ face, reasons, words }: Pick<TicketState, 'face' | 'reasons' | 'words'>) {
  const titles = reasons.map((id) => face?.choices?.find((reason) => reason.id === id)?.title);
  return `${titles.filter(Boolean).join(', ')}(${words})`;
}
