// The home feed's deals, below the cart.
import { useMemo } from 'react';
import { ScreenType } from '@/core/config/AppConstants';
import { useWatched } from '@/core/state/watched';
import { Widget, type WidgetHost } from '@/features/widgets';
import type { CartVisit } from '../visit/CartVisit';
import { showRegularItem } from '../visit/flashDeals';
import { flashDealAdd, newItemQtyRemoved } from '../visit/lineChanges';

export function FlashDealsBlock({ visit }: { visit: CartVisit }) {
  const deals = useWatched(visit.state, ({ flashDealData }) => flashDealData);
  const index = useWatched(visit.state, ({ flashDealIndex }) => flashDealIndex);
  const host = useMemo<WidgetHost>(
    () => ({
      screen: ScreenType.FEED,
      addProduct: (item) => flashDealAdd(visit, item),
      removeProduct: (item) => newItemQtyRemoved(visit, item),
      showRegularItem: (tap) => showRegularItem(visit, tap),
    }),
    [visit],
  );
  return deals && <Widget widget={deals} index={index ?? 0} host={host} />;
}
