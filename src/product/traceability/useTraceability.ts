import { useRef, useState } from 'react';
import { COMMON_ERROR } from '@/core/AppTexts';
import { fetchDeliveryStatus } from '@/core/api/products';
import type { TraceAnswer } from '@/core/records/browse';
import type { ProductItem } from '@/core/records/product';
import { ActionCreators, selectAccessToken, useAppStore } from '@/store';
import type { PopupProps } from './Popup';

interface Traceability extends PopupProps {
  /** Opens the sheet at once, and fills it when the answer comes. */
  traceablityClick: (traceId: ProductItem['trace_id']) => void;
}

/** What `Popup` needs, for a list whose products tell where they come from. */
export function useTraceability(): Traceability {
  const store = useAppStore();
  const [isVisible, setVisible] = useState(false);
  const [data, setData] = useState<TraceAnswer | null>(null);
  /** Counts the sheets that were opened and closed: an answer belongs to the one that asked. */
  const round = useRef(0);

  async function traceablityClick(traceId: ProductItem['trace_id'] = '') {
    round.current += 1;
    const asked = round.current;
    setVisible(true);
    const answer = await fetchDeliveryStatus(selectAccessToken(store.getState()), traceId);
    if (asked !== round.current) return;
    if (answer.success) return setData(answer);
    store.dispatch(
      ActionCreators.showSnackBar({ message: answer.error?.message || COMMON_ERROR, error: true }),
    );
  }

  function hideTracePopup() {
    round.current += 1;
    setVisible(false);
    setData(null);
  }

  return { isVisible, data, hideTracePopup, traceablityClick };
}
