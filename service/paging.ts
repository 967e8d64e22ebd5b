const PAGE = 10;

/** One page of a list, counted from 1, and whether more follows. */
export function pageOf<T>(list: readonly T[], page: unknown, size = PAGE) {
  const number = Math.max(1, Math.floor(Number(page)) || 1);
  return {
    number,
    items: list.slice((number - 1) * size, number * size),
    more: list.length > number * size,
  };
}
