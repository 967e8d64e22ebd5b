// A piece of a town from above, for where no map can be had.
import { circle, path, rect, scene } from '../drawing/scene.ts';

/**
 * Draws a made-up town plan as one sheet: land, houses on a grid, two parks, a river and six
 * streets. The houses are worked out by arithmetic from their column and row, so the town is the
 * same each time, while the streets are fixed curves drawn twice. What is painted later covers
 * what came before, which lets the houses ignore parks and streets altogether.
 */
const WIDTH = 720;
const HEIGHT = 1110;

/**
 * Three run across and three down. Each starts and ends 20 or so outside the sheet, which keeps
 * the cut ends of the thick lines out of sight.
 */
const streets = [
  'M-20 250 C200 210 480 300 740 220',
  'M-20 560 C220 520 500 610 740 540',
  'M-20 880 C240 850 460 930 740 860',
  'M150 -20 C190 300 120 700 170 1130',
  'M420 -20 C380 340 470 760 420 1130',
  'M640 -20 C600 280 660 800 620 1130',
];

/**
 * Draws the whole net in one width. The wide grey net goes first and the white one, 6 narrower,
 * over it, leaving a kerb of 3 on each side; drawn street by street instead, kerbs would cut
 * across the crossings.
 */
const street = (width: number, colour: string) =>
  streets.map((way) => `<path d="${way}" fill="none" stroke="${colour}" stroke-width="${width}"/>`);

/** Houses in rows between the streets; some plots stay free. */
function houses(): string[] {
  // Nine columns of 80 fill the width of 720, and fourteen rows cover the height of 1110.
  const plots = Array.from({ length: 9 * 14 }, (_, index) => [index % 9, Math.floor(index / 9)] as const);
  // Three plots of every five in a row or column are built on. Column 0, row 0 gives 0 and stays
  // free; column 1, row 0 gives 7 % 5 = 2 and gets a house of 49 by 36.
  return plots
    .filter(([column, row]) => (column * 7 + row * 11) % 5 > 1)
    .map(([column, row]) =>
      rect(
        16 + column * 80,
        14 + row * 80,
        40 + ((column + row) % 3) * 9,
        36 + ((column * row) % 3) * 9,
        '#e6e3d8',
        7,
      ),
    );
}

/**
 * The streets come last, so they pass over the river and over any house in their way.
 */
export const town = scene(WIDTH, HEIGHT, { land: ['#f5f4ec', '#eeeee2'], park: ['#cfeab4', '#b9de98'] }, [
  rect(0, 0, WIDTH, HEIGHT, 'url(#land)'),
  ...houses(),
  rect(196, 606, 210, 250, 'url(#park)', 40),
  rect(450, 40, 160, 190, 'url(#park)', 36),
  ...[240, 300, 352].map((x, i) => circle(x, 660 + i * 62, 20, '#9dcc78')),
  path('M-20 1010 C200 940 420 1080 740 980 V1060 C440 1150 220 1020 -20 1090 Z', '#b5dcf2'),
  ...street(36, '#dedccf'),
  ...street(30, '#ffffff'),
]);
