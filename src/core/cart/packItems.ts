import type { ComboPackItem, ProductItem } from '../records/product';

/** What a pack holds. Listings send it as JSON text. */
export function packItems({ combo_prod_list: list }: ProductItem): ComboPackItem[] {
  if (typeof list !== 'string') return Array.isArray(list) ? list : [];
  try {
    const items = JSON.parse(list);
    return Array.isArray(items) ? items : [];
  } catch {
    return [];
  }
}
