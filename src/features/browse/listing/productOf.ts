import type { ListingRow } from '@/core/records/browse';

/** Tells rows apart: a product that slips to the next page while the customer reads is listed once. */
export function productOf(row: ListingRow): unknown {
  return row.item_type === 'product' ? String(row.data.id) : row;
}
