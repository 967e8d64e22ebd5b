/**
 * Types the calls into opentype.js and subset-font, which read a font and cut it down.
 */
declare module 'opentype.js' {
  interface Font {
    getPath(
      text: string,
      x: number,
      baseline: number,
      size: number,
    ): { toPathData(decimals: number): string };
  }
  export function loadSync(file: string): Font;
}
declare module 'subset-font' {
  // Only woff2 is accepted as the target.
  export default function subsetFont(
    font: Buffer,
    text: string,
    options: { targetFormat: 'woff2'; noLayoutClosure?: boolean },
  ): Promise<Buffer>;
}
