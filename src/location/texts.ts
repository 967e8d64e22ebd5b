import { DELIVERYLOCATION_TEXTS } from '@/core/AppTexts';
import { useAppSelector } from '@/store';

/** The service's own words for choosing a place, and ours for each that it leaves out. */
export function useTexts(): Record<keyof typeof DELIVERYLOCATION_TEXTS, string> {
  const texts = useAppSelector(({ appReducer }) => appReducer.loginData?.location_text);
  return { ...DELIVERYLOCATION_TEXTS, ...given(texts) };
}

function given(texts: object = {}): object {
  return Object.fromEntries(Object.entries(texts).filter(([, text]) => text));
}
