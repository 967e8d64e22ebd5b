import { showDialog } from '@/components/overlays';
import { COMMON_ERROR } from '@/core/AppTexts';
import type { Store } from '@/store';

/** While an order is on its way to it, the address stays; then the customer is told why. */
export function canChangeAddress({ getState }: Store): boolean {
  const { addressDetail } = getState().appReducer;
  if (addressDetail?.can_update) return true;
  showDialog({
    title: addressDetail?.address_change_header || 'Oops!',
    message: addressDetail?.address_change_text || COMMON_ERROR,
  });
  return false;
}
