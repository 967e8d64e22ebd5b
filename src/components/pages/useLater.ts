import { useEffect, useState } from 'react';
import { neededCode } from '@/platform/newBuild';

const TRY_AGAIN_MS = 2000;

/** Code that the first screen does without: fetched once it is needed, and tried again when there is no connection. */
export function useLater<Code>(isNeeded: boolean, fetchCode: () => Promise<Code>): Code | undefined {
  const [loaded, setLoaded] = useState<{ code: Code }>();

  useEffect(() => {
    if (!isNeeded || loaded) return;
    let isGone = false;
    let timer: ReturnType<typeof setTimeout>;
    const attempt = () =>
      neededCode(fetchCode()).then(
        (code) => {
          if (!isGone) setLoaded({ code });
        },
        () => {
          if (!isGone) timer = setTimeout(attempt, TRY_AGAIN_MS);
        },
      );
    attempt();
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, [isNeeded, loaded, fetchCode]);

  return loaded?.code;
}
