/*
 * Plays createItemComplaint without a screen: products are toggled, questions answered and photos
 * added, with the service mocked. What it holds is read in three ways: the answers in its state by
 * product id, gap() for the first thing still missing, and body() for what would be sent. Later
 * cases cover lost answers, late photos and a ticket that is being changed.
 */
import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { fetchItemIssues, UploadFileToUrl } from '@/core/api/helpCentre';
import type { ItemIssueEntry, ItemIssueOption, RaisedIssueItem, TicketOrderItem } from '@/core/records/help';
import type { Store } from '@/store';
import { newStore } from '@/testing/app';
import { createItemComplaint, type ItemComplaint } from './itemComplaint';

/**
 * Asks everything there is: a sub-issue, a percentage and a photo.
 */
const rotten: ItemIssueOption = {
  id: 1,
  title: 'Not fresh',
  sub_issues: [{ id: 7, title: 'Rotten' }],
  ask_percentage_question: true,
  percentage_arr: [0, 50],
  image_required: true,
};
const missing: ItemIssueOption = { id: 3, title: 'Missing', sub_issues: [] };
/**
 * Asks for a photo only, so its percentage stays open.
 */
const wrong: ItemIssueOption = { id: 4, title: 'Wrong item', sub_issues: [], image_required: true };
const options = [rotten, missing, wrong];

/**
 * The ids 42, 7 and, inside the pack, 19 are out of order on purpose of the sorting checked below.
 * They differ from prod_id, so a mix-up of the two would show.
 */
const milk: TicketOrderItem = { id: 42, prod_id: 1, prod_name: 'Milk', quantity: 2 };
const tomato: TicketOrderItem = { id: 7, prod_id: 2, prod_name: 'Tomato', quantity: 1 };
const pack: TicketOrderItem = { id: 100, is_combo: true, combo_prods: [{ id: 19, prod_id: 3, quantity: 1 }] };
const form = { order_details: { id: 5 }, order_items: [milk, tomato, pack], issues: { item: options } };
const photo = { data: 'abc', type: 'image/jpeg', fileName: 'a.jpg' };

let store: Store;
/**
 * A timer runs after the promises that are ready, so the mocked answers have arrived by then.
 */
const settle = () => new Promise((done) => setTimeout(done));
/**
 * Without `raised` a new complaint begins; with it, one that starts from an earlier ticket.
 */
const begin = (raised?: RaisedIssueItem[]) => createItemComplaint(store, 5, form, raised);
const entries = (complaint: ItemComplaint) => complaint.body().issue_details as ItemIssueEntry[];
const answerTo = (complaint: ItemComplaint, { id }: TicketOrderItem) => complaint.state.now.answers[id];

beforeEach(async () => {
  vi.resetAllMocks();
  store = await newStore({ access_token: 'token' });
  // Toggling a product asks for its issues, so an answer has to be ready in each case.
  vi.mocked(fetchItemIssues).mockResolvedValue({ success: true, data: options });
  vi.mocked(UploadFileToUrl).mockResolvedValue({ success: true, image_id: 'x.jpg' });
});

test('each question that an issue asks has to be answered, and another issue asks anew', async () => {
  const complaint = begin();
  const gap = () => complaint.gap()?.missing;
  expect(gap()).toBe('product');
  complaint.toggle(milk);
  // The issues come after the toggle, so they are waited for before they are looked at.
  await settle();
  expect([answerTo(complaint, milk)?.options, gap()]).toEqual([options, 'issue']);
  complaint.chooseIssue(milk.id, rotten);
  expect(gap()).toBe('subIssue');
  complaint.chooseSubIssue(milk.id, rotten.sub_issues[0]!);
  expect(gap()).toBe('percentage');
  // 0 is among the percentages on offer but counts as no answer; 50 closes the gap.
  complaint.choosePercentage(milk.id, 0);
  expect(gap()).toBe('percentage');
  complaint.choosePercentage(milk.id, 50);
  expect(complaint.gap()).toEqual({ product: milk, missing: 'photo' });
  // Not awaited yet: while the photo is on its way the gap is 'upload' rather than 'photo', so the
  // complaint can't pass as complete too early.
  const upload = complaint.addPhoto(milk.id, photo);
  expect(gap()).toBe('upload');
  await upload;
  expect(gap()).toBeUndefined();
  // Two milk were ordered, yet the quantity begins at 1. The image is sent as a path made from the
  // image_id of the upload.
  expect(entries(complaint)).toEqual([
    {
      item_id: 42,
      issue_id: 1,
      sub_issue_id: 7,
      images: [expect.stringMatching(/ticket\/x\.jpg$/)],
      quantity: 1,
      issue_per: 50,
    },
  ]);

  // Even the same issue chosen again clears sub-issue, percentage and photos.
  complaint.chooseIssue(milk.id, rotten);
  expect(answerTo(complaint, milk)).toMatchObject({ subIssue: null, percentage: null, photos: [] });
  complaint.toggle(milk);
  expect([answerTo(complaint, milk), gap()]).toEqual([undefined, 'product']);
});

test('packs stay within what was ordered, and products are told by their number', () => {
  const complaint = begin();
  for (const item of [milk, tomato, pack.combo_prods![0]!]) complaint.toggle(item);
  // Of the two that were ordered, 0 is too few and 3 too many, so 2 is what remains.
  for (const quantity of [0, 2, 3]) complaint.setQuantity(milk, quantity);
  // Chosen as 42, 7, 19 but listed by rising id. The pack's product stands under its own 19, not
  // under the pack's 100.
  expect(entries(complaint).map(({ item_id, quantity }) => [item_id, quantity])).toEqual([
    [7, 1],
    [19, 1],
    [42, 2],
  ]);
});

test('a photo that comes too late, or not at all, leaves no trace', async () => {
  const complaint = begin();
  complaint.toggle(milk);
  complaint.chooseIssue(milk.id, wrong);
  const late = complaint.addPhoto(milk.id, photo);
  // Changes the issue while the photo is still uploading. It belonged to the earlier issue, so it
  // is dropped, and without a message, since nothing failed.
  complaint.chooseIssue(milk.id, rotten);
  await late;
  expect(answerTo(complaint, milk)?.photos).toEqual([]);
  expect(store.getState().appReducer.snackBar).toBeNull();

  // Now the upload itself fails, and the customer is told.
  vi.mocked(UploadFileToUrl).mockResolvedValue({});
  await complaint.addPhoto(milk.id, photo);
  expect(answerTo(complaint, milk)?.photos).toEqual([]);
  expect(store.getState().appReducer.snackBar).toMatchObject({ message: 'Ohh! Something went wrong.' });
});

test('what can be wrong is asked for again when its answer was lost', async () => {
  // Only the first request is lost; the next one gets the usual answer from beforeEach.
  vi.mocked(fetchItemIssues).mockResolvedValueOnce({});
  const complaint = begin();
  complaint.toggle(milk);
  await settle();
  // The product stays chosen, and optionsFailed tells a lost answer from one that is still on its
  // way.
  expect(answerTo(complaint, milk)).toMatchObject({ options: null, optionsFailed: true });
  await complaint.loadOptions(milk);
  expect(answerTo(complaint, milk)).toMatchObject({ options, optionsFailed: false });
});

test('a ticket that is changed begins as it was raised, whatever the service answers now', async () => {
  vi.mocked(fetchItemIssues).mockResolvedValueOnce({});
  // The first issue_id comes as a text and is sent as the number 4. image_urls are taken over as
  // photos, and refund_quality_per as the percentage.
  const complaint = begin([
    { item_id: 42, issue_id: '4' as never, quantity: 2, image_urls: ['https://x.test/1.jpg'] },
    { item_id: 7, issue_id: 1, sub_issue_id: 7, quantity: 1, image_urls: ['u'], refund_quality_per: 50 },
  ]);
  await settle();
  expect(complaint.gap()).toBeUndefined();
  // Untouched, milk is sent with 0 for its missing percentage; after the change below it is -1.
  expect(entries(complaint)).toMatchObject([
    { item_id: 7, issue_id: 1, sub_issue_id: 7, issue_per: 50 },
    { item_id: 42, issue_id: 4, images: ['https://x.test/1.jpg'], quantity: 2, issue_per: 0 },
  ]);
  // Touched, an answer without a percentage is told as such.
  complaint.setQuantity(milk, 1);
  complaint.removePhoto(milk.id, 'https://x.test/1.jpg');
  // Milk is second because tomato has the lower id. Its issue requires a photo, so removing the
  // only one opens the gap again.
  expect(entries(complaint)[1]).toMatchObject({ quantity: 1, images: [], issue_per: -1 });
  expect(complaint.gap()).toEqual({ product: milk, missing: 'photo' });
});
