// The page keeps the app in a column of this width (public/index.html).
const WIDEST = 480;

/** The area the app draws in, read once at the start: a phone's width, also in a wide window. */
export const frame = { width: Math.min(window.innerWidth, WIDEST), height: window.innerHeight };
