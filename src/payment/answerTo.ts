import type { ApiResponse } from '@/core/api/types';
import { type RootState, requestOf, type Store, selectAccessToken } from '@/store';

/** Sends a request through the store, and waits for the answer to this very one. */
export function answerTo<Answer extends object>(
  store: Store,
  request: Parameters<Store['dispatch']>[0] & { payload: object },
  read: (state: RootState) => Answer | null,
): Promise<Answer | ApiResponse> {
  return new Promise((resolve) => {
    const stop = store.subscribe(() => {
      const state = store.getState();
      const answer = read(state);
      // Without a session no answer reaches the store any more.
      if (requestOf(answer) !== request.payload && selectAccessToken(state)) return;
      stop();
      resolve(answer ?? {});
    });
    store.dispatch(request);
  });
}
