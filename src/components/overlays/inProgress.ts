import { ActionCreators, type Store } from '@/store';

/** Covers the screen until the answer is there. That is a sign, not a lock: whoever changes something has its own. */
export async function inProgress<Answer>(
  { dispatch }: Pick<Store, 'dispatch'>,
  asked: Promise<Answer>,
): Promise<Answer> {
  dispatch(ActionCreators.showProgressBar());
  const answer = await asked;
  dispatch(ActionCreators.hideProgressBar());
  return answer;
}
