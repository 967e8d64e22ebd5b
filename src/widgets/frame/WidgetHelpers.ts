/** Lines that a product's name takes on a card, unless its widget says otherwise. */
export const maxLineLength = 1;

/** Cuts a list into rows. An empty text keeps its place free. */
export function listToMatrix<Item>(list: readonly (Item | '')[], length: number): Item[][] {
  const rows: Item[][] = [];
  for (const [position, item] of list.entries()) {
    if (position % length === 0) rows.push([]);
    if (item !== '') rows.at(-1)!.push(item);
  }
  return rows;
}
