// The browser's Back plays the phone's back button. A browser only tells of Back when it has an entry of ours to
// return to, so there are always at least as many entries as things to go back from: open screens and what lies
// above them. What an entry held before doesn't matter; the app decides what Back does. An entry too many costs
// nothing: when nobody wants Back, all of them are left at once.

interface Listener {
  ask: () => boolean;
  escape: boolean;
}

const listeners: Listener[] = [];
let screensToLeave = 0;
let path = window.location.pathname;
let step = entry();

function entry(): number {
  return Number(window.history.state?.step ?? 0);
}

function addMissingEntries(): void {
  const needed = screensToLeave + listeners.filter((listener) => listener.escape).length;
  // Back passes over entries from before the first tap. WebKit does so for ever, and would leave the app later.
  if (step < needed && navigator.userActivation?.hasBeenActive === false) {
    window.addEventListener('click', addMissingEntries, { capture: true, once: true });
    return;
  }
  while (step < needed) {
    step += 1;
    window.history.pushState({ step }, '', path);
  }
}

function ask(candidates: Listener[]): boolean {
  return [...candidates].reverse().some((listener) => listener.ask());
}

function listen(listener: Listener): () => void {
  listeners.push(listener);
  addMissingEntries();
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
  };
}

/**
 * Asks a listener when the customer presses Back: the phone's button, or the browser's. The newest one is asked
 * first; `true` means that it has dealt with it. Returns the way to stop.
 */
export function onBack(listener: () => boolean): () => void {
  return listen({ ask: listener, escape: false });
}

/** The same for what lies above the screens; a keyboard's Escape counts too. */
export function onBackOrEscape(listener: () => boolean): () => void {
  return listen({ ask: listener, escape: true });
}

let startAddress: string | undefined = path;

/** The path that the page was opened or reloaded with; known to the first who asks. */
export function takeStartAddress(): string | undefined {
  const address = startAddress;
  startAddress = undefined;
  return address;
}

let startLink = window.location.search ? window.location.href : undefined;

/** The whole address that the page was opened with, if it brings anything beside a path; known to the first who asks. */
export function takeStartLink(): string | undefined {
  const link = startLink;
  startLink = undefined;
  return link;
}

/** Shows the screen's path, and keeps Back working for the screens below it. */
export function showAddress(nextPath: string, stepsBack: number): void {
  path = nextPath;
  screensToLeave = stepsBack;
  addMissingEntries();
  window.history.replaceState({ step }, '', path);
}

window.addEventListener('popstate', () => {
  const forward = entry() > step;
  step = entry();
  if (forward) return window.history.replaceState({ step }, '', path);
  if (!ask(listeners)) return window.history.go(-step - 1);
  setTimeout(() => {
    // The entry may be older than the screen that shows.
    window.history.replaceState({ step }, '', path);
    // Somebody may have used Back without closing anything.
    addMissingEntries();
  });
});

// On its way down to the field that has the focus, since a field keeps its keys to itself.
const onKey = ({ key, isComposing }: KeyboardEvent) => {
  if (key === 'Escape' && !isComposing) ask(listeners.filter((listener) => listener.escape).slice(-1));
};
window.addEventListener('keydown', onKey, { capture: true });
