// The app's sign, a leaf: as the launcher icon, as its front layer on Android, and on the splash.
import type { Sheet } from '../drawing/studio.ts';

const SIZE = 1024;

const leaf = 'M5 21c.5-4.5 2.5-8 7-10M9 18c6.218 0 10.5-3.288 11-12V4h-4.014c-9 0-11.986 4-12 9c0 1 0 3 2 5z';

/** `share` of the picture is the leaf's. */
function sign(share: number, ground = ''): Sheet {
  const scale = (SIZE * share) / 18;
  const left = SIZE / 2 - 12 * scale;
  const top = SIZE / 2 - 12.5 * scale;
  const html = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">${ground}
    <path d="${leaf}" transform="translate(${left} ${top}) scale(${scale})" fill="none" stroke="#fff"
      stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/></svg>`;
  return { width: SIZE, height: SIZE, html, scale: 1 };
}

const green =
  '<rect width="1024" height="1024" fill="#006838"/><circle cx="512" cy="512" r="420" fill="#0b7a45"/>';

export const appIcon: Record<string, Sheet> = {
  'icon.png': sign(0.56, green),
  // Android cuts its own shape out of the middle two thirds.
  'icon-front.png': sign(0.4),
  'splash.png': sign(0.9),
};
