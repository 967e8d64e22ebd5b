import { frame } from './frame';

// Less than this is the browser's own address bar coming and going.
const LOWEST_KEYBOARD = 120;

/** Tells how much of the screen the keyboard covers, 0 when it's hidden. Returns the way to stop. */
export function watchKeyboard(listener: (height: number) => void): () => void {
  const viewport = window.visualViewport;
  if (!viewport) return () => {};
  let last = 0;
  const measure = () => {
    // Two fingers that enlarge the page make it smaller too.
    const covered = frame.height - viewport.height * viewport.scale;
    const height = isTyping() && covered >= LOWEST_KEYBOARD ? covered : 0;
    if (height !== last) listener(height);
    last = height;
  };
  viewport.addEventListener('resize', measure);
  return () => viewport.removeEventListener('resize', measure);
}

export function hideKeyboard(): void {
  // A button keeps the focus: whoever has only a keyboard would lose the place.
  if (isTyping()) (document.activeElement as HTMLElement).blur();
}

/** A window that is made smaller looks like a keyboard otherwise. */
function isTyping(): boolean {
  return /^(input|textarea)$/i.test(document.activeElement?.tagName ?? '');
}
