// What lies above the screens: sheets and popups, and dialogs above them. Screens put layers here, and the host at
// the root draws them, so that none covers a message or hides under another screen.
import type { ReactNode } from 'react';
import { useWatched, watched } from '@/core/state/watched';

/** From below to above. */
const FLOORS = ['sheet', 'dialog', 'top'] as const;

export interface Layer {
  id: string;
  floor: (typeof FLOORS)[number];
  placement: 'bottom' | 'center' | 'full';
  label: string;
  content: ReactNode;
  /** For Back and Escape. Without it the layer must be answered. */
  onClose?: () => void;
  onOutsideTap?: () => void;
  outsideTestID?: string;
  /** Taken away by its owner, and still moving out. */
  leaving?: boolean;
}

const open = watched<{ layers: readonly Layer[] }>({ layers: [] });
/** The names of those that couldn't be drawn. */
const givenUp = new Set<string>();

/** Adds a layer, or draws it anew when it is there already. */
export function putLayer(layer: Layer): void {
  if (givenUp.has(layer.id)) return;
  const { layers } = open.now;
  const known = layers.some(({ id }) => id === layer.id);
  const next = known ? layers.map((old) => (old.id === layer.id ? layer : old)) : [...layers, layer];
  // Sorting keeps the order of those on one floor.
  open.set({ layers: next.sort((a, b) => FLOORS.indexOf(a.floor) - FLOORS.indexOf(b.floor)) });
}

/** Lets a layer move out; the host then drops it. */
export function closeLayer(id: string): void {
  open.set({
    layers: open.now.layers.map((layer) => (layer.id === id ? { ...layer, leaving: true } : layer)),
  });
}

/** For one that can't be drawn: it closes as if the customer had done so, and its owner can't put it anew. */
export function giveUpLayer({ id, onClose }: Layer): void {
  if (givenUp.has(id)) return;
  givenUp.add(id);
  closeLayer(id);
  onClose?.();
}

export function dropLayer(id: string): void {
  open.set({ layers: open.now.layers.filter((layer) => layer.id !== id) });
}

export const topLayer = (): Layer | undefined => open.now.layers.findLast((layer) => !layer.leaving);

/** Closes the top layer, unless it must be answered. Always takes Back while a layer is open. */
export function closeTopLayer(): boolean {
  const top = topLayer();
  top?.onClose?.();
  return top !== undefined;
}

export function useLayers(): readonly Layer[] {
  return useWatched(open, ({ layers }) => layers);
}
