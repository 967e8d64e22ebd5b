import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { loadSync } from 'opentype.js';

const set = fileURLToPath(
  new URL('../node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/', import.meta.url),
);
const font = loadSync(`${set}Fonts/MaterialCommunityIcons.ttf`);
const codes: Record<string, number> = JSON.parse(
  readFileSync(`${set}glyphmaps/MaterialCommunityIcons.json`, 'utf8'),
);

/** A line in a colour, on nothing or on a round ground. `side` is its own size, where the app doesn't give one. */
export type Icon = [glyph: string, colour: string, ground?: string, side?: number];

/** The icon as an SVG file. */
export function drawIcon([glyph, colour, ground, side = 24]: Icon): string {
  const code = codes[glyph];
  if (!code) throw new Error(`The font has no "${glyph}".`);
  const [size, edge] = ground ? [15, 4.5] : [24, 0];
  // The font's line lies an eighth above the lower edge.
  const path = font.getPath(String.fromCodePoint(code), edge, edge + size * 0.875, size).toPathData(2);
  const circle = ground ? `<circle cx="12" cy="12" r="12" fill="${ground}"/>` : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}" viewBox="0 0 24 24">${circle}<path fill="${colour}" d="${path}"/></svg>\n`;
}
