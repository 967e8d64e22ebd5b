import { useEffect, useEffectEvent, useState } from 'react';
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

  useEffect(() => {
    const newest = createNewest();
    newest.of(load()).then((answer) => {
      if (answer?.success && answer.data) setData(answer.data);
      else if (answer && !staysWithout) leaveWithOops(store, answer.error);
    });
    return newest.drop;
  }, [store, staysWithout]);

  return data;
}
