import { useEffect, useEffectEvent, useState } from 'react';
import type { ApiResponse, Token } from '@/core/api/types';
import { selectAccessToken, useAppStore } from '@/store';
import { leaveWithOops } from './leaveWithOops';

/**
 * What the page is made of, asked for once. When it can't be had, there is nothing to stay for, unless the page
 * `staysWithout` it.
 */
export function useAnswer<Data>(
  ask: (accessToken: Token) => Promise<ApiResponse<{ data: Data }>>,
  staysWithout = false,
): Data | undefined {
  const store = useAppStore();
  const [data, setData] = useState<Data>();
  const load = useEffectEvent(() => ask(selectAccessToken(store.getState())));

  useEffect(() => {
    let isOver = false;
    load().then(({ success, data: came, error }) => {
      if (isOver) return;
      if (success && came) setData(came);
      else if (!staysWithout) leaveWithOops(store, error);
    });
    return () => {
      isOver = true;
    };
  }, [store, staysWithout]);

  return data;
}
