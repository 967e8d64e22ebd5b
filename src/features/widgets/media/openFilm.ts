import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { navigate } from '@/core/navigation';
import type { ProductVideoWidget } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import type { Store } from '@/store';

/** A tap on a product's video opens the whole one, with the others of its strip beside it. */
export function openFilm({ getState }: Store, items: ProductVideoWidget, selectedItem: ProductItem): void {
  if (!getState().localReducer.isInternetRechable) return;
  reportEvent('video_element_click', { Prod_name: selectedItem.name, Prod_id: selectedItem.prod_id });
  navigate('VideoInfromation', { items, selectedItem });
}
