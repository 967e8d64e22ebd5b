import { useLater } from '@/components/useLater';
import type { TraceAnswer } from '@/core/records/browse';

export interface PopupProps {
  isVisible: boolean;
  /** Without it the sheet shows that it's still waiting. */
  data: TraceAnswer | null;
  hideTracePopup: () => void;
}

const fetchSheet = async () => (await import('./TraceSheet')).TraceSheet;

/** Tells where a batch comes from, and how far it has come. */
export function Popup({ isVisible, ...sheet }: PopupProps) {
  const TraceSheet = useLater(isVisible, fetchSheet);
  return isVisible && TraceSheet ? <TraceSheet {...sheet} /> : null;
}
