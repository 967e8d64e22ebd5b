// One visit to the savings: which tab shows, and which month and order are open in it.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { getSavingApi, getSavingMonthApi, getSavingYearApi } from '@/core/api/wallet';
import type { SavingList, SavingMonthRow, SavingOrderRow, SavingScreen } from '@/core/records/wallet';
import { createNewest } from '@/core/state/newest';
import { watched } from '@/core/state/watched';
import { type Store, selectAccessToken } from '@/store';

/** The tabs before it list orders, the others months. */
export const FIRST_MONTH_TAB = 2;

interface SavingsState {
  /** The tabs and the banner; null until the service has told them. */
  screen: SavingScreen | null;
  screenFailed: boolean;
  tab: number;
  /** Of the tab; null while it is on its way. */
  list: SavingList<SavingOrderRow | SavingMonthRow> | null;
  hasFailed: boolean;
  /** Every row is listed, not only the first few. */
  showsAll: boolean;
  /** The month that is open, and its orders. */
  month: number | null;
  orders: SavingOrderRow[] | null;
  ordersFailed: boolean;
  order: string | null;
}

export type MySavingsVisit = ReturnType<typeof createMySavingsVisit>;

export function createMySavingsVisit(store: Store) {
  const state = watched<SavingsState>({
    screen: null,
    screenFailed: false,
    tab: 0,
    list: null,
    hasFailed: false,
    showsAll: false,
    month: null,
    orders: null,
    ordersFailed: false,
    order: null,
  });
  return { store, state, lists: createNewest(), months: createNewest() };
}

export async function loadScreen({ store, state }: MySavingsVisit): Promise<void> {
  state.set({ screenFailed: false });
  const screen = await getSavingApi({ accessToken: selectAccessToken(store.getState()) });
  state.set(screen.success ? { screen } : { screenFailed: true });
}

export function openTab(visit: MySavingsVisit, tab: number): void {
  const { state, months } = visit;
  months.drop();
  state.set({ tab, showsAll: false, month: null, order: null });
  reportEvent('My Saving', {
    selectedTab: state.now.screen?.nav_bar?.find(({ id }) => id === tab)?.text ?? 'This month',
  });
  void loadTab(visit);
}

export async function loadTab({ store, state, lists }: MySavingsVisit): Promise<void> {
  state.set({ list: null, hasFailed: false });
  const accessToken = selectAccessToken(store.getState());
  const list = await lists.of(getSavingMonthApi({ accessToken, screenType: state.now.tab }));
  if (list) state.set(list.success ? { list } : { hasFailed: true });
}

/** Opens a month in place of the one that is open, or closes it. */
export function toggleMonth(visit: MySavingsVisit, month: number): void {
  visit.months.drop();
  if (visit.state.now.month === month) visit.state.set({ month: null, order: null });
  else void openMonth(visit, month);
}

/** Also asks again for orders that were lost. */
export async function openMonth({ store, state, months }: MySavingsVisit, month: number): Promise<void> {
  state.set({ month, orders: null, ordersFailed: false, order: null });
  const accessToken = selectAccessToken(store.getState());
  const answer = await months.of(getSavingYearApi({ accessToken, month }));
  if (answer) state.set(answer.success ? { orders: answer.saving_list ?? [] } : { ordersFailed: true });
}
