type Id = number | string | null | undefined;

/** Links bring as text what the service sends as a number. */
export function isSame(one: Id, other: Id): boolean {
  return String(one ?? '') === String(other ?? '');
}
