// Saves the papers of an order where the customer finds them.
import { showDialog } from '@/components/overlays';
import { COMMON_ERROR } from '@/core/AppTexts';
import { getInvoiceLink } from '@/core/api/orders';
import { pdfLinkDownload } from '@/core/handOffs';
import { INVOICE_DOWNLOAD_URL } from '@/core/LaterUrls';
import { askForStorage, openPhoneSettings } from '@/platform/storagePermission';
import { ActionCreators, type Store, selectAccessToken } from '@/store';

/**
 * The chosen type lives in this closure, so the object has to be kept from the choice until the
 * download: a fresh one starts with an empty type.
 */
export function invoicesOf({ dispatch, getState }: Store, selectedOrderId: number | string) {
  let chosen = '';

  // The default is read at each call, so a bare call after the permission was granted uses the
  // latest choice.
  async function fetchInvoiceLink(type = chosen): Promise<void> {
    dispatch(ActionCreators.showProgressBar());
    const accessToken = selectAccessToken(getState());
    const { success, data, message, error } = await getInvoiceLink({ accessToken }, selectedOrderId, type);
    dispatch(ActionCreators.hideProgressBar());
    // The download is tried only once the service has given a link. Either step failing counts as
    // not saved, and a failed download without an error from the service gets the common text.
    const isSaved =
      success &&
      (await pdfLinkDownload(`${INVOICE_DOWNLOAD_URL}${data}`, `KELVO_Invoice_${selectedOrderId}`));
    const text = isSaved ? message : error?.message || COMMON_ERROR;
    if (text) dispatch(ActionCreators.showSnackBar({ message: text, error: !isSaved }));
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
      // The customer has just answered the phone's own question, so no second dialog follows.
      if (answer === 'asked') return;
      showDialog({
        title: 'Permission Alert',
        message: 'Allow Kelvo to access your Media',
        buttons: [{ text: 'Deny' }, { text: 'Settings', onPress: openPhoneSettings }],
      });
    },
  };
}
