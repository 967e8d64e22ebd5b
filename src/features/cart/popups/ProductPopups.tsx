// What a product on the Cart opens: its usual price when its deal can't be had, and what reward money makes of it.
import { useWatched } from '@/core/state/watched';
import { closeRewardModal, ProductItemModal, RewardDetailModal } from '@/features/product/popups';
import { selectAccessToken, useAppSelector } from '@/store';
import type { CartVisit } from '../visit/CartVisit';
import { hideRegularItemModal } from '../visit/flashDeals';
import { newItemQtyAdded, newItemQtyRemoved } from '../visit/lineChanges';

export function ProductPopups({ visit }: { visit: CartVisit }) {
  const { showRegularItemModal, regularItemData, flashDlInfo } = useWatched(visit.state, (all) => all);
  const isSignedIn = useAppSelector((state) => Boolean(selectAccessToken(state)));
  if (showRegularItemModal && regularItemData) {
    return (
      <ProductItemModal
        item={regularItemData}
        flashDealInfo={flashDlInfo}
        itemQtyAdded={(product) => newItemQtyAdded(visit, product)}
        itemQtyRemoved={(product) => newItemQtyRemoved(visit, product)}
        hideRegularItemModal={() => {
          hideRegularItemModal(visit);
          // A reward price tapped here would open only now, for no visible reason.
          closeRewardModal(visit.store);
        }}
      />
    );
  }
  return isSignedIn && <RewardDetailModal />;
}
