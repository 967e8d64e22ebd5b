/*
 * Draws the editor and the popup in the app and works them through the DOM, by clicking on roles
 * and reading their aria states. The first test goes through the sets of buttons and checks which
 * are off before and after a choice. The second takes the popup through one save that finds its
 * choices outdated, a request for new ones and a save that succeeds.
 */
import '@/testing/api';
// What a customer can tap in the two forms of the question.
import { act, type ReactElement } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { fetchDeliveryPreferenceData, updateOrderSuccessPrefData } from '@/core/api';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { DeliveryPreferenceUpdateModal } from './DeliveryPreferenceUpdateModal';
import { MultipleSlotPopUp } from './MultipleSlotPopUp';

const show = async (question: ReactElement) => drawInApp(question, await newStore());
/**
 * Throws when nothing matches, so a press also proves that the element is there. The async `act`
 * lets the updates it causes finish first.
 */
const press = (selector: string) => act(async () => document.querySelector<HTMLElement>(selector)!.click());
const saves = vi.mocked(updateOrderSuccessPrefData);
/**
 * A button that isn't found reads as on, since `undefined` is not `'true'`.
 */
const isOff = (name: string) =>
  [...document.querySelectorAll('[role=button]')]
    .find(({ textContent }) => textContent === name)
    ?.getAttribute('aria-disabled') === 'true';

beforeEach(() => {
  vi.clearAllMocks();
});

const keep = { text: 'Keep', action: 0 };
const save = { text: 'Save', action: 1 };

// A lone button waits only if its action is 1. Of two, the second waits, whatever its action: Save
// in `[keep, save]`, Keep in `[save, keep]`.
test.each([
  // buttons       off until something is chosen
  [[save], ['Save']],
  [[keep], []],
  [[keep, save], ['Save']],
  [[save, keep], ['Keep']],
])('of the buttons %j, %j waits for a choice', async (buttons, waiting) => {
  vi.mocked(fetchDeliveryPreferenceData).mockResolvedValue({
    success: true,
    data: {
      delivery_preferences: {
        buttons,
        pref_data: [{ pref_type: 1, pref_list: [{ id: 1, text: '6 am', clickable: true }] }],
      },
    },
  });
  await show(
    <DeliveryPreferenceUpdateModal screenType={12} hidePreference={vi.fn()} updatePreferenceData={vi.fn()} />,
  );
  const off = () => buttons.map(({ text }) => text).filter(isOff);
  expect(off()).toEqual(waiting);
  await press('[role=radio]');
  expect(off()).toEqual([]);
});

const question = { popup_show: true, popup_type: 1, buttons: [{ text: 'Save' }] };

test('the popup saves once, and asks for new choices before it saves again', async () => {
  const updateData = vi.fn(async () => {});
  const hide = vi.fn();
  const slots = [
    { id: 1, text: '6 am', checked: true },
    { id: 2, text: '7 am' },
  ];
  await show(<MultipleSlotPopUp data={{ ...question, slots }} updateData={updateData} hide={hide} />);

  // Replaced by the real resolver as soon as the promise below is made, so the test can hold the
  // save open while it taps.
  let answer = (_: object) => {};
  saves.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await tap('Save');
  // The busy button and the other slot are both tapped during the save; neither may have an
  // effect.
  await press('[aria-busy=true]');
  await press('[role=radio]:not([aria-checked=true])');
  await act(async () => answer({ success: false, error: { code: 2424, message: 'New times.' } }));
  expect(document.body.textContent).toContain('New times.');
  expect(saves).toHaveBeenCalledOnce();

  // The same button now asks for new choices through `updateData`, so the count of saves stays at
  // 1.
  await tap('Show the new choices');
  expect([updateData.mock.calls.length, saves.mock.calls.length]).toEqual([1, 1]);
  saves.mockResolvedValueOnce({ success: true });
  await tap('Save');
  expect([saves.mock.calls.length, hide.mock.calls.length]).toEqual([2, 1]);
  // A tap during the save has changed nothing.
  expect(saves.mock.calls[1]).toEqual(saves.mock.calls[0]);
});
