// Saves the papers of an order where the customer finds them.
import { showDialog } from '@/components/overlays';
import { inProgress } from '@/components/overlays/inProgress';
import { showError } from '@/components/overlays/showError';
import { getInvoiceLink } from '@/core/api/orders';
import { INVOICE_DOWNLOAD_URL } from '@/core/config/LaterUrls';
import { pdfLinkDownload } from '@/core/handOffs';
import { askForStorage, openPhoneSettings } from '@/platform/storagePermission';
import { ActionCreators, type Store, selectAccessToken } from '@/store';

/**
 * The chosen type lives in this call, not in the store: setInvoiceType and askForPermission must
 * be used on the same returned object, or the choice is lost.
 */
export function invoicesOf(store: Store, selectedOrderId: number | string) {
  let chosen = '';

  // The default is read at the time of the call, so without an argument the latest choice counts,
  // or '' if there was none.
  async function fetchInvoiceLink(type = chosen): Promise<void> {
    const accessToken = selectAccessToken(store.getState());
    const asked = getInvoiceLink({ accessToken }, selectedOrderId, type);
    const { success, data, message, error } = await inProgress(store, asked);
    // The download is tried only after a successful answer, and both have to succeed.
    const isSaved =
      success &&
      (await pdfLinkDownload(`${INVOICE_DOWNLOAD_URL}${data}`, `KELVO_Invoice_${selectedOrderId}`));
    // After a failed download there may be no error to quote; showError then gets undefined.
    if (!isSaved) showError(store, error?.message);
    else if (message) store.dispatch(ActionCreators.showSnackBar({ message, error: false }));
  }

  return {
    selectedOrderId,
    setInvoiceType(type: string): void {
      chosen = type;
    },
    fetchInvoiceLink,
    async askForPermission(): Promise<void> {
      const answer = await askForStorage();
      if (answer === 'granted') return fetchInvoiceLink();
      // Nothing is saved now, but the choice stays for the next call.
      if (answer === 'asked') return;
      showDialog({
        title: 'Permission Alert',
        message: 'Allow Kelvo to access your Media',
        buttons: [{ text: 'Deny' }, { text: 'Settings', onPress: openPhoneSettings }],
      });
    },
  };
}
