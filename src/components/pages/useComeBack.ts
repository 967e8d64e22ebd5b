import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { whenConnected } from '@/core/state/connection';
import { watchAppState } from '@/platform/appState';

/**
 * For a page that speaks of "tomorrow", and may have been left open overnight: asks anew when the app comes to the front.
 * A phone that has just woken may have no connection yet, so also when that is back. `refresh` must stay the same.
 */
export function useComeBack(refresh: () => void): void {
  useFocusEffect(
    useCallback(() => {
      const stops = [watchAppState((now) => now === 'active' && refresh()), whenConnected(refresh, true)];
      return () => {
        for (const stop of stops) stop();
      };
    }, [refresh]),
  );
}
