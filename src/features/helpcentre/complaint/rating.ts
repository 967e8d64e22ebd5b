// Whether the customer is satisfied with how a complaint was solved.
import { showOops } from '@/components/overlays/showOops';
import type { TicketForm } from '@/core/records/help';
import { watched } from '@/core/state/watched';
import { ActionCreators, answerTo, type Store, selectAccessToken } from '@/store';

const SATISFIED = 1;
const UNSATISFIED = 0;

interface RatingState {
  isSatisfied: boolean | null;
  /** Why not, in the customer's own words. */
  words: string;
  /** What the service said to it. */
  message?: string;
  /** It is known to the service. */
  isTold: boolean;
  isSending: boolean;
}

export function createRating(store: Store, ticketType: string, form: TicketForm) {
  const { feedback_value: earlier, feedback_text = '' } = form.ticket_details ?? {};
  const isRated = earlier !== undefined && earlier !== null;
  const state = watched<RatingState>({
    isSatisfied: isRated ? Boolean(earlier) : null,
    words: feedback_text,
    message: isRated ? messageIn(form.feedback_text, Boolean(earlier)) : undefined,
    isTold: isRated,
    isSending: false,
  });
  let isOver = false;

  async function send(isSatisfied: boolean): Promise<void> {
    if (state.now.isSending) return;
    state.set({ isSatisfied, isSending: true });
    const data = {
      order_id: form.order_details?.id ?? 0,
      type: ticketType,
      value: isSatisfied ? SATISFIED : UNSATISFIED,
      text: isSatisfied ? '' : state.now.words,
    };
    const accessToken = selectAccessToken(store.getState());
    const answer = await answerTo(store, ActionCreators.submitFeedbackRequest({ data, accessToken }));
    if (isOver) return;
    state.set({ isSending: false });
    if (answer.error) showOops(store, answer.error);
    if (answer.success) {
      state.set({ isTold: true, message: messageIn(answer.data?.feedback_text, isSatisfied) });
    }
  }

  return {
    state,
    satisfied: () => send(true),
    /** First the customer may say why. */
    unsatisfied: () => state.set({ isSatisfied: false }),
    tellWhy: () => send(false),
    end(): void {
      isOver = true;
    },
  };
}

/** The messages are numbered otherwise than the answers. */
const messageIn = (messages: Record<number, string> | undefined, isSatisfied: boolean) =>
  messages?.[isSatisfied ? 1 : 2];
