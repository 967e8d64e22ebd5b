// What Home does by itself: at its start, when it comes to the front, and as the store changes.
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import type { HomeVisit } from './HomeVisit';
import { onBlur, onFocus } from './refresh';
import { startHome } from './start/startHome';

export function Behaviour({ home }: { home: HomeVisit }): null {
  useEffect(() => startHome(home), [home]);
  useFocusEffect(
    useCallback(() => {
      onFocus(home);
      return () => onBlur(home);
    }, [home]),
  );
  return null;
}
