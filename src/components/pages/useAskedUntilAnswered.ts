import { useCallback, useEffect, useState } from 'react';
import type { Answered } from '@/core/records/answer';
import { createNewest } from '@/core/state/newest';
import { useNetworkReturn } from './useNetworkReturn';

/**
 * What a screen is made of. It's asked for until it is there: when the screen opens, when the connection is back, and by
 * `ask`. The question must stay the same function; without one, nothing is asked.
 */
export function useAskedUntilAnswered<Answer extends Answered>(question?: () => Promise<Answer>) {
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
  useEffect(() => {
    if (isMissing) ask();
  }, [isMissing, ask]);
  useNetworkReturn(() => {
    if (isMissing) ask();
  });

  return { answer, isLost, ask };
}
