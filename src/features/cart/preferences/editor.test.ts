/*
 * Plays the editor's whole course, load, choose, save and close, against two API mocks whose
 * promises stay pending until a test resolves them. Before each test the queues are emptied and a
 * new editor on a new store is opened, so `loads[0]` is the request made by `open()`. A test
 * answers that one first, then chooses and clicks, and only then finds its request in `saves`.
 * What is checked are the bodies sent, the editor's state and the calls to the shared `props`.
 */
import '@/testing/api';
// The editor is played without a screen: the service's answers come when a test says so.
import { beforeEach, expect, test, vi } from 'vitest';
import { showDialog } from '@/components/overlays';
import { fetchDeliveryPreferenceData, updateOrderSuccessPrefData } from '@/core/api';
import type { Answered } from '@/core/records/answer';
import type { PreferenceGroup } from '@/core/records/cart';
import { configureStore } from '@/store';
import { createEditor, type Editor } from './editor';

// Only the spy stands in for the dialog, so a test can read its title and message and press its
// button without drawing it.
vi.mock('@/components/overlays', () => ({ showDialog: vi.fn() }));

/** What has been sent, each waiting for its answer. */
let loads: ((answer: object) => void)[];
let saves: ((answer: Answered) => void)[];
let editor: Editor;
let close: () => void;
const props = { screenType: 17, hidePreference: vi.fn(), updatePreferenceData: vi.fn() };

/**
 * A successful load with a single group of kind 1: `slots(1, 2)` offers the ids 1 and 2. It is
 * cancellable, so a failed save leaves the editor open.
 */
const slots = (...ids: number[]) => ({
  success: true,
  data: {
    delivery_preferences: {
      is_cancellable: true,
      pref_data: [{ pref_type: 1, pref_list: ids.map((id) => ({ id })) }] satisfies PreferenceGroup[],
    },
  },
});
/**
 * The timer lets the promise steps that follow the answer run before the test goes on. Without it
 * the assertions would see the state from before the answer.
 */
const answer = async (call: (answer: never) => void, with_: object) => {
  call(with_ as never);
  await new Promise((done) => setTimeout(done));
};
/**
 * The slot of each save so far, in the order sent: `[2, 2]` means that slot 2 was sent twice.
 */
const sent = () => vi.mocked(updateOrderSuccessPrefData).mock.calls.map(([{ body }]) => body.slot_selection);

beforeEach(() => {
  vi.clearAllMocks();
  loads = [];
  saves = [];
  vi.mocked(fetchDeliveryPreferenceData).mockImplementation(
    () => new Promise((resolve) => loads.push(resolve as never)),
  );
  vi.mocked(updateOrderSuccessPrefData).mockImplementation(
    () => new Promise((resolve) => saves.push(resolve as never)),
  );
  editor = createEditor(configureStore().store, props);
  // `open()` calls the load before its first await, so `loads[0]` is already there when a test
  // begins.
  close = editor.open();
});

test('saves once, however often it is tapped, and only what was chosen before', async () => {
  await answer(loads[0], slots(1, 2));
  editor.choose(1, 2);
  editor.updateClicked();
  editor.updateClicked();
  // Comes while the save is on its way, so it is dropped and slot 2 stays chosen.
  editor.choose(1, 1);
  await answer(saves[0], { success: true });
  expect(sent()).toEqual([2]);
  expect(editor.state.now.choices.slot_selection).toBe(2);
  expect([props.updatePreferenceData, props.hidePreference].map((call) => call.mock.calls.length)).toEqual([
    1, 1,
  ]);
});

test('shows new choices when the old ones are gone, and waits for them', async () => {
  await answer(loads[0], slots(1, 2));
  editor.choose(1, 2);
  editor.updateClicked();
  await answer(saves[0], { success: false, error: { code: 2424, message: 'New times.' } });
  // The new choices are still awaited here, so this click sends nothing: two loads, but one save.
  editor.updateClicked();
  expect([loads.length, sent()]).toEqual([2, [2]]);
  // Slot 2 is in both lists and stays chosen, though 1 has gone and 3 has come.
  await answer(loads[1], slots(2, 3));
  expect(editor.state.now).toMatchObject({ notice: 'New times.', choices: { slot_selection: 2 } });
  // The notice is cleared as the save starts, so it is empty before any answer to the second save.
  editor.updateClicked();
  expect([sent(), editor.state.now.notice]).toEqual([[2, 2], '']);
  expect(props.hidePreference).not.toHaveBeenCalled();
});

test.each([
  ['refused', { success: false, error: { code: 7, message: 'Not now.' } }, 'Not now.'],
  ['lost', {}, 'Ohh! Something went wrong.'],
])('keeps what was chosen when a save is %s', async (_, failure, message) => {
  await answer(loads[0], slots(1, 2));
  editor.choose(1, 2);
  editor.updateClicked();
  await answer(saves[0], failure);
  expect(showDialog).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ title: 'Oops!', message }));
  // Pressing the dialog's button must not close a cancellable editor. The choice is kept, and the
  // next click sends 2 again.
  vi.mocked(showDialog).mock.lastCall?.[0].buttons?.[0].onPress?.();
  expect(props.hidePreference).not.toHaveBeenCalled();
  editor.updateClicked();
  expect(sent()).toEqual([2, 2]);
});

test('lets go of who can only save, and is refused', async () => {
  // `is_cancellable` is absent, which counts as false: a failed save then hands `hidePreference`
  // to the dialog.
  await answer(loads[0], { success: true, data: { delivery_preferences: { pref_data: [] } } });
  editor.updateClicked();
  await answer(saves[0], { success: false, error: { message: 'Not now.' } });
  // The refusal alone doesn't close the editor; the dialog's button does.
  expect(props.hidePreference).not.toHaveBeenCalled();
  vi.mocked(showDialog).mock.lastCall?.[0].buttons?.[0].onPress?.();
  expect(props.hidePreference).toHaveBeenCalledOnce();
});

test.each([
  ['a refusal', { success: false, error: { message: 'Not now.' } }],
  ['nothing', {}],
  ['nothing to choose', { success: true, data: {} }],
])('closes when it gets %s in place of choices', async (_, failure) => {
  await answer(loads[0], failure);
  // With no earlier choices to fall back on, the editor closes at once and the dialog tells why. A
  // success without `delivery_preferences` counts as a failure too.
  expect([props.hidePreference, vi.mocked(showDialog)].map((call) => call.mock.calls.length)).toEqual([1, 1]);
});

test('tells of a save that ends after it was closed, and closes nothing else', async () => {
  await answer(loads[0], slots(1, 2));
  editor.choose(1, 2);
  editor.updateClicked();
  // Closing doesn't cancel the save. Its answer still reports the new preferences, but leaves
  // `hidePreference` alone.
  close();
  await answer(saves[0], { success: true });
  expect(props.updatePreferenceData).toHaveBeenCalledOnce();
  expect(props.hidePreference).not.toHaveBeenCalled();
});
