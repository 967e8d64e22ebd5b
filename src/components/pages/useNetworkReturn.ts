import { useEffect, useRef } from 'react';
import { useAppSelector } from '@/store';

/** Every return of the network is another chance for what was lost. */
export function useNetworkReturn(tryAgain: () => void): void {
  const returns = useAppSelector(({ localReducer }) => localReducer.networkReturns);
  const last = useRef(returns);
  useEffect(() => {
    if (last.current === returns) return;
    last.current = returns;
    tryAgain();
  });
}
