// The one clock of everything that counts down. It ticks while somebody listens, and at once when the customer comes
// back to the app, whose timers have slept.
import { watchAppState } from '@/platform/appState';

const listeners = new Set<() => void>();
let stop: () => void;

export function everySecond(listener: () => void): () => void {
  if (listeners.size === 0) start();
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size === 0) stop();
  };
}

function start(): void {
  const tick = () => {
    for (const listener of listeners) listener();
  };
  const timer = setInterval(tick, 1000);
  const unwatch = watchAppState(tick);
  stop = () => {
    clearInterval(timer);
    unwatch();
  };
}
