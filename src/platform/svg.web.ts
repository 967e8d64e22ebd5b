// The browser draws SVG itself.
export const Svg = 'svg';
export const Line = 'line';
export const Path = 'path';
