import { type ComponentType, useEffect, useState } from 'react';

const TRY_AGAIN_MS = 2000;

/**
 * A component whose code stays out of the first screen. It draws nothing until the code has come; `load` fetches it
 * ahead. Without a connection it keeps trying.
 */
export function loadLater<Props extends object>(fetchCode: () => Promise<ComponentType<Props>>) {
  let Loaded: ComponentType<Props> | undefined;

  async function load(): Promise<void> {
    Loaded ??= await fetchCode();
  }

  function Later(props: Props) {
    const [isLoaded, setLoaded] = useState(Loaded !== undefined);

    useEffect(() => {
      if (isLoaded) return;
      let timer: ReturnType<typeof setTimeout>;
      let isGone = false;
      const attempt = () =>
        load().then(
          () => !isGone && setLoaded(true),
          () => {
            if (!isGone) timer = setTimeout(attempt, TRY_AGAIN_MS);
          },
        );
      attempt();
      return () => {
        isGone = true;
        clearTimeout(timer);
      };
    }, [isLoaded]);

    return isLoaded && Loaded ? <Loaded {...props} /> : null;
  }

  return Object.assign(Later, { load: () => load().catch(() => {}) });
}
