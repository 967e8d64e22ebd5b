/** A browser makes a click of the end of a long press, on whatever lies under the finger by then. */
export function dropTapAtEnd(): void {
  const over = new AbortController();
  const { signal } = over;
  const drop = (click: Event) => {
    click.stopPropagation();
    click.preventDefault();
    over.abort();
  };
  window.addEventListener('click', drop, { capture: true, signal });
  // None came: the next one counts.
  window.addEventListener('pointerdown', () => over.abort(), { capture: true, signal });
}
