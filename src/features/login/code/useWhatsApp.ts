import { useEffect, useState } from 'react';
import { canOpenAddress } from '@/platform/opener';
import { isIos, os } from '@/platform/os';
import { useAppSelector } from '@/store';

/** Whether a code can come by WhatsApp: the service sends it there, and the customer can read it. */
export function useWhatsApp(): boolean {
  const [isWhatsApp, setIsWhatsApp] = useState(false);
  const isOffered = useAppSelector(({ appReducer: { appConfig } }) =>
    Boolean(appConfig?.remote_constants?.WhatsApp_Enable?.[os] && appConfig.whatsapp_no),
  );

  useEffect(() => {
    canOpenAddress(isIos ? 'whatsapp://' : 'whatsapp://send?text=hello').then(setIsWhatsApp);
  }, []);

  return isWhatsApp && isOffered;
}
