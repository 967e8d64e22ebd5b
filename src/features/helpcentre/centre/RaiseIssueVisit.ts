// The last step to support: one case is raised, and it ends in a chat or in a word on what happens next.
import { leaveWithOops } from '@/components/overlays/leaveWithOops';
import { showOops } from '@/components/overlays/showOops';
import { fetchHelpCenterCreateCase } from '@/core/api/helpCentre';
import type { RouteParams } from '@/core/navigation';
import type { HelpPopupData } from '@/core/records/help';
import { watched } from '@/core/state/watched';
import { type Store, selectAccessToken } from '@/store';
import { openChat } from '../caseUpdates';
import { openFreshHelpCentre } from '../openFreshHelpCentre';

/** The service has something to say about the case itself, such as that it is being worked on. */
const HAS_POPUP = 7080;

export function createRaiseIssueVisit(store: Store, params: RouteParams['RaiseIssue']) {
  const state = watched({
    description: '',
    /** Until the outcome shows, no second tap counts. */
    isSending: false,
    popup: null as HelpPopupData | null,
  });
  let isOver = false;

  async function raise(): Promise<void> {
    if (state.now.isSending) return;
    state.set({ isSending: true });
    const { success, data, error } = await fetchHelpCenterCreateCase({
      accessToken: selectAccessToken(store.getState()),
      body: {
        order_id: params.orderId,
        action: params.selectedissue?.id,
        description: state.now.description,
        case_config_item_id: params.caseConfigItemId,
        case_config_id: params.caseTypeId,
      },
    });
    if (isOver) return;
    if (success && data?.chat?.is_eligible) {
      if (await openChat(data.chat)) openFreshHelpCentre();
    } else if (success) state.set({ popup: data?.callback ?? {} });
    else if (error?.code === HAS_POPUP) state.set({ popup: (error.callback as HelpPopupData) ?? {} });
    else if (error) leaveWithOops(store, error);
    // Lost on its way: what was typed can be sent again.
    else showOops(store);
    state.set({ isSending: false });
  }

  return {
    state,
    raise,
    /** The screen has closed: nothing opens over the next one. */
    end(): void {
      isOver = true;
    },
  };
}
