import type { ListingRow } from '@/core/records/browse';

type Id = number | string | null | undefined;

/** Links bring as text what the service sends as a number. */
export function isSame(one: Id, other: Id): boolean {
  return String(one ?? '') === String(other ?? '');
}

/** Tells rows apart: a product that slips to the next page while the customer reads is listed once. */
export function productOf(row: ListingRow): unknown {
  return row.item_type === 'product' ? String(row.data.id) : row;
}
