import { useState } from 'react';
import { COMMON_ERROR } from '@/core/AppTexts';
import { fetchDeliveryStatus } from '@/core/api/products';
import { createNewest } from '@/core/newest';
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
  const [newest] = useState(createNewest);

  async function traceablityClick(traceId: ProductItem['trace_id'] = '') {
    setVisible(true);
    const answer = await newest.of(fetchDeliveryStatus(selectAccessToken(store.getState()), traceId));
    if (!answer) return;
    if (answer.success) return setData(answer);
    hideTracePopup();
    store.dispatch(
      ActionCreators.showSnackBar({ message: answer.error?.message || COMMON_ERROR, error: true }),
    );
  }

  function hideTracePopup() {
    newest.drop();
    setVisible(false);
    setData(null);
  }

  return { isVisible, data, hideTracePopup, traceablityClick };
}
