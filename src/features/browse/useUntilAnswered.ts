import { useCallback, useEffect, useState } from 'react';
import type { Answered } from '@/core/records/answer';
import { createNewest } from '@/core/state/newest';
import { useAppSelector } from '@/store';

/**
 * What a screen is made of. It's asked for until it is there: when the screen opens, when the connection is back, and by
 * `ask`. The question must stay the same function; without one, nothing is asked.
 */
export function useUntilAnswered<Answer extends Answered>(question?: () => Promise<Answer>) {
  const networkReturns = useAppSelector(({ localReducer }) => localReducer.networkReturns);
  const [newest] = useState(createNewest);
  const [answer, setAnswer] = useState<Answer>();
  const [isLost, setLost] = useState(false);

  const ask = useCallback(async () => {
    if (!question) return;
    setLost(false);
    const came = await newest.of(question());
    if (came?.success) setAnswer(came);
    else if (came) setLost(true);
  }, [newest, question]);

  const isMissing = answer === undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: every return of the network is another chance
  useEffect(() => {
    if (isMissing) ask();
  }, [isMissing, ask, networkReturns]);

  return { answer, isLost, ask };
}
