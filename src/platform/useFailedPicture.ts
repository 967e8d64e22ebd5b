import { useEffect, useState } from 'react';
import { onNetworkReturn } from './network';
import type { PictureSource } from './Picture';

/** The source that couldn't be had. It gets another chance when the connection is back. */
export function useFailedPicture() {
  const [failed, setFailed] = useState<PictureSource>();
  useEffect(() => {
    if (failed !== undefined) return onNetworkReturn(() => setFailed(undefined));
  }, [failed]);
  return [failed, setFailed] as const;
}
