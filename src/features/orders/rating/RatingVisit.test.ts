import '@/testing/api';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setOrderRatingData } from '@/core/api';
import type { OrderRatingBody, PartnerRatingCard, RatingCard, RatingData } from '@/core/records/order';
import { ActionCreators, type Store } from '@/store';
import { newStore } from '@/testing/app';
import { createRatingVisit } from './RatingVisit';

const send = vi.mocked(setOrderRatingData);
const closeRating = vi.fn();
const inappRating = vi.fn();
let store: Store;

beforeEach(async () => {
  vi.resetAllMocks();
  send.mockResolvedValue({ success: true });
  store = await newStore({ access_token: 'token' });
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const card = { can_show: true, cancel_button: true };
const products = (count: number): RatingCard => ({
  ...card,
  popup_name: 'product',
  questions: Array.from({ length: count }, (_, index) => ({ id: index + 1, name: `Product ${index + 1}` })),
  rating: [
    { id: 1, value: 'Not good' },
    { id: 3, value: 'Loved it' },
  ],
});
const partner: PartnerRatingCard = {
  ...card,
  popup_name: 'partner',
  rating: ['1', '2', '3', '4', '5'],
  redirect_issues_rating: 3,
  header_text: 'What went wrong?',
  issues: [
    { id: 1, text: 'Late' },
    { id: '6', text: 'Something else' },
  ],
  issue_selection_error: 'Choose one',
};
const overall: RatingCard = { ...card, popup_name: 'overall', rating: [1, 2, 3] };

const ask = (cards: RatingCard[], data: RatingData = { playstore_redirection: true }) =>
  createRatingVisit(store, { ...data, Rating_list: cards }, 7, { closeRating, inappRating });

/** The next card is there. */
const next = () => vi.advanceTimersByTimeAsync(300);

/** What the service has heard, without what was left empty. */
const said = () =>
  send.mock.calls.map(([{ body }]) => {
    const { order_id: _, ...answers } = body as OrderRatingBody;
    return Object.fromEntries(Object.entries(answers).filter(([, value]) => value));
  });

const answer = { rating: null, on_time_delivery: 0, doorstep_delivery: 0, issues: null };

test('products come three at a time, and each is told by itself', async () => {
  const visit = ask([products(4), overall]);
  visit.rateProduct(1, 3);
  visit.rateProduct(1, 3);
  visit.rateProduct(1, 1);
  visit.rateProduct(3, 1);
  expect(visit.state.now.pageStart).toBe(0);
  visit.rateProduct(2, 3);
  // A hasty second tap where the last product was isn't meant for the one that takes its place.
  visit.rateProduct(4, 3);
  await next();
  expect(visit.state.now.pageStart).toBe(3);
  visit.rateProduct(4, 1);
  await next();
  expect(visit.state.now).toMatchObject({ cardIndex: 1, products: {} });
  expect(said().map(({ product }) => product)).toEqual(
    [
      { id: 1, rating: 3 },
      { id: 1, rating: 1 },
      { id: 3, rating: 1 },
      { id: 2, rating: 3 },
      { id: 4, rating: 1 },
    ].map((one) => [one]),
  );
});

test('few stars ask what went wrong, and nothing is sent before that is told', async () => {
  const visit = ask([partner]);
  visit.submit();
  visit.rateStar('3');
  visit.submit();
  expect(visit.state.now.error).toBe('Choose one');
  visit.toggleIssue('6');
  expect(visit.state.now.error).toBeNull();
  visit.submit();
  expect(visit.state.now.error).toBe('Please fill the issue');
  visit.setComment('Rang at five');
  visit.toggleIssue('6');
  visit.toggleIssue(1);
  visit.toggleIssue('6');
  expect(visit.state.now.comment).toBe('');
  visit.setComment('Too early');
  expect(said()).toEqual([]);
  visit.submit();
  visit.submit();
  await next();
  const issues = [
    { id: 1, value: 1 },
    { id: '6', value: 'Too early' },
  ];
  expect(said()).toEqual([{ partner: { ...answer, rating: '3', issues } }]);
  expect([closeRating.mock.calls.length, inappRating.mock.calls.length]).toEqual([1, 0]);
});

test('five stars lead past the other cards to the store, once', async () => {
  const best = { partner: { ...answer, rating: '5' } };
  const first = ask([partner, overall]);
  first.rateStar('5');
  first.submit();
  await next();
  expect(said()).toEqual([best, { ...best, product_skipped: true }]);
  expect([closeRating.mock.calls.length, inappRating.mock.calls.length]).toEqual([1, 1]);

  send.mockClear();
  store.dispatch(ActionCreators.updateRatingVisibility(true));
  const second = ask([partner, overall]);
  second.rateStar('5');
  second.submit();
  await next();
  expect([said(), second.state.now.cardIndex]).toEqual([[best], 1]);
});

test('all on one card: the last answer sends it', async () => {
  const questions = ['On time?', 'To your door?'].map((text, id) => ({ id, text, options: ['Yes', 'No'] }));
  const visit = ask([{ ...partner, one_card_view: true, questions }]);
  visit.answerQuestion(1, 1);
  visit.answerQuestion(0, 0);
  expect(said()).toEqual([]);
  visit.rateStar('2');
  await next();
  expect(said()).toEqual([{ partner: { ...answer, rating: '2', on_time_delivery: 1 } }]);
});

test('the cross tells what was left out, and a second card of a kind begins empty', async () => {
  const visit = ask([products(2), partner, partner, overall]);
  visit.skip();
  visit.skip();
  await next();
  visit.rateStar('4');
  visit.skip();
  await next();
  expect(visit.state.now.star).toBeNull();
  visit.skip();
  await next();
  visit.skip();
  await next();
  expect(said()).toEqual([
    { product_skipped: true },
    { partner: { ...answer, rating: '4' }, product_skipped: true },
    { partner: answer, product_skipped: true },
    { overall: { rating: 0 }, product_skipped: true },
  ]);
  expect(closeRating).toHaveBeenCalledTimes(1);
});

test('nobody is held by a card that can neither be answered nor closed', async () => {
  const held = { cancel_button: false };
  const unknown = { ...overall, ...held, popup_name: 'poem' } as unknown as RatingCard;
  const hidden = { ...partner, ...held, can_show: false };
  const empty = { ...products(0), ...held };
  const visit = ask([unknown, overall, hidden, empty]);
  expect(visit.state.now.cardIndex).toBe(1);
  visit.rateOverall(2);
  await next();
  expect(said()).toEqual([{ overall: { rating: 2 } }]);
  expect(closeRating).toHaveBeenCalledTimes(1);
  ask([unknown]);
  await next();
  expect(closeRating).toHaveBeenCalledTimes(2);
});
