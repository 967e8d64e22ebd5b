import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { leaveWithOops } from '@/components/overlays/leaveWithOops';
import { fetchHelpCenterDashboard } from '@/core/api/helpCentre';
import { type HelpDashboard, WIDGET } from '@/core/records/help';
import type { Store } from '@/store';
import { newStore } from '@/testing/app';
import { createHelpCenterVisit } from './HelpCenterVisit';

vi.mock('@/components/overlays/leaveWithOops');

/** What was asked for, with the way to answer. */
let asked: { part: number; answer: (title: string, success?: boolean) => Promise<void> }[];
let store: Store;

beforeEach(async () => {
  vi.resetAllMocks();
  asked = [];
  store = await newStore({ access_token: 'token' });
  vi.mocked(fetchHelpCenterDashboard).mockImplementation(
    ({ widget_type }) =>
      new Promise((resolve) => {
        const answer = async (title: string, success = true) => {
          resolve({ success, widgets: [{ type: WIDGET.AllTicketWidget, title }] } satisfies HelpDashboard);
          await new Promise((done) => setTimeout(done));
        };
        asked.push({ part: widget_type, answer });
      }),
  );
});

const shown = ({ state }: ReturnType<typeof createHelpCenterVisit>) =>
  [...state.now.own, ...state.now.others].map((widget) => 'title' in widget && widget.title);

test('the second part follows the first, and a reload never shows anything twice', async () => {
  const visit = createHelpCenterVisit(store);
  void visit.load();
  await asked[0]!.answer('own');
  void visit.load();
  await asked[1]!.answer('late');
  await asked[2]!.answer('own, new');
  await asked[3]!.answer('others');
  expect([asked.map(({ part }) => part), shown(visit)]).toEqual([
    [1, 2, 1, 2],
    ['own, new', 'others'],
  ]);
  // The same customer finds it again; somebody else doesn't.
  expect(shown(createHelpCenterVisit(store))).toEqual(['own, new', 'others']);
  expect(shown(createHelpCenterVisit(await newStore({ access_token: 'other' })))).toEqual([]);
});

test('without its first part nothing more is asked for, and behind another screen nothing is said', async () => {
  const visit = createHelpCenterVisit(store);
  void visit.load();
  await asked[0]!.answer('', false);
  expect([asked.length, visit.state.now.isLoading]).toEqual([1, false]);
  // The next visit isn't a blank page: it waits for its own answer.
  expect(createHelpCenterVisit(store).state.now.isLoading).toBe(true);
  expect(leaveWithOops).toHaveBeenCalledOnce();
  void visit.load();
  visit.drop();
  await asked[1]!.answer('', false);
  expect(leaveWithOops).toHaveBeenCalledOnce();
});

test('who comes back to a whole page keeps it without a newer answer, and leaves one that never came', async () => {
  const visit = createHelpCenterVisit(store);
  void visit.load();
  void visit.refresh();
  await asked[1]!.answer('', false);
  expect(leaveWithOops).toHaveBeenCalledOnce();
  void visit.load();
  await asked[2]!.answer('own');
  await asked[3]!.answer('others');
  void visit.refresh();
  await asked[4]!.answer('own, new');
  await asked[5]!.answer('', false);
  expect(shown(visit)).toEqual(['own, new', 'others']);
  expect(leaveWithOops).toHaveBeenCalledOnce();
});
