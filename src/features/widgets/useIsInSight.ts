import { useNavigation } from '@react-navigation/native';
import { useCallback, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { NEXT_FRAME_MS } from '@/components/pages/useAfterPaint';
import { watchAppState } from '@/platform/appState';
import type { WidgetProps } from './host';
import { useIsRowVisible } from './visibleRows';

/** Whether the customer can see this widget: its row is on the screen, nothing covers that, and the app is open. */
export function useIsInSight({ host, index }: Pick<WidgetProps, 'host' | 'index'>): boolean {
  const isVisible = useIsRowVisible(host, index);
  const isOpen = useSyncExternalStore(watchAppState, () => AppState.currentState !== 'background');
  return useIsInFront(isVisible && isOpen);
}

/**
 * The library's `useIsFocused` would draw every widget again before the screen that a tap opens. This draws those that
 * were in sight, and after that screen.
 */
function useIsInFront(isShown: boolean): boolean {
  const navigation = useNavigation();
  const follow = useCallback(
    (changed: () => void) => {
      const later = () => void setTimeout(changed, NEXT_FRAME_MS);
      const stops = [navigation.addListener('focus', later), navigation.addListener('blur', later)];
      return () => {
        for (const stop of stops) stop();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(follow, () => isShown && navigation.isFocused());
}
