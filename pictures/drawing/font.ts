import { readFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const source = new URL('../../node_modules/@expo-google-fonts/roboto/', import.meta.url);

const codes = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);
const letters = String.fromCharCode(...codes(0x20, 0x7e), ...codes(0xa0, 0xff));
const signs = '–—‘’“”•…₹€™−×✓→←';

/** A tenth of the font: Latin letters, the rupee and the usual signs. */
export const cutFont = (file: string): Promise<Buffer> =>
  // Without the alternate forms (small capitals, old figures), which no text asks for.
  subsetFont(readFileSync(new URL(`${file}.ttf`, source)), letters + signs, {
    targetFormat: 'woff2',
    noLayoutClosure: true,
  });
