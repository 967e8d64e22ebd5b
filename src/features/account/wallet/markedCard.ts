/** Which card the dots mark when the row has moved by so many cards. Of two, the second one at once. */
export function markedCard(moved: number, cards: number, before: number): number {
  if (moved <= 0) return 0;
  if (cards === 2) return 1;
  return moved < 1 ? before : Math.min(Math.round(moved), cards - 1);
}
