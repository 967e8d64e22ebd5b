import { useEffect, useState } from 'react';
import type { WidgetProps } from '../host';
import { useIsRowVisible } from '../visibleRows';

const REST_MS = 250;

/** Whether the row stays in sight. One that only passes by needs no player: those cost a phone much. */
export function useRowRests({ host, index }: Pick<WidgetProps, 'host' | 'index'>): boolean {
  const isVisible = useIsRowVisible(host, index);
  const [rests, setRests] = useState(false);
  useEffect(() => {
    if (!isVisible) return;
    const timer = setTimeout(setRests, REST_MS, true);
    return () => {
      clearTimeout(timer);
      setRests(false);
    };
  }, [isVisible]);
  return rests;
}
