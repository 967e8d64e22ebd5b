const CLICK_PX = 5;
const THROW_MS = 200;
/** By then a smooth scroll has come to its end. */
const AT_REST_MS = 700;

/** Lets a mouse pull rows sideways, as a finger does. Returns the way to stop. */
export function pullRowsByMouse(): () => void {
  window.addEventListener('pointerdown', grab);
  return () => window.removeEventListener('pointerdown', grab);
}

function grab(down: PointerEvent): void {
  const row = down.pointerType === 'mouse' && down.button === 0 && rowAround(down.target as Element);
  if (!row) return;

  const from = row.scrollLeft;
  const hand = new AbortController();
  let isPulled = false;
  let last = down;
  let speed = 0;

  const pull = (move: PointerEvent) => {
    const way = down.clientX - move.clientX;
    if (!isPulled && Math.abs(way) < CLICK_PX) return;
    if (!isPulled) {
      isPulled = true;
      // From here on the release is no click on what lies under the mouse.
      row.setPointerCapture(down.pointerId);
      row.style.scrollSnapType = 'none';
    }
    row.scrollLeft = from + way;
    speed = (last.clientX - move.clientX) / Math.max(1, move.timeStamp - last.timeStamp);
    last = move;
  };
  const letGo = (up: PointerEvent) => {
    hand.abort();
    const isThrown = up.timeStamp - last.timeStamp < 50;
    if (!isPulled) return;
    glide(row, isThrown ? speed * THROW_MS : 0);
    setTimeout(() => {
      // Unless the mouse has it again.
      if (!row.hasPointerCapture(down.pointerId)) row.style.scrollSnapType = '';
    }, AT_REST_MS);
  };

  const { signal } = hand;
  window.addEventListener('pointermove', pull, { signal });
  window.addEventListener('pointerup', letGo, { signal });
  window.addEventListener('pointercancel', letGo, { signal });
  window.addEventListener('selectstart', (event) => event.preventDefault(), { signal });
}

function rowAround(element: Element | null): HTMLElement | undefined {
  for (let one = element; one; one = one.parentElement) {
    const isRow = one.scrollWidth > one.clientWidth && getComputedStyle(one).overflowX === 'auto';
    if (isRow) return one as HTMLElement;
  }
}

/** Rolls on a little. A row that rests at certain places (SnappingRow) goes to the next one. */
function glide(row: HTMLElement, way: number): void {
  const most = row.clientWidth / 2;
  const to = row.scrollLeft + Math.max(-most, Math.min(way, most));
  const step = Number(row.dataset.step);
  // Not `scrollTo`, which react-native-web has replaced by its own.
  row.scroll({ left: step ? Math.round(to / step) * step : to, behavior: 'smooth' });
}
