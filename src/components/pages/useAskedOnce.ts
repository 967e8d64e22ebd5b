import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import type { ApiResponse, Token } from '@/core/api/types';
import { createNewest } from '@/core/state/newest';
import { selectAccessToken, useAppStore } from '@/store';
import { leaveWithOops } from '../overlays/leaveWithOops';

/**
 * What the page is made of, asked for once. When it can't be had, there is nothing to stay for, unless the page
 * `staysWithout` it. A page that rather waits for it: `useAskedUntilAnswered`.
 */
export function useAskedOnce<Data>(
  ask: (accessToken: Token) => Promise<ApiResponse<{ data: Data }>>,
  staysWithout = false,
): Data | undefined {
  const store = useAppStore();
  const [data, setData] = useState<Data>();
  const load = useEffectEvent(() => ask(selectAccessToken(store.getState())));
  const isMissing = data === undefined;

  // A link may open another page before the answer comes, or while its refusal is read: then this one asks again when it
  // is back in front.
  useFocusEffect(
    useCallback(() => {
      if (!isMissing) return;
      const newest = createNewest();
      newest.of(load()).then((answer) => {
        if (answer?.success && answer.data) setData(answer.data);
        else if (answer && !staysWithout) leaveWithOops(store, answer.error);
      });
      return newest.drop;
    }, [store, staysWithout, isMissing]),
  );

  return data;
}

/** For an operation whose answer is the content itself: `useAskedOnce(asData(fetchScheme))`. */
export function asData<Answer extends object>(ask: (accessToken: Token) => Promise<Answer>) {
  return async (accessToken: Token) => {
    const answer = await ask(accessToken);
    return { ...answer, data: answer };
  };
}
