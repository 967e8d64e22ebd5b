import { recentSearchHistory, recentSearchPost } from '@/core/api/products';
import type { ProductItem } from '@/core/records/product';
import { session } from '@/core/state/session';
import { type Store, selectAccessToken } from '@/store';

/** Notes what a search has led to, once for each product until the customer forgets the searches. */
export function noteFound(store: Store, { prod_id, name, small_image_id }: ProductItem): void {
  if (session.recentSearchArr.includes(prod_id)) return;
  session.recentSearchArr.push(prod_id);
  const accessToken = selectAccessToken(store.getState());
  recentSearchHistory({ accessToken, body: { prod_list: [{ prod_id, name }] } });
  if (accessToken) {
    recentSearchPost({ accessToken, body: { product_list: [{ prod_id, name, small_image_id }] } });
  }
}
