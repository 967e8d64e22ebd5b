import { act, useState } from 'react';
import { Pressable, Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { Overlay } from './Overlay';
import { showDialog } from './showDialog';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

function Page() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Pressable role="button" onPress={() => setOpen(true)}>
        <Text>Choose a city</Text>
      </Pressable>
      {isOpen && (
        <Overlay label="Cities" onClose={() => setOpen(false)}>
          <Text>Pune</Text>
        </Overlay>
      )}
    </>
  );
}

/** What is open, from below to above, once everything has moved. */
function open(): (string | null)[] {
  act(() => vi.advanceTimersByTime(1000));
  return [...document.querySelectorAll('[role=dialog]')].map((layer) => layer.getAttribute('aria-label'));
}
const pressEscape = () =>
  act(() => void window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' })));

test('dialogs lie above sheets, and Escape closes one after the other', async () => {
  await drawInApp(<Page />, await newStore());
  act(() => showDialog({ title: 'First' }));
  await tap('Choose a city');
  act(() => showDialog({ title: 'Second' }));
  expect(open()).toEqual(['Cities', 'First', 'Second']);
  pressEscape();
  expect(open()).toEqual(['Cities', 'First']);
  pressEscape();
  pressEscape();
  expect(open()).toEqual([]);
});

test('what lies on the top floor stays above dialogs that come later', async () => {
  await drawInApp(
    <Overlay label="Update" floor="top">
      <Text>Update now</Text>
    </Overlay>,
    await newStore(),
  );
  act(() => showDialog({ title: 'Late' }));
  pressEscape();
  expect(open()).toEqual(['Late', 'Update']);
  await tap('OK');
  expect(open()).toEqual(['Update']);
});

test('a sheet that cannot be drawn closes, its owner hears of it, and the page below goes on', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const close = vi.fn();
  const page = await drawInApp(
    <>
      <Text>The shop</Text>
      <Overlay label="Rating" onClose={close}>
        <Text>{{} as never}</Text>
      </Overlay>
    </>,
    await newStore(),
  );
  expect(open()).toEqual([]);
  expect(page.textContent).toBe('The shop');
  expect(close).toHaveBeenCalledOnce();
});

test('the keyboard comes back to what has opened a sheet', async () => {
  const page = await drawInApp(<Page />, await newStore());
  const opener = page.querySelector<HTMLElement>('[role=button]');
  act(() => opener?.focus());
  await tap('Choose a city');
  expect(document.activeElement?.getAttribute('aria-label')).toBe('Cities');
  await act(async () => void window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' })));
  expect(document.activeElement).toBe(opener);
});

test('a dialog that must be answered stays until it is', async () => {
  await drawInApp(<Text>The shop</Text>, await newStore());
  const remove = vi.fn();
  const buttons = [{ text: 'Keep' }, { text: 'Remove', onPress: remove }];
  act(() =>
    showDialog({
      picture: 'bin.webp',
      title: 'Remove it?',
      html: 'You lose <b>₹20</b>.',
      buttons,
      mustAnswer: true,
    }),
  );
  pressEscape();
  expect(open()).toEqual(['Remove it?']);
  const dialog = document.querySelector('[role=dialog]');
  expect(dialog?.textContent).toBe('Remove it?You lose ₹20.KeepRemove');
  expect(dialog?.querySelector('img')?.getAttribute('src')).toBe('bin.webp');
  await tap('Remove');
  expect(open()).toEqual([]);
  expect(remove).toHaveBeenCalledTimes(1);
});
