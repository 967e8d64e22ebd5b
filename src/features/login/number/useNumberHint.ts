import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { useIsOffline } from '@/core/state/connection';
import { UtilityManager } from '@/platform/utilityManager';
import type { SignIn } from '../useSignIn';

/**
 * What a tap on the row does on Android: the phone offers the numbers that it knows. Whoever wants none of them types
 * from then on, until they have been elsewhere.
 */
export function useNumberHint({ step, noneClicked, callGetOtp }: SignIn): () => void {
  const isFocused = useIsFocused();
  const isOffline = useIsOffline();
  const hasDeclined = useRef(false);

  useEffect(() => {
    if (!isFocused || step === 'code') hasDeclined.current = false;
  }, [isFocused, step]);

  return () => {
    if (isOffline) return;
    if (hasDeclined.current) return noneClicked();
    hasDeclined.current = true;
    UtilityManager.getPhoneNumber((number) => {
      if (!number || number === '0') return noneClicked();
      callGetOtp(number.replace('+91', '').replace('+1', ''));
      reportEvent('Mobile Number Submit', { autoFilled: 1 });
    });
  };
}
