import { showDialog } from '@/components/overlays';
import { COMMON_ERROR } from '@/core/config/AppTexts';
import { NO_SAVED_ADDRESS } from '@/core/records/address';
import type { Store } from '@/store';

/** While an order is on its way to it, the address stays; then the customer is told why. */
export function canChangeAddress({ getState }: Store): boolean {
  const { addressDetail } = getState().appReducer;
  // Nothing is on its way to whoever has none yet.
  if (addressDetail?.can_update || addressDetail?.error?.code === NO_SAVED_ADDRESS) return true;
  showDialog({
    title: addressDetail?.address_change_header || 'Oops!',
    message: addressDetail?.address_change_text || COMMON_ERROR,
  });
  return false;
}
