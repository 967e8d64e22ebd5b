import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { keepTapsInPlace } from './taps';

let stop: () => void;
beforeEach(() => {
  stop = keepTapsInPlace();
  document.body.innerHTML = `
    <div id="page">
      <div tabindex="0" id="cart"><b id="count">3 items</b><b id="value">₹96</b></div>
      <div tabindex="0" id="order"><b id="pay">Place Order</b></div>
    </div>
    <div id="cover"></div>`;
});
afterEach(() => stop());

test.each([
  ['the same button', 'count', 'value', 'value', 1, true],
  ['another button that stands there by then', 'count', 'pay', 'pay', 1, false],
  ['a button that was covered', 'cover', 'pay', 'pay', 1, false],
  ['a button that a finger has just missed', 'page', 'pay', 'page', 1, true],
  ['a button that a keyboard presses', 'count', 'pay', 'pay', 0, true],
])('%s', (_, touched, clicked, isThereNow, detail, counts) => {
  const element = (id: string) => document.getElementById(id)!;
  document.elementFromPoint = () => element(isThereNow);
  const press = vi.fn();
  element('page').addEventListener('click', press);
  element(touched).dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
  element(clicked).dispatchEvent(new MouseEvent('click', { bubbles: true, detail }));
  expect(press).toHaveBeenCalledTimes(counts ? 1 : 0);
});
