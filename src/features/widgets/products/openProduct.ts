import { navigate, navigationRef, replaceScreen } from '@/core/navigation';
import type { ProductItem } from '@/core/records/product';

/** Opens a product's page. From one product's page to the next there is one step back, however many were seen. */
export function openProduct({ prod_id, is_pdp_enable }: ProductItem): void {
  if (!is_pdp_enable) return;
  const shown = navigationRef.getCurrentRoute();
  const params = shown?.params as { prod_id?: number } | undefined;
  if (params?.prod_id === prod_id) return;
  const open = shown?.name === 'ProductDetail' ? replaceScreen : navigate;
  open('ProductDetail', { prod_id });
}
