/*
 * Takes one order complaint from empty to complete and checks, after each step, which gap
 * missingInOrder names, and at the end what body would send. The upload is mocked, so the photo
 * gets its address once the pending promise is awaited.
 */
import '@/testing/api';
import { expect, test, vi } from 'vitest';
import { UploadFileToUrl } from '@/core/api/helpCentre';
import { newStore } from '@/testing/app';
import { createOrderComplaint, missingInOrder } from './orderComplaint';

const damaged = { id: 2, title: 'Damaged', picture_required: true, text_required: true };
const form = { order_details: { id: 5 }, issues: { order: [damaged] } };

test('a complaint about an order waits for all that its issue asks, and tells it', async () => {
  vi.mocked(UploadFileToUrl).mockResolvedValue({ success: true, image_id: 'x.jpg' });
  const complaint = createOrderComplaint(await newStore(), form, false);
  const missing = () => missingInOrder(complaint.state.now);
  expect(missing()).toBe('issue');
  complaint.state.set({ issue: damaged });
  expect(missing()).toBe('photo');
  // Not awaited yet: the photo joins the list at once without an address, so the gap moves on to
  // the words and then to the upload itself.
  const upload = complaint.addPhoto({ data: 'abc', type: 'image/jpeg', fileName: 'a.jpg' });
  expect(missing()).toBe('words');
  complaint.state.set({ description: 'The bag was torn' });
  expect(missing()).toBe('upload');
  await upload;
  expect(missing()).toBeUndefined();
  expect(complaint.body()).toMatchObject({
    order_id: 5,
    type: 'order',
    description: 'The bag was torn',
    issue_details: { issue_id: 2, images: [expect.stringMatching(/x\.jpg$/)] },
  });
});
