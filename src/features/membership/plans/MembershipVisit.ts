// A look at the membership's page: what the service sends for it, which card is open and which plan is chosen.
import { leaveWithOops } from '@/components/overlays/leaveWithOops';
import { fetchMembershipApiCall } from '@/core/api/membership';
import { getLatLong } from '@/core/deliveryPoint';
import type { ScreenProps } from '@/core/navigation';
import {
  componentIDs,
  type MembershipDetails,
  type MembershipPlan,
  type MembershipSection,
} from '@/core/records/membership';
import { createNewest, type Newest } from '@/core/state/newest';
import { type Watched, watched } from '@/core/state/watched';
import { watchAppState } from '@/platform/appState';
import { ActionCreators, type Store, selectAccessToken, selectUserLocation } from '@/store';

export type SectionOf<Id extends MembershipSection['section_id']> = Extract<
  MembershipSection,
  { section_id: Id }
>;
export type PlanSection = SectionOf<
  typeof componentIDs.MEMBERSHIP_COMPONENT | typeof componentIDs.RENEW_MEMBERSHIP
>;

interface MembershipState {
  details?: MembershipDetails;
  /** A plan may have been bought on another phone since: until the service has told, none is sold here. */
  isOld: boolean;
  /** In the order of the page. */
  sections: MembershipSection[];
  /** The card whose products show. One place for both lists of plans, counted from 0. */
  openPosition: number;
  chosenPlan?: MembershipPlan;
  chosenRenewal?: MembershipPlan;
  /** The products of a renewal that is bought already. */
  isRenewalOpen: boolean;
  /** The plan that waits to be confirmed. */
  asks?: MembershipPlan;
}

export interface MembershipVisit {
  readonly store: Store;
  readonly navigation: Pick<ScreenProps<'Lumenova'>['navigation'], 'popToTop'>;
  readonly state: Watched<MembershipState>;
  readonly pages: Newest;
  /** One purchase at a time. */
  isBuying: boolean;
  isOver: boolean;
  /** Was just tapped: it comes into sight once it is open, since the one that closes may move it away. */
  toShow?: MembershipPlan;
  /** Set by the page. `top`: below the head. */
  scrollToEnd: () => void;
  scrollToCard: (top: number) => void;
}

export function createMembershipVisit(
  store: Store,
  navigation: MembershipVisit['navigation'],
): MembershipVisit {
  const state = watched<MembershipState>({
    isOld: false,
    sections: [],
    openPosition: 0,
    isRenewalOpen: false,
  });
  return {
    store,
    navigation,
    state,
    pages: createNewest(),
    isBuying: false,
    isOver: false,
    scrollToEnd() {},
    scrollToCard() {},
  };
}

/** Each time that the page comes to the front. Returns the way to close it. */
export function openMembership(visit: MembershipVisit): () => void {
  visit.isOver = false;
  const { details, isOld } = visit.state.now;
  if (!details || isOld) load(visit);
  const stopWatching = watchAppState((now) => now === 'active' && comeBack(visit));
  return () => {
    stopWatching();
    visit.isOver = true;
  };
}

function comeBack(visit: MembershipVisit): void {
  visit.state.set({ asks: undefined, isOld: true });
  load(visit);
}

/** The plans, and what the wallet has for them. */
export function load(visit: MembershipVisit): void {
  const { store } = visit;
  const accessToken = selectAccessToken(store.getState());
  if (accessToken) store.dispatch(ActionCreators.fetchWalletDetailRequest(accessToken));
  void membershipApiCall(visit);
}

/** `card` is the place of the open card, counted from 1; 0 lets the service choose. */
async function membershipApiCall(visit: MembershipVisit, card = 0): Promise<void> {
  const { store, state, pages } = visit;
  const now = store.getState();
  const place = getLatLong(selectUserLocation(now));
  const accessToken = selectAccessToken(now);
  const answer = await pages.of(fetchMembershipApiCall({ accessToken, plan_id: card, ...place }));
  if (!answer || visit.isOver) return;
  const { success, data, error } = answer;
  if (!success || !data) {
    // A phone that has just woken may have no connection yet, and keeps its page.
    if (state.now.isOld && state.now.details) return state.set({ isOld: false });
    return leaveWithOops(store, { message: error?.developer_message }, 'OOPS!');
  }
  const sections = [...(data.section_data ?? [])].sort((one, other) => one.rank - other.rank);
  // A membership that has begun or ended since offers other plans: what was chosen isn't among them.
  const kept = offersRenewal(sections) === offersRenewal(state.now.sections) ? state.now : undefined;
  state.set({
    details: data,
    isOld: false,
    sections,
    openPosition: kept?.openPosition ?? Math.max(card - 1, 0),
    chosenPlan: kept?.chosenPlan ?? preselected(sections, componentIDs.MEMBERSHIP_COMPONENT),
    chosenRenewal: kept?.chosenRenewal ?? preselected(sections, componentIDs.RENEW_MEMBERSHIP),
  });
}

function plansOf(sections: MembershipSection[], id: PlanSection['section_id']): MembershipPlan[] {
  const section = sections.find(({ section_id }) => section_id === id) as PlanSection | undefined;
  return section?.plan_details ?? [];
}

const offersRenewal = (sections: MembershipSection[]): boolean =>
  plansOf(sections, componentIDs.RENEW_MEMBERSHIP).length > 0;

const preselected = (sections: MembershipSection[], id: PlanSection['section_id']) =>
  plansOf(sections, id).find(({ selected }) => selected);

/** Then every card tells how long it runs, and none can be bought. */
export const isRenewed = ({ sections }: MembershipState): boolean =>
  Boolean(plansOf(sections, componentIDs.RENEW_MEMBERSHIP)[0]?.renew_activated);

/** What the bar shows, and what it buys. */
export const chosenPlan = ({ chosenPlan: plan, chosenRenewal }: MembershipState) => chosenRenewal ?? plan;

export function productSelected(
  visit: MembershipVisit,
  plan: MembershipPlan,
  position: number,
  section: PlanSection['section_id'],
): void {
  const { state } = visit;
  if (plan.activated || position === state.now.openPosition) return;
  const isRenewal = section === componentIDs.RENEW_MEMBERSHIP;
  visit.toShow = plan;
  state.set({ openPosition: position, ...(isRenewal ? { chosenRenewal: plan } : { chosenPlan: plan }) });
  void membershipApiCall(visit, position + 1);
}
