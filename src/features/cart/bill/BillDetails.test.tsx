import '@/testing/api';
import { expect, test, vi } from 'vitest';
import type { BillDetailsData, BillRow, CartSummary } from '@/core/records/cart';
import { openAddress } from '@/platform/opener';
import { setOs } from '@/platform/os';
import { drawInApp, newStore } from '@/testing/app';
import { draw, tap } from '@/testing/draw';
import { BillDetails } from './BillDetails';

vi.mock('@/platform/opener');
vi.mock('@/core/analytics/services');

const row = (id: number, heading: string, amount: string, more: Partial<BillRow> = {}): BillRow => ({
  id,
  heading,
  amount,
  ...more,
});

const drawBill = async (bill: Partial<BillDetailsData>, steps = {}) =>
  drawInApp(
    <BillDetails
      isFromOrder
      data={{ text: 'Bill', data: [], ...bill }}
      selectedOrderId={9}
      setInvoiceType={() => {}}
      fetchInvoiceLink={() => {}}
      askForPermission={() => {}}
      {...steps}
    />,
    await newStore(),
  );

test('a row is left out when it has nothing to say, but never the delivery', async () => {
  const page = await drawBill({
    data: [row(1, 'Items', ''), row(2, '', '₹6'), row(3, 'Delivery', ''), row(8, 'Unknown', '₹1')],
  });
  expect(page.textContent).toBe('BillDeliveryUnknown₹1');
});

test('what was paid opens to show from which wallets, in all such rows at once', async () => {
  const paid = (heading: string, wallet: string) =>
    row(10, heading, `₹${heading}`, { wallet_payments: [row(7, wallet, '₹5')] });
  const page = await drawBill({ data: [paid('1', 'Cash'), paid('2', 'Card')] });
  expect(page.textContent).toBe('Bill1₹12₹2');
  await tap('₹1');
  expect(page.textContent).toBe('Bill1₹1Cash₹52₹2Card₹5');
});

test('one invoice is fetched by its link, several from a list that closes behind the choice', async () => {
  const fetchInvoiceLink = vi.fn();
  const invoice = (...types: string[]) => ({
    is_invoice_visible: true,
    invoice: {
      invoice_text: 'Invoice',
      invoice_detail: types.map((type) => ({ type, name: `For ${type}` })),
    },
  });
  await drawBill(invoice('a'), { fetchInvoiceLink });
  await tap('Invoice');
  expect(fetchInvoiceLink).toHaveBeenLastCalledWith('a');

  document.body.innerHTML = '';
  const page = await drawBill(invoice('a', 'b'), { fetchInvoiceLink });
  expect(page.textContent).toBe('BillInvoice');
  await tap('Invoice');
  await tap('For b');
  expect(fetchInvoiceLink).toHaveBeenLastCalledWith('b');
  expect(page.textContent).toBe('BillInvoice');
});

test('the partner can be called', async () => {
  await drawBill({ partner_details: { heading: 'Ravi', contact: '98' } });
  await tap('Call 98');
  setOs('ios');
  await tap('Call 98');
  setOs('android');
  expect(vi.mocked(openAddress).mock.calls.map(([address]) => address)).toEqual(['tel:98', 'telprompt:98']);
});

test('a cart offers a recharge only when the offer is complete', async () => {
  const bannerPressed = vi.fn();
  const drawCart = (reward_text: string) =>
    draw(
      <BillDetails
        data={
          {
            billing_details: { text: 'Bill', data: [], partner_details: { heading: 'Ravi', contact: '98' } },
            recharge_order_info: { save_text: 'Save ', save_amount: '₹5', reward_text },
          } as unknown as CartSummary
        }
        showRewardPopup
        bannerPressed={bannerPressed}
        showBillDetailInfoContainer={false}
        toggleBillDetailInfoContainer={() => {}}
      />,
    );
  expect((await drawCart('')).textContent).toBe('Bill');
  document.body.innerHTML = '';
  expect((await drawCart(' more')).textContent).toBe('BillSave ₹5 more');
  await tap('Save ₹5 more');
  expect(bannerPressed).toHaveBeenCalledOnce();
});
