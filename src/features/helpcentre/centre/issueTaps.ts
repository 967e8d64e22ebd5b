// An issue of an order is tapped: its form opens, the ticket that there is already, or where else it can be told.
import { fetchHelpCenterEligibility } from '@/core/api/helpCentre';
import { navigate } from '@/core/navigation';
import { type CaseEligibility, type HelpIssueOption, TICKET_TYPE } from '@/core/records/help';
import { createNewest } from '@/core/state/newest';
import { watched } from '@/core/state/watched';
import { type Store, selectAccessToken } from '@/store';
import { nextHelpStep } from '../eligibility';

interface IssueTapsState {
  /** The issue that the service is asked about. */
  checking: HelpIssueOption | null;
  email: CaseEligibility['email'] | null;
}

export type IssueTaps = ReturnType<typeof createIssueTaps>;

const WITH_FORM: string[] = Object.values(TICKET_TYPE);

export function createIssueTaps(store: Store) {
  const state = watched<IssueTapsState>({ checking: null, email: null });
  const newest = createNewest();

  function drop(): void {
    newest.drop();
    state.set({ checking: null });
  }

  return {
    state,
    async tap(orderId: number, issue: HelpIssueOption): Promise<void> {
      const ticketType = issue.type;
      if (!WITH_FORM.includes(ticketType)) {
        drop();
        return navigate('PartnerAndOtherIssue', { ticketType, orderId });
      }
      state.set({ checking: issue });
      const accessToken = selectAccessToken(store.getState());
      const answer = await newest.of(fetchHelpCenterEligibility({ accessToken, orderId, ticketType }));
      if (!answer) return;
      state.set({ checking: null });
      const next = nextHelpStep(answer, orderId, ticketType);
      if (next?.screen) navigate(...next.screen);
      else if (next) state.set({ email: next.email ?? {} });
    },
    closePopup: () => state.set({ email: null }),
    /** Another screen shows: no answer opens a third one over it. */
    drop,
  };
}
