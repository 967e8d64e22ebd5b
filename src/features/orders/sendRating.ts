import { setOrderRatingData } from '@/core/api/orders';
import type { Answered } from '@/core/records/answer';
import type { OrderRatingBody } from '@/core/records/order';
import { type Store, selectAccessToken } from '@/store';

let last: Promise<unknown> = Promise.resolve();

/** One after the other: of two quick taps, the service must hear the later one last. */
export function sendRating({ getState }: Pick<Store, 'getState'>, body: OrderRatingBody): Promise<Answered> {
  const accessToken = selectAccessToken(getState());
  const answer = last.then(() => setOrderRatingData({ accessToken, body }));
  last = answer;
  return answer;
}
