// The cards of a strip play one at a time.

interface Turn {
  /** The card whose turn it is. */
  current: number;
  /** The cards that were wholly in sight when the strip last came to rest. */
  seen: readonly number[];
}

export const FIRST_TURN: Turn = { current: 0, seen: [] };

/** The strip has come to rest. The first card in sight plays; if there is none, `otherwise`. */
export function afterRest(seen: readonly number[], otherwise: number): Turn {
  return { current: seen[0] ?? otherwise, seen };
}

/** A video has ended, or can't be played. The `next` card follows only if it can be seen. */
export function afterEnd({ current, seen }: Turn, next: number): Turn {
  return { current: seen.includes(next) ? next : current, seen };
}
