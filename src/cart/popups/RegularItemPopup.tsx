// A deal can't be had, or not once more. The same product at its usual price can.
import { useWatched } from '@/core/watched';
import { hideRegularItemModal, regularItemTexts } from '../visit/flashDeals';
import { newItemQtyAdded } from '../visit/lineChanges';
import type { Visit } from '../visit/Visit';
import { ErrorPopup } from './ErrorPopup';

export function RegularItemPopup({ visit }: { visit: Visit }) {
  const { showRegularItemModal, regularItemData: deal, flashDlInfo } = useWatched(visit.state, (all) => all);
  const product = deal?.normal_product;
  if (!showRegularItemModal || !deal) return null;
  const close = () => hideRegularItemModal(visit);
  return (
    <ErrorPopup
      picture={1}
      {...regularItemTexts(deal, flashDlInfo)}
      cancel="Close"
      onCancel={close}
      ok={`Add for ₹${product?.price}`}
      onOk={() => {
        close();
        if (product) newItemQtyAdded(visit, product);
      }}
    />
  );
}
