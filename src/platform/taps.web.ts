/**
 * A browser's click goes to whatever lies under the finger when it leaves, though another page may have come since it
 * touched. Only what it came down on takes the tap, as on a phone. Returns the way to stop.
 */
export function keepTapsInPlace(): () => void {
  let down: { target: Node; x: number; y: number } | undefined;

  const touch = ({ target, clientX, clientY }: PointerEvent) => {
    down = { target: target as Node, x: clientX, y: clientY };
  };
  const click = (event: MouseEvent) => {
    const touched = down;
    down = undefined;
    // Keyboards and screen readers press without one.
    if (!touched || event.detail === 0) return;
    const button = (event.target as Element).closest('[tabindex]');
    if (button?.contains(touched.target)) return;
    // A finger that just misses a small button may be helped to it. Nothing has changed then.
    if (document.elementFromPoint(touched.x, touched.y) === touched.target) return;
    event.stopPropagation();
    event.preventDefault();
  };

  window.addEventListener('pointerdown', touch, { capture: true });
  window.addEventListener('click', click, { capture: true });
  return () => {
    window.removeEventListener('pointerdown', touch, { capture: true });
    window.removeEventListener('click', click, { capture: true });
  };
}
