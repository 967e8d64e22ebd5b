/*
 * Checks what the customer is told once an invoice has been asked for, and what each answer about
 * storage leads to. Every test starts with a new store and with mocks that let the whole way
 * succeed, then changes just the answer it is about. The snack bar is read back from the store,
 * while downloads and dialogs are counted on the mocks.
 */
import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { showDialog } from '@/components/overlays';
import { getInvoiceLink } from '@/core/api';
import { pdfLinkDownload } from '@/core/handOffs';
import { askForStorage } from '@/platform/storagePermission';
import type { Store } from '@/store';
import { newStore } from '@/testing/app';
import { invoicesOf } from './invoices';

vi.mock('@/core/handOffs');
vi.mock('@/platform/storagePermission');
vi.mock('@/components/overlays', () => ({ showDialog: vi.fn() }));

let store: Store;
const said = () => store.getState().appReducer.snackBar;

beforeEach(async () => {
  // The reset drops the answers given to the mocks as well as their calls, so the good answers
  // below have to be set after it. The counts in the table further down rely on starting at zero.
  vi.resetAllMocks();
  store = await newStore({ access_token: 'token' });
  vi.mocked(getInvoiceLink).mockResolvedValue({ success: true, data: 'a.pdf', message: 'Saved' });
  vi.mocked(pdfLinkDownload).mockResolvedValue(true);
});

test('a saved invoice is confirmed, one that was not isn’t', async () => {
  await invoicesOf(store, 7).fetchInvoiceLink('refund');
  // The first argument, which carries the token, is cut off; the order and the type of paper
  // remain.
  expect(vi.mocked(getInvoiceLink).mock.lastCall?.slice(1)).toEqual([7, 'refund']);
  expect(vi.mocked(pdfLinkDownload).mock.lastCall?.[1]).toBe('KELVO_Invoice_7');
  expect(said()).toEqual({ message: 'Saved', error: false });
  vi.mocked(pdfLinkDownload).mockResolvedValue(false);
  await invoicesOf(store, 7).fetchInvoiceLink('refund');
  expect(said()).toEqual({ message: 'Ohh! Something went wrong.', error: true });
  // Now the link itself is refused, so no download is tried and the message of the answer is shown
  // instead of the general one.
  vi.mocked(getInvoiceLink).mockResolvedValue({ success: false, error: { message: 'Not yet' } });
  await invoicesOf(store, 7).fetchInvoiceLink('refund');
  expect(said()).toEqual({ message: 'Not yet', error: true });
});

test.each([
  ['granted', 1, 0],
  ['asked', 0, 0],
  ['blocked', 0, 1],
] as const)('an older phone that says "%s"', async (answer, downloads, dialogs) => {
  vi.mocked(askForStorage).mockResolvedValue(answer);
  const invoices = invoicesOf(store, 7);
  invoices.setInvoiceType('invoice');
  await invoices.askForPermission();
  expect(vi.mocked(pdfLinkDownload)).toHaveBeenCalledTimes(downloads);
  expect(vi.mocked(showDialog)).toHaveBeenCalledTimes(dialogs);
});
