/*
 * Runs weightRules over combinations of refund, deal, percentage and photos, and compares the
 * result as one short string of the parts that would be shown.
 */
import { expect, test } from 'vitest';
import type { TicketOrderItem } from '@/core/records/help';
import type { Answer } from './itemComplaint';
import { weightRules } from './weight';

/**
 * The issue has picture_required set, without which weightRules gives undefined; that is why the
 * result can be taken with an exclamation mark below.
 */
const answer = (id: number, more: Partial<Answer> = {}) =>
  ({
    issue: { id, title: '', sub_issues: [], picture_required: true },
    percentage: null,
    photos: [],
    quantity: 1,
    goesOn: false,
    ...more,
  }) as Partial<Answer> as Answer;
const photos = [{ uri: 'a' }];
/**
 * Has to equal WEIGHS_LESS in weight.ts, which isn't exported.
 */
const LESS = 2;
/**
 * The amount above 0 brings up the weight and the question; the partial refund holds back the
 * photos until a percentage is chosen.
 */
const refunded = { refund_weight_amt: 5, is_partially_refunded: true };

test.each<[string, Partial<TicketOrderItem>, Answer, string]>([
  ['another issue', refunded, answer(1), ''],
  ['another issue, with a percentage', refunded, answer(1, { percentage: 25 }), 'photo'],
  ['no refund so far', {}, answer(LESS), 'photo'],
  ['a refund', refunded, answer(LESS), 'weight question'],
  ['a refund, and the customer goes on', refunded, answer(LESS, { goesOn: true }), ''],
  ['the same with a percentage', refunded, answer(LESS, { goesOn: true, percentage: 25 }), 'photo'],
  ['a deal', { is_flash_deal: true }, answer(LESS), 'weight photo'],
  ['a deal with a refund', { ...refunded, is_flash_deal: true }, answer(LESS), 'weight question'],
  ['one photo for three packs', {}, answer(LESS, { quantity: 3, photos }), 'photo 2 pending'],
  ['a photo for each pack', {}, answer(LESS, { photos }), 'photo'],
])('a part of a pack that weighs less: %s', (_, item, given, shown) => {
  // For three packs and one photo, pending is 3 - 1 = 2. Without any photo it is 0, so the other
  // rows with photos to take show no pending part.
  const rules = weightRules({ id: 1, ...item }, given)!;
  const parts = [
    rules.showsWeight && 'weight',
    rules.asks && 'question',
    rules.takesPhotos && 'photo',
    rules.pending > 0 && `${rules.pending} pending`,
  ];
  expect(parts.filter(Boolean).join(' ')).toBe(shown);
});
