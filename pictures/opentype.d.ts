/**
 * Describes the part of opentype.js that turns text into path data.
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
