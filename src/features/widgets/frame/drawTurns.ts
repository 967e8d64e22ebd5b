// The rows of a list are drawn one after the other, those in sight first; and none while the list flies past faster
// than anybody can read, so that it follows the finger on a slow phone too.
import { timeSince } from '@/core/time';

/** In px per ms. */
const TOO_FAST = 3;
/** Single steps say little: they come late or together on a slow phone. */
const SAMPLE_MS = 150;
/** A list that hasn't moved for so long has stopped. */
const STOPPED_MS = 250;

/** `inSight` names a row that the customer sees. */
export function createDrawTurns(inSight: () => number) {
  const waiting = new Map<number, () => void>();
  let drawn: number | undefined;
  /** While it flies. */
  let flight: ReturnType<typeof setTimeout> | undefined;
  let last = { y: 0, time: 0 };

  function next(): void {
    if (drawn !== undefined || flight || waiting.size === 0) return;
    const seen = inSight();
    drawn = [...waiting.keys()].reduce((one, other) =>
      Math.abs(other - seen) < Math.abs(one - seen) ? other : one,
    );
    const draw = waiting.get(drawn)!;
    waiting.delete(drawn);
    draw();
  }

  function land(): void {
    flight = undefined;
    next();
  }

  return {
    /** Calls `draw` when it is the row's turn. What it returns is called once the row is drawn, or gone. */
    wait(row: number, draw: () => void): () => void {
      waiting.set(row, draw);
      // Others may come with it, and be nearer.
      queueMicrotask(next);
      return () => {
        waiting.delete(row);
        if (drawn === row) drawn = undefined;
        next();
      };
    },
    /** The list has been scrolled to `y`. */
    moved(y: number): void {
      const took = timeSince(last.time);
      if (took < SAMPLE_MS) return;
      const speed = Math.abs(y - last.y) / took;
      last = { y, time: Date.now() };
      clearTimeout(flight);
      // After a rest, the first step doesn't tell yet how fast the others will be.
      const begins = took > STOPPED_MS;
      flight = begins || speed > TOO_FAST ? setTimeout(land, STOPPED_MS) : undefined;
      next();
    },
  };
}
