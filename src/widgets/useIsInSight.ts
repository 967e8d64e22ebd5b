import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { watchAppState } from '@/platform/appState';
import type { WidgetProps } from './host';
import { useIsRowVisible } from './visibleRows';

/** Whether the customer can see this widget: its row is on the screen, nothing covers that, and the app is open. */
export function useIsInSight({ host, index }: Pick<WidgetProps, 'host' | 'index'>): boolean {
  const isVisible = useIsRowVisible(host, index);
  const isFocused = useIsFocused();
  const isOpen = useSyncExternalStore(watchAppState, () => AppState.currentState !== 'background');
  return isVisible && isFocused && isOpen;
}
