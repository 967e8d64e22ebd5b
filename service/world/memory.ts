const pieces: (() => void)[] = [];

/** A piece of the world: lives in memory, and a reset puts it back to how it began. */
export function remembered<T>(begin: () => T): { now: T } {
  const piece = { now: begin() };
  pieces.push(() => {
    piece.now = begin();
  });
  return piece;
}

/** What every customer has of their own: it begins when it is first asked for. */
export function rememberedFor<Who extends { id: number }, T>(
  begin: (customer: Who) => T,
): (customer: Who) => T {
  const all = remembered(() => new Map<number, T>());
  return (customer) => {
    if (!all.now.has(customer.id)) all.now.set(customer.id, begin(customer));
    return all.now.get(customer.id)!;
  };
}

export function resetWorld(): void {
  for (const reset of pieces) reset();
}
