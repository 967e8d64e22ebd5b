// Takes out all that comes with the later delivery.
import { ActionCreators } from '@/store';
import type { CartVisit } from './CartVisit';

export function callValidateApiAndClearCartT2(visit: CartVisit): void {
  const { store, state } = visit;
  state.set({ isRemoveModalVisible: false });
  store.dispatch(ActionCreators.showProgressBar());
  const later = state.now.apiData?.t2_cart.active_items ?? [];
  visit.callNewCartValidationApi({
    clearT2Cart: true,
    // Free items that go with it can be taken back.
    referralRemovedItem: later.filter(({ is_referral_item }) => is_referral_item),
  });
}
