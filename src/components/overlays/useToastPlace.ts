import { useLayers } from './layers';

/** So far from the lower edge; over a sheet, whose buttons are there, at the upper one. */
export function useToastPlace(bottom: number): { top: number } | { bottom: number } {
  const isOverSheet = useLayers().some(({ placement, leaving }) => placement === 'bottom' && !leaving);
  return isOverSheet ? { top: 16 } : { bottom };
}
