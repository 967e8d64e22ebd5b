const pieces: (() => void)[] = [];

/** A piece of the world: lives in memory, and a reset puts it back to how it began. */
export function remembered<T>(begin: () => T): { now: T } {
  const piece = { now: begin() };
  pieces.push(() => {
    piece.now = begin();
  });
  return piece;
}

export function resetWorld(): void {
  for (const reset of pieces) reset();
}
