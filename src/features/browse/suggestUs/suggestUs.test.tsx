/*
 * Follows a suggestion from the empty field to the news of its outcome, in the sheet that the card
 * opens and on the page for a vain search. `saveSuggestUs` is mocked with a promise that stays
 * open until the test calls `answer`, so that the time between sending and answer can be looked
 * at. `answer` exists only after something was sent, and belongs to the latest request.
 */
import '@/testing/api';
import { act, useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { saveSuggestUs } from '@/core/api/products';
import type { ApiResponse } from '@/core/api/types';
import type { Store } from '@/store';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { SuggestUsCard } from './SuggestUsCard';
import { SuggestUsPage } from './SuggestUsPage';

/**
 * The form's own default, to the letter; a change there has to be made here too.
 */
const ASK_FOR_TEXT = 'Please enter details about the product';

let store: Store;
let answer: (answer: ApiResponse) => Promise<void>;

beforeEach(async () => {
  // The reset also forgets the calls of the test before, on which the counts below depend.
  vi.mocked(saveSuggestUs)
    .mockReset()
    .mockImplementation(
      () =>
        new Promise((resolve) => {
          // Resolved within `act`, so that what the answer changes is drawn by the time the await
          // ends.
          answer = (content) => act(async () => resolve(content));
        }),
    );
  store = await newStore();
});

/**
 * React remembers the value set through the field's own property, and would ignore an event that
 * brings nothing new. The setter of the prototype goes round that memory, so the event counts as
 * typing.
 */
async function write(text: string): Promise<void> {
  const field = document.querySelector('input')!;
  Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(field, text);
  await act(async () => field.dispatchEvent(new Event('input', { bubbles: true })));
}

/**
 * A sheet marked `inert` may still be in the document, but no longer counts as open.
 */
const sheets = () => document.querySelectorAll('[role=dialog]:not([inert])').length;

test('the sheet asks for a text, sends it once, and closes with the answer', async () => {
  const page = await drawInApp(<SuggestUsCard headerTxt="Nothing here?" btnTxt="Tell us" />, store);
  await tap('Tell us');
  await tap('Submit');
  expect(page.textContent).toContain(ASK_FOR_TEXT);
  await write('Ramphal');
  expect(page.textContent).not.toContain(ASK_FOR_TEXT);
  await tap('Submit');
  // The first request is still unanswered, so this tap must not send another.
  await tap('Submit');
  expect(vi.mocked(saveSuggestUs).mock.calls).toEqual([[{ message: 'Ramphal', accessToken: undefined }]]);
  expect(sheets()).toBe(1);
  await answer({ success: true, message: 'Thank you' });
  expect(sheets()).toBe(0);
  expect(store.getState().appReducer.snackBarWithIcon).toMatchObject({ message: 'Thank you' });
});

test('the page leaves with the answer, also with a refusal', async () => {
  const goBackHome = vi.fn();
  await drawInApp(<SuggestUsPage goBackHome={goBackHome} />, store);
  await tap('Suggest us');
  expect(saveSuggestUs).not.toHaveBeenCalled();
  // A space is enough to pass the form's check for an empty text.
  await write(' ');
  await tap('Suggest us');
  await tap('Suggest us');
  expect(saveSuggestUs).toHaveBeenCalledOnce();
  expect(goBackHome).not.toHaveBeenCalled();
  // An answer without `success` counts as a refusal: the page leaves all the same, and an error is
  // shown.
  await answer({});
  expect(goBackHome).toHaveBeenCalledOnce();
  expect(store.getState().appReducer.snackBar).toMatchObject({
    message: 'Ohh! Something went wrong.',
    error: true,
  });
});

/** Until the next search begins. */
function Results({ goBackHome }: { goBackHome: () => void }) {
  // The button unmounts the page while its request is under way, as a new search would.
  const [isInVain, setInVain] = useState(true);
  return isInVain ? (
    <>
      <SuggestUsPage goBackHome={goBackHome} />
      <button type="button" aria-label="Search on" onClick={() => setInVain(false)} />
    </>
  ) : null;
}

test('whoever has searched on meanwhile stays', async () => {
  const goBackHome = vi.fn();
  await drawInApp(<Results goBackHome={goBackHome} />, store);
  await write('Ramphal');
  await tap('Suggest us');
  await tap('Search on');
  await answer({ success: true, message: 'Thank you' });
  expect(goBackHome).not.toHaveBeenCalled();
  // Staying doesn't silence the answer: the thanks are shown even though the form is gone.
  expect(store.getState().appReducer.snackBarWithIcon).toMatchObject({ message: 'Thank you' });
});
