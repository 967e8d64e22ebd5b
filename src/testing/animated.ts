// In unit tests a motion ends as it starts.
import type { Timing } from '@/platform/animated';
import type { Value } from '@/platform/animated.web';

export * from '@/platform/animated.web';

export function timing(value: Value, { toValue }: Timing) {
  return {
    start(then?: (end: { finished: boolean }) => void) {
      value.setValue(toValue);
      then?.({ finished: true });
    },
    stop() {},
  };
}
