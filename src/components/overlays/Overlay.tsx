import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext, useId, useLayoutEffect, useSyncExternalStore } from 'react';
import { closeLayer, type Layer, putLayer } from './layers';

export interface OverlayProps {
  /** What a screen reader calls it. */
  label: string;
  /** Back, Escape and a tap beside the content call it. Without it the customer has to answer. */
  onClose?: () => void;
  /** Only Back and Escape close it. */
  staysOnOutsideTap?: boolean;
  /** "top" lies above all that is open or will be. */
  floor?: Layer['floor'];
  /** Of what lies beside the content. */
  outsideTestID?: string;
  children: ReactNode;
}

/**
 * Shows its content on a dimmed background above all screens, for as long as it is mounted and its screen shows:
 * `{open && <Overlay label="Choose a city" onClose={close}>…</Overlay>}`. The content brings its own card.
 */
export function Overlay({
  label,
  onClose,
  staysOnOutsideTap,
  floor = 'sheet',
  outsideTestID,
  placement = 'center',
  children,
}: OverlayProps & { placement?: Layer['placement'] }) {
  const id = useId();
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const screenShows = useScreenShows(navigation);

  useLayoutEffect(() => {
    if (!screenShows) return closeLayer(id);
    putLayer({
      id,
      floor,
      placement,
      label,
      onClose,
      onOutsideTap: staysOnOutsideTap ? undefined : onClose,
      outsideTestID,
      content: (
        <NavigationContext.Provider value={navigation}>
          <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
        </NavigationContext.Provider>
      ),
    });
  });

  useLayoutEffect(() => () => closeLayer(id), [id]);

  return null;
}

function useScreenShows(navigation: React.ContextType<typeof NavigationContext>): boolean {
  return useSyncExternalStore(
    (changed) => {
      const stops = [navigation?.addListener('focus', changed), navigation?.addListener('blur', changed)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    () => navigation?.isFocused() ?? true,
  );
}
