import { useLater } from '@/components/pages/useLater';
import type { SocietyCorrection as Question } from '@/core/records/address';

export interface SocietyCorrectionProps {
  data: Question;
  /** The customer has answered. */
  closeSocietyPopup: () => void;
}

const fetchPopup = async () => (await import('./SocietyCorrectionPopup')).SocietyCorrectionPopup;

/** Asks whether the saved address misses its society, or lies in the wrong place, for as long as it is drawn. */
export function SocietyCorrection(props: SocietyCorrectionProps) {
  const SocietyCorrectionPopup = useLater(true, fetchPopup);
  return SocietyCorrectionPopup ? <SocietyCorrectionPopup {...props} /> : null;
}
