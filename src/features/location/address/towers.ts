/** The towers whose name has the text in it, the shortest names first. */
export function findTowers(towers: readonly string[], text: string): string[] {
  const wanted = text.toLowerCase();
  return towers.filter((tower) => tower.toLowerCase().includes(wanted)).sort((a, b) => a.length - b.length);
}
