import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { newStore } from '@/testing/app';
import { pointOf, type Suggestion, type Suggestions, suggest } from '../lookup/suggestions';
import { createSearchVisit, find, type SearchVisit } from './SearchVisit';

vi.mock('../lookup/suggestions');

let search: SearchVisit;
/** Answers the questions in the order in which they were asked. */
let answers: ((answer: Suggestions) => void)[];

const answer = async (question: number, found?: Suggestion[]) => {
  answers[question]?.({ found, isLost: !found });
  await new Promise((done) => setTimeout(done));
  const { isAsking, found: shown } = search.state.now;
  return [isAsking, shown.map(({ id }) => id)];
};

beforeEach(async () => {
  answers = [];
  vi.mocked(suggest).mockImplementation(() => new Promise((done) => answers.push(done)));
  search = createSearchVisit(await newStore());
});

test('the sheet searches until the newest text is answered', async () => {
  search.type('nee');
  search.type('neem');
  expect(await answer(0, [{ id: 'old' }])).toEqual([true, []]);
  expect(await answer(1, [{ id: 'new' }])).toEqual([false, ['new']]);
  search.type('neemx');
  expect(await answer(2)).toEqual([false, ['new']]);
});

test('what was never answered is asked once more, and nothing else', async () => {
  search.type('neem');
  search.tryAgain();
  expect(answers).toHaveLength(1);
  await answer(0);
  expect(search.state.now.isLost).toBe(true);
  search.tryAgain();
  expect(await answer(1, [])).toEqual([false, []]);
  expect([search.state.now.isLost, answers.length]).toEqual([false, 2]);
});

test('an emptied field waits for nothing', async () => {
  search.type('neem');
  search.type('');
  expect(await answer(0, [{ id: 'old' }])).toEqual([false, []]);
});

test('a place that can not be found on the map says so, and can be tapped again', async () => {
  vi.mocked(pointOf).mockResolvedValueOnce(undefined).mockResolvedValueOnce({ latitude: 28, longitude: 77 });
  expect(await Promise.all([find(search, { id: 'a' }), find(search, { id: 'b' })])).toEqual([
    undefined,
    undefined,
  ]);
  expect(search.store.getState().appReducer.snackBar).toMatchObject({ error: true });
  expect(await find(search, { id: 'a' })).toEqual({ latitude: 28, longitude: 77 });
});
