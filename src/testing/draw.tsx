// Draws a component for a unit test, in the browser's half of every package.
import { act, type ReactElement } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, vi } from 'vitest';

(globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = true;

const roots: Root[] = [];

afterEach(() => {
  act(() => {
    for (const root of roots.splice(0)) root.unmount();
  });
  document.body.innerHTML = '';
});

/** Returns the page; its `textContent` tells what can be read. */
export async function draw(element: ReactElement): Promise<HTMLElement> {
  const place = document.body.appendChild(document.createElement('div'));
  const root = createRoot(place);
  roots.push(root);
  await act(async () => root.render(element));
  return document.body;
}

/** So long a customer looks before the next tap: a minus that has just come takes none. */
export const look = () => new Promise((done) => setTimeout(done, 310));

/** Taps the button that says so, or is called so. */
export async function tap(name: string): Promise<void> {
  const buttons = [...document.querySelectorAll<HTMLElement>('[role=button], [role=radio], button')];
  const button = buttons.find((one) => one.textContent === name || one.getAttribute('aria-label') === name);
  if (!button)
    throw new Error(`No button "${name}" among ${buttons.map((one) => one.textContent).join(', ')}`);
  // No finger reaches such a one.
  if (getComputedStyle(button).pointerEvents === 'none') return;
  await act(async () => {
    button.click();
    // A card opens after its tap.
    if (vi.isFakeTimers()) await vi.advanceTimersByTimeAsync(0);
    else await new Promise((done) => setTimeout(done));
  });
}
