import { useCallback, useState } from 'react';
import { showError } from '@/components/overlays/showError';
import { fetchDeliveryStatus } from '@/core/api/products';
import type { TraceAnswer } from '@/core/records/browse';
import type { ProductItem } from '@/core/records/product';
import { createNewest } from '@/core/state/newest';
import { selectAccessToken, useAppStore } from '@/store';
import type { PopupProps } from './Popup';

interface Traceability extends PopupProps {
  traceablityClick: (traceId: ProductItem['trace_id']) => void;
}

interface Manner {
  /** The sheet opens once there is something in it, not at the tap. */
  opensFilled?: boolean;
  /** A refusal is not worth a message. */
  isSilent?: boolean;
}

/** What `Popup` needs, for a list whose products tell where they come from. The handlers stay the same. */
export function useTraceability({ opensFilled, isSilent }: Manner = {}): Traceability {
  const store = useAppStore();
  const [newest] = useState(createNewest);
  const [isVisible, setVisible] = useState(false);
  const [data, setData] = useState<TraceAnswer | null>(null);

  const hideTracePopup = useCallback(() => {
    newest.drop();
    setVisible(false);
    setData(null);
  }, [newest]);

  const traceablityClick = useCallback(
    async (traceId: ProductItem['trace_id'] = '') => {
      if (!opensFilled) setVisible(true);
      const answer = await newest.of(fetchDeliveryStatus(selectAccessToken(store.getState()), traceId));
      if (!answer) return;
      if (answer.success) {
        setData(answer);
        setVisible(true);
        return;
      }
      hideTracePopup();
      if (!isSilent) showError(store, answer.error?.message);
    },
    [store, newest, hideTracePopup, opensFilled, isSilent],
  );

  return { isVisible, data, hideTracePopup, traceablityClick };
}
