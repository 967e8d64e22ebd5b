/*
 * Gives a stable callback that reads the access token when an event is sent, not at render, so a
 * later token is picked up.
 */
import { useCallback } from 'react';
import { AnalyticsEvent, type EventData, MOE_EVENT } from '@/core/analytics/AnalyticsEvent';
import { selectAccessToken, useAppStore } from '@/store';

/** Tells CleverTap what the customer does: `report({ eventName: … })`. */
export function useReport(): (event: EventData) => void {
  const store = useAppStore();
  return useCallback(
    (event) => AnalyticsEvent(MOE_EVENT, selectAccessToken(store.getState()), event),
    [store],
  );
}
