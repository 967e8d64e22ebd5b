import type { NetworkState } from './network';

const ASK_AGAIN_MS = 3000;

/**
 * Tells the state of the network soon, and then each change. Returns the way to stop.
 * A browser calls a machine "offline" that reaches no other one, also when the service runs on that very
 * machine. So while it says offline, the API root is asked, and any answer means connected.
 */
export function watchNetwork(apiRoot: string, listener: (state: NetworkState) => void): () => void {
  let last: boolean | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let round = 0;

  const tell = (connected: boolean) => {
    if (connected === last) return;
    last = connected;
    listener({ isConnected: connected, isInternetReachable: connected });
  };

  const check = async () => {
    clearTimeout(timer);
    round += 1;
    const mine = round;
    if (navigator.onLine) return tell(true);
    const answered = await answers(apiRoot);
    if (mine !== round) return;
    tell(answered);
    timer = setTimeout(check, ASK_AGAIN_MS);
  };

  check();
  window.addEventListener('online', check);
  window.addEventListener('offline', check);
  return () => {
    round += 1;
    clearTimeout(timer);
    window.removeEventListener('online', check);
    window.removeEventListener('offline', check);
  };
}

async function answers(address: string): Promise<boolean> {
  try {
    await fetch(address, { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(ASK_AGAIN_MS) });
    return true;
  } catch {
    return false;
  }
}
