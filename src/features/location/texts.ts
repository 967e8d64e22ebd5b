import { useAppSelector } from '@/store';

const DELIVERYLOCATION_TEXTS = {
  loc_header: 'Delivery location',
  loc_msg: 'Find what we can deliver to your doorstep by setting exact delivery location',
  current_loc: 'Detect current location',
  loc_txt: 'Search location manually',
  loc_footer: 'Location access used for setting the delivery location',
} as const;

/** The service's own words for choosing a place, and ours for each that it leaves out. */
export function useTexts(): Record<keyof typeof DELIVERYLOCATION_TEXTS, string> {
  const texts = useAppSelector(({ appReducer }) => appReducer.loginData?.location_text);
  return { ...DELIVERYLOCATION_TEXTS, ...given(texts) };
}

function given(texts: object = {}): object {
  return Object.fromEntries(Object.entries(texts).filter(([, text]) => text));
}
