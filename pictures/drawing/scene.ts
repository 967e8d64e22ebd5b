// Pieces of the 3D set and drawn shapes, put together into one SVG scene.
import type { Sheet } from './studio.ts';

interface Place {
  turn?: number;
  /** Looks the other way. */
  flip?: boolean;
  /** What is far away or lies flat has no shadow of its own. */
  flat?: boolean;
}

/** A piece with its middle at x, y. */
export function piece(name: string, x: number, y: number, size: number, place: Place = {}): string {
  const mirror = place.flip ? 'scale(-1 1)' : '';
  return `<g transform="translate(${x} ${y}) rotate(${place.turn ?? 0}) ${mirror}" ${place.flat ? '' : 'filter="url(#shadow)"'}>
    <image x="${-size / 2}" y="${-size / 2}" width="${size}" height="${size}"
      href="piece:${name}"/></g>`;
}

/** The blurred dark patch under whatever stands on the ground. */
export function ground(x: number, y: number, width: number, opacity = 0.3): string {
  return `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${width / 18}" fill="#1d3a22" opacity="${opacity}"
    filter="url(#blur)"/>`;
}

export function rect(
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  radius = 0,
  opacity = 1,
) {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" opacity="${opacity}"/>`;
}

export function circle(x: number, y: number, radius: number, fill: string, opacity = 1): string {
  return `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" opacity="${opacity}"/>`;
}

export function path(d: string, fill: string): string {
  return `<path d="${d}" fill="${fill}"/>`;
}

/** `fades` names gradients from top to bottom, used as the fill `url(#name)`. */
export function scene(
  width: number,
  height: number,
  fades: Record<string, [from: string, to: string]>,
  parts: string[],
): Sheet {
  const gradients = Object.entries(fades).map(
    ([name, [from, to]]) => `<linearGradient id="${name}" x1="0" y1="0" x2="0" y2="1">
      <stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`,
  );
  const html = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
    <defs>${gradients.join('')}
      <filter id="blur" x="-30%" y="-200%" width="160%" height="500%"><feGaussianBlur stdDeviation="12"/></filter>
      <filter id="shadow" x="-20%" y="-20%" width="140%" height="150%">
        <feDropShadow dx="0" dy="8" stdDeviation="8" flood-color="#1d3a22" flood-opacity="0.22"/></filter>
    </defs>${parts.join('')}</svg>`;
  return { width, height, html, scale: 1 };
}
