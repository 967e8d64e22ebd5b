/** A browser takes the colour from the page (public/index.html). */
export function StatusBarView() {
  return null;
}
