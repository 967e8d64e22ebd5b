import { exchange } from './httpClient';

const ASK_AGAIN_MS = 3000;

/** Tells whether anything answers at the address, and then each change. Returns the way to stop. */
export function watchReach(address: string, listener: (answers: boolean) => void): () => void {
  let last: boolean | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;

  const ask = async () => {
    const request = { method: 'HEAD', headers: {}, body: null, cache: 'no-store' } as const;
    const answers = await exchange(address, request, ASK_AGAIN_MS).then(
      () => true,
      () => false,
    );
    if (isOver) return;
    if (answers !== last) listener(answers);
    last = answers;
    timer = setTimeout(ask, ASK_AGAIN_MS);
  };

  ask();
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}
