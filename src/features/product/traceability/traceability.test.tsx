/*
 * Draws a small list of two products with the real hook and sheet, and taps its way through it.
 * Requests stay open until a test answers them, so the sheet can be looked at between the tap and
 * the answer, and answers can arrive after the customer has moved on. The outcome is read from the
 * dialog's text and from the store's snack bar.
 */
import '@/testing/api';
import { act } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { Touchable } from '@/components/buttons/Touchable';
import { fetchDeliveryStatus } from '@/core/api';
import type { TraceAnswer } from '@/core/records/browse';
import type { Store } from '@/store';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { Popup, useTraceability } from '.';

let store: Store;
/** Answers the requests, in the order in which they were sent. */
let answers: ((answer: TraceAnswer) => Promise<void>)[];

beforeEach(async () => {
  answers = [];
  // Each call keeps its own resolver, so `answers[0]` belongs to the first tap and `answers[1]` to
  // the second. Resolving inside `act` lets React finish drawing before the next check.
  vi.mocked(fetchDeliveryStatus).mockImplementation(
    () =>
      new Promise((resolve) => {
        answers.push((answer) => act(async () => resolve(answer)));
      }),
  );
  store = await newStore();
});

function Products(manner: Parameters<typeof useTraceability>[0]) {
  const { traceablityClick, ...popup } = useTraceability(manner);
  return (
    <>
      <Touchable accessibilityLabel="Mango" onPress={() => traceablityClick('F1')} />
      <Touchable accessibilityLabel="Okra" onPress={() => traceablityClick('F2')} />
      <Popup {...popup} />
    </>
  );
}

/**
 * An empty string means an open sheet that is still waiting, as its bars have no text; undefined
 * means no sheet at all. The last dialog counts, since one that was closed may still be in the
 * document.
 */
const sheet = () => [...document.querySelectorAll('[role=dialog]')].at(-1)?.textContent;
const from = (heading: string): TraceAnswer => ({ success: true, heading });

test('the sheet opens at the tap, and never tells about the product before', async () => {
  await drawInApp(<Products />, store);
  await tap('Mango');
  expect(sheet()).toBe('');
  await tap('Close');
  await tap('Okra');
  // Mango's answer comes after its sheet was closed and Okra was tapped. The hook must drop it, so
  // Okra's sheet goes on waiting.
  await answers[0]?.(from('Ratnagiri'));
  expect(sheet()).toBe('');
  await answers[1]?.(from('Kolar'));
  expect(sheet()).toBe('Kolar');
  await tap('Close');
  await tap('Mango');
  // Closing also cleared the data, or Kolar would show here until Mango's new answer came.
  expect(sheet()).toBe('');
});

test.each([
  [{ message: 'We lost its trace.' }, 'We lost its trace.'],
  [undefined, 'Ohh! Something went wrong.'],
])('a refusal with %o closes the sheet and says "%s"', async (error, message) => {
  await drawInApp(<Products />, store);
  await tap('Mango');
  await answers[0]?.({ success: false, error });
  // A closed sheet may linger as inert, so only the others are counted.
  expect(document.querySelectorAll('[role=dialog]:not([inert])')).toHaveLength(0);
  expect(store.getState().appReducer.snackBar).toMatchObject({ message, error: true });
});

test('where it opens filled, there is no sheet before the answer', async () => {
  await drawInApp(<Products opensFilled isSilent />, store);
  await tap('Mango');
  expect(sheet()).toBeUndefined();
  await answers[0]?.({ success: false });
  // `isSilent` holds back the message of a refusal, which otherwise lands in this snack bar.
  expect(store.getState().appReducer.snackBar).toBeNull();
  await tap('Okra');
  await answers[1]?.(from('Kolar'));
  expect(sheet()).toBe('Kolar');
});
