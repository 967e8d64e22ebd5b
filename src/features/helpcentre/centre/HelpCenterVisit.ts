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
  async function loadPart(widget_type: 1 | 2, staysWithout: boolean): Promise<boolean> {
    const accessToken = selectAccessToken(store.getState());
    const answer = await newest.of(fetchHelpCenterDashboard({ accessToken, widget_type }));
    if (!answer) return false;
    const { success, widgets = [], error } = answer;
    state.set({ isLoading: false });
    if (success) {
      state.set(widget_type === 1 ? { own: widgets } : { others: widgets });
      seen.set(user, state.now);
    } else if (!staysWithout) leaveWithOops(store, error);
    return Boolean(success);
  }

  /** Each part stays as it is until its successor has come. */
  async function load(staysWithout = false): Promise<void> {
    if (await loadPart(1, staysWithout)) await loadPart(2, staysWithout);
  }

  return {
    state,
    load: () => load(),
    /** A page that is whole goes on without a newer answer. */
    refresh: () => load(state.now.others.length > 0),
    /** Another screen shows: what is still on its way isn't for that one. */
    drop: newest.drop,
  };
}
