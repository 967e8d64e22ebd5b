// The app's sign, a leaf: as the launcher icon, as its front layer on Android, and on the splash.
const SIZE = 1024;

const leaf = 'M5 21c.5-4.5 2.5-8 7-10M9 18c6.218 0 10.5-3.288 11-12V4h-4.014c-9 0-11.986 4-12 9c0 1 0 3 2 5z';

/** `share` of the picture is the leaf's. */
function sign(share: number, ground = ''): string {
  const scale = (SIZE * share) / 18;
  const left = SIZE / 2 - 12 * scale;
  const top = SIZE / 2 - 12.5 * scale;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}">${ground}
    <path d="${leaf}" transform="translate(${left} ${top}) scale(${scale})" fill="none" stroke="#fff"
      stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/></svg>`;
}

export const signSize = { width: SIZE, height: SIZE };

export const launcherIcon = () =>
  sign(
    0.56,
    `<rect width="${SIZE}" height="${SIZE}" fill="#006838"/><circle cx="512" cy="512" r="420" fill="#0b7a45"/>`,
  );

/** Android cuts its own shape out of the middle two thirds. */
export const frontLayer = () => sign(0.4);

export const splashSign = () => sign(0.9);
