// Which names on a map have room.
import type { Coordinates } from '@/core/records/address';

/** What a map shows: the point in its middle, and how many degrees there are from its upper edge to the lower one. */
export interface MapView extends Coordinates {
  span: number;
}

export interface MapSociety {
  name?: string;
  point: Coordinates;
  outline: Coordinates[];
  /** The pin stands in it and says its name: no marker then. */
  isUnderPin: boolean;
}

interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export const NAME_WIDTH = 112;
const NAME_HEIGHT = 20;
/** From the society's point down to its name. */
const NAME_BELOW = 10;
const LETTER = 6;

/** The pin with its words above and the name of its society below, from its tip. */
const PIN: Box = { left: -105, top: -120, right: 105, bottom: 36 };

/** The societies whose names cover neither each other nor the pin. The first ones in the list go before others. */
export function namesWithRoom(societies: MapSociety[], view: MapView, height: number): Set<MapSociety> {
  const taken = [PIN];
  const shown = new Set<MapSociety>();
  for (const society of societies) {
    if (!society.name || society.isUnderPin) continue;
    const box = nameBox(society.name, society.point, view, height);
    if (taken.some((other) => overlap(box, other))) continue;
    taken.push(box);
    shown.add(society);
  }
  return shown;
}

function nameBox(name: string, point: Coordinates, view: MapView, height: number): Box {
  const pixels = height / view.span;
  const x = (point.longitude - view.longitude) * Math.cos((view.latitude * Math.PI) / 180) * pixels;
  const top = (view.latitude - point.latitude) * pixels + NAME_BELOW;
  const half = Math.min(NAME_WIDTH, name.length * LETTER + 16) / 2;
  return { left: x - half, top, right: x + half, bottom: top + NAME_HEIGHT };
}

const overlap = (a: Box, b: Box) =>
  a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom;
