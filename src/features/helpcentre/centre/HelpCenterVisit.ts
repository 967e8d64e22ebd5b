// What the help centre opens with. The service tells it in two parts: first what is the customer's own.
import { leaveWithOops } from '@/components/overlays/leaveWithOops';
import { fetchHelpCenterDashboard } from '@/core/api/helpCentre';
import type { HelpDashboardWidget } from '@/core/records/help';
import { createNewest } from '@/core/state/newest';
import { watched } from '@/core/state/watched';
import { type Store, selectAccessToken, selectUser } from '@/store';

interface HelpCenterState {
  isLoading: boolean;
  own: HelpDashboardWidget[];
  others: HelpDashboardWidget[];
}

/** What each customer saw last; the next visit begins with it. */
const seen = new WeakMap<object, HelpCenterState>();

export function createHelpCenterVisit(store: Store) {
  const user = selectUser(store.getState()) ?? {};
  const state = watched<HelpCenterState>(seen.get(user) ?? { isLoading: true, own: [], others: [] });
  const newest = createNewest();

  /** True when the part has come and is still wanted. */
  async function loadPart(widget_type: 1 | 2): Promise<boolean> {
    const accessToken = selectAccessToken(store.getState());
    const answer = await newest.of(fetchHelpCenterDashboard({ accessToken, widget_type }));
    if (!answer) return false;
    const { success, widgets = [], error } = answer;
    state.set({ isLoading: false });
    if (success) {
      state.set(widget_type === 1 ? { own: widgets } : { others: widgets });
      seen.set(user, state.now);
    } else leaveWithOops(store, error);
    return Boolean(success);
  }

  return {
    state,
    /** Each part stays as it is until its successor has come. */
    async load(): Promise<void> {
      if (await loadPart(1)) await loadPart(2);
    },
    /** Another screen shows: what is still on its way isn't for that one. */
    drop: newest.drop,
  };
}
