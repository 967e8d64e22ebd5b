import { useEffect, useState } from 'react';

export const NEXT_FRAME_MS = 30;

/** Follows a value a moment late: whoever draws with it leaves the first frame after a tap to what was tapped. */
export function useAfterPaint<Value extends string | number | boolean>(value: Value): Value {
  const [late, setLate] = useState(value);
  useEffect(() => {
    const timer = setTimeout(setLate, NEXT_FRAME_MS, value);
    return () => clearTimeout(timer);
  }, [value]);
  return late;
}
